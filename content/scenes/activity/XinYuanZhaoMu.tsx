/*
 * Holds two views in one place under a shared head, with view_xyzm shown first and view_xylb
 * hidden.
 */
import { Box, Button, Counter, Image, MoneyBar, Screen, TabButton, View } from '../../kit';

/**
 * Handed to the screen as its money part, though it carries the tabs too. image_sel frames the
 * first tab with 4 to spare on each side, 10 against 14 and 150 against 154, which agrees with the
 * view shown first; around the second tab its x would be 212.
 */
const top = (
  <Box at={[0, 0, 720, 250]} mouseThrough>
    <MoneyBar at={[16, 12]} />
    <TabButton name="btn_xyzm" label="心愿招募" at={[14, 154, 196, 72]} />
    <TabButton name="btn_xylb" label="心愿礼包" at={[216, 154, 196, 72]} />
    <Image name="image_sel" skin="ui/chouka/tu_kuang.png" at={[10, 150, 204, 80]} mouseEnabled={false} />
    <Box name="box_chouka" at={[424, 154, 200, 72]} mouseEnabled>
      <Counter
        image="img_chouka"
        icon="ui/icon/wp_love-letter.png"
        label="lab_dollar"
        add
        at={[0, 10]}
        sample="12"
      />
    </Box>
    <Button name="image_tip" skin="help" at={[636, 152]} />
  </Box>
);

/** Draws of an artist whom the player wishes for, and packs of tickets for them. */
export default (
  <Screen
    title={<Image name="image_title" skin="ui/xinyuanzhaomu/bt_xyzm.png" />}
    money={top}
    background="ui/xinyuanzhaomu/bg_wishes.jpg"
  >
    <Box name="box_tab" at={[0, 0, 720, 1280]} mouseThrough>
      <View name="view_xylb" view="activity.XinYuanZhaoMu_XYLBUI" at={[0, 0]} visible={false} />
      <View name="view_xyzm" view="activity.XinYuanZhaoMu_1UI" at={[0, 0]} />
    </Box>
  </Screen>
);
