/*
 * Shows one of two panels over a burst of rays: box_city with a progress bar and a rate, or
 * box_boss with a gain and a line about what comes next. Both have the same rectangle and box_boss
 * starts hidden, so whoever shows it has to hide box_city. The rays, the effect box and the banner
 * take no mouse input, which keeps them from catching taps meant for closing the page.
 */
import { Box, CloseArea, CloseHint, Image, ItemCell, Label, Page, ProgressBar, View } from '../kit';

/**
 * One row serves both panels, so view_item0 to view_item4 each occur twice on the page and have to
 * be looked up within box_city or box_boss. Cells start at 44, 158, 272, 386 and 500; the last
 * ends at 600 in a row 660 wide.
 */
const awards = [0, 1, 2, 3, 4].map((i) => (
  <ItemCell name={`view_item${i}`} size={100} at={[44 + 114 * i, 0]} />
));

/** A goal of a city has been reached, or its boss has been beaten. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[20, 90, 680, 680]} alpha={0.85} mouseEnabled={false} />
    <Box name="box_eff" at={[0, 0, 720, 1280]} mouseEnabled={false} />
    <Image skin="ui/mendianjingying/bt_chengshi.png" at={[120, 300, 480, 130]} mouseEnabled={false} />
    <View name="box_city" at={[30, 440, 660, 440]} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 660, 440]} />
      <Label
        name="txt_city"
        look="heading"
        fontSize={40}
        align="center"
        at={[40, 34, 580, 60]}
        sample="青岛"
      />
      <ProgressBar name="pro" value={0.5} at={[60, 116, 430, 44]} />
      <Label
        name="txt_rate"
        look="price"
        fontSize={36}
        align="center"
        at={[500, 110, 110, 56]}
        sample="50%"
      />
      <Label look="soft" text="获得奖励" align="center" at={[40, 190, 580, 44]} />
      <Box at={[0, 256, 660, 110]}>{awards}</Box>
    </View>
    <View name="box_boss" at={[30, 440, 660, 440]} visible={false} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 660, 440]} />
      <Label
        name="txt_boss_city"
        look="heading"
        fontSize={40}
        align="center"
        at={[40, 34, 580, 60]}
        sample="青岛"
      />
      <Label
        name="txt_add"
        look="good"
        fontSize={32}
        align="center"
        at={[40, 100, 580, 50]}
        sample="门店效益+150/小时"
      />
      <Label
        name="txt_next"
        look="soft"
        text="还有目标等待完成，再接再厉！"
        align="center"
        at={[40, 150, 580, 44]}
      />
      <Label look="soft" text="获得奖励" align="center" at={[40, 198, 580, 44]} />
      <Box at={[0, 256, 660, 110]}>{awards}</Box>
    </View>
    <CloseHint />
  </Page>
);
