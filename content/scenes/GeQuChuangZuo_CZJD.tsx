/*
 * Puts a row of designers over a progress bar with a chest and a list of records. The list and its
 * glass panel are pinned at top and bottom, so they take up the height that is left. The reward
 * bubble starts hidden, and its cells view0 to view2 repeat the names of the designer tabs, so
 * they have to be looked up inside view_reward.
 */
import { Body, Box, Image, ItemCell, Label, List, ProgressBar, Screen, View } from '../kit';

/**
 * The order ties each name to a portrait, sjs_1 to sjs_4. Four tabs fill the row: the last starts
 * at 14 + 525 = 539 and ends at 705.
 */
const names = ['木子弦', '林小鹿', '顾夜白', '星野澪'];

/**
 * At first tab 0 is selected and tabs 2 and 3 are locked. Frame pictures start at 3, portraits at
 * 1.
 */
const Tab = ({ i }: { i: number }) => (
  <View name={`view${i}`} at={[14 + 175 * i, 190, 166, 206]}>
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-5, -5, 176, 216]} visible={i === 0} />
    <Image name="image_quality" skin={`ui/gequchuangzuo/tu_sjsk${i + 3}.png`} at={[0, 0, 166, 206]} />
    <Image name="image_sjs_head" skin={`ui/gequchuangzuo/sjs_${i + 1}.png`} at={[14, 14, 138, 138]} />
    <Label name="txt_sjs_name" look="white" align="center" at={[4, 156, 158, 42]} sample={names[i]} />
    <Box name="box_lock" at={[0, 0, 166, 206]} visible={i > 1}>
      <Image skin="ui/tongyong/veil.png" at={[3, 3, 160, 198]} alpha={0.6} />
      <Image skin="ui/tongyong/tu_suo.png" at={[48, 54, 70, 70]} />
    </Box>
  </View>
);

/** What the company has of each designer's songs. */
export default (
  <Screen title="创 作 进 度" background="ui/gequchuangzuo/bg_shelves.jpg">
    <Body>
      {names.map((_, i) => (
        <Tab i={i} />
      ))}
      <Box at={[14, 410, 692, 108]}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 108]} />
        <Label text="收集进度" at={[24, 26, 116, 50]} />
        <ProgressBar name="pro_jd" value={0.4} at={[146, 34, 410, 38]} />
        <Label name="txt_jd" look="white" align="center" at={[146, 32, 410, 38]} sample="4/10" />
        <Box name="box_bx" at={[578, 4, 100, 100]} middle>
          <Image name="image_icon" skin="ui/baoxiang/tu_bx2.png" at={[0, 0, 100, 100]} />
        </Box>
      </Box>
      <Image skin="ui/tongyong/glass.png" left={14} width={692} top={534} bottom={24} />
      <List
        name="list_cp"
        cell="component.GeQuChuangZuoT_CZJGUI"
        columns={3}
        gap={30}
        left={43}
        width={633}
        top={550}
        bottom={40}
        hideScrollBar
        sample={9}
      />
      <View name="view_reward" at={[420, 506, 290, 120]} visible={false}>
        <Image name="image_bg" skin="ui/tongyong/night.png" at={[0, 0, 270, 110]} />
        {[0, 1, 2].map((i) => (
          <ItemCell name={`view${i}`} size={76} at={[7 + 90 * i, 16]} />
        ))}
      </View>
    </Body>
  </Screen>
);
