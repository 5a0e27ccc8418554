/*
 * Lays out a page with three views stacked at the same place, between a top strip of counters and
 * a bottom bar of tabs. The booth view starts visible and the selection frame starts at x 14, over
 * the first tab, so a different starting tab means changing both. Showing one view means hiding
 * the other two.
 */
import { Box, CloseButton, Counter, Image, Page, Ribbon, TabButton, View } from '../../kit';

/**
 * Keys become the button names btn_djzy, btn_shop and btn_gift, and their order sets the places: x
 * is 14, 212 and 410. The last button ends at 600, just before the close button at 630, so a
 * fourth has no room.
 */
const tabs = { djzy: 'DJ 台', shop: '商 店', gift: '礼 包' };

/** A night in the club: its booth, its shop and its packs. */
export default (
  <Page background="ui/djzhiye/bg_club.jpg">
    <Box name="box_tab" at={[0, 0, 720, 1280]} mouseThrough>
      <View name="view_lb" view="activity.DJZhiYe_LBUI" at={[0, 0]} visible={false} />
      <View name="view_shop" view="activity.DJZhiYe_SDUI" at={[0, 0]} visible={false} />
      <View name="view_dj" view="activity.DJZhiYe_1UI" at={[0, 0]} />
    </Box>
    <Box name="box_top" at={[0, 0, 720, 170]} mouseThrough>
      <Box name="box_jf" at={[16, 12, 196, 52]} mouseEnabled>
        <Counter image="image_jf" icon="ui/icon/item_35.png" label="label_jf" add at={[0, 0]} sample="20" />
      </Box>
      <Counter
        name="box_diamond"
        icon="ui/icon/item_1.png"
        label="label_diamond"
        add
        at={[508, 12]}
        mouseEnabled
      />
      <Ribbon title={<Image name="image_title" skin="ui/djzhiye/bt_djzy.png" />} y={66} centerX={0} />
    </Box>
    <Box name="box_bottom" at={[0, 1150, 720, 130]} mouseEnabled>
      <Image skin="ui/tongyong/night.png" at={[-10, 4, 740, 136]} />
      {Object.entries(tabs).map(([name, label], i) => (
        <TabButton name={`btn_${name}`} label={label} at={[14 + 198 * i, 24, 190, 84]} />
      ))}
      <Image
        name="image_selelct"
        skin="ui/tongyong/wpk_3_xz.png"
        at={[14, 20, 190, 92]}
        mouseEnabled={false}
      />
      <CloseButton at={[630, 28]} />
    </Box>
  </Page>
);
