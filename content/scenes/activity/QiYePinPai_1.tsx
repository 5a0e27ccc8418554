/*
 * Stacks the season's activity, a table of rewards and a bar with the time left. The heads of the
 * table are placed here while its rows come from the list's own cell view, so a column moved in
 * one has to be moved in the other. The heights join without overlap: the list runs from 386 to
 * 994, where the bar begins, and the bar ends at 1130 with the view. In the bar btn_one_key starts
 * hidden exactly over btn_buy, so only one of them should show.
 */
import { Box, Button, Icon, Image, Label, List, View } from '../../kit';

/**
 * Backs both the strip behind the heads and the bar at the bottom.
 */
const night = 'ui/tongyong/night.png';

/** The head of a column of rewards. */
const Column = ({ text, x, width }: { text: string; x: number; width: number }) => (
  <Label look="white" fontSize={26} text={text} align="center" at={[x, 330, width, 50]} />
);

/** The pass of the season: activity brings rewards, and more of them to those who have bought it. */
export default (
  <View width={720} height={1130}>
    <Image skin="ui/tongyong/bg_hall.jpg" at={[0, -170, 720, 1600]} mouseEnabled />
    <Box at={[14, 132, 692, 188]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 188]} />
      <Icon picture="fire" size={96} at={[24, 22]} />
      <Label look="soft" fontSize={26} text="本季活跃度" at={[140, 18, 200, 40]} />
      <Label name="txt_num" look="price" fontSize={52} at={[140, 54, 250, 66]} sample="650" />
      <Label look="soft" text="活跃度可通过完成每日安排任务获得" at={[24, 130, 440, 44]} />
      <Button name="btn_go" label="前往>>" skin="small_green" width={170} at={[500, 100]} />
      <Icon picture="crown" size={84} at={[540, 12]} angle={8} />
    </Box>
    <Image skin={night} at={[14, 328, 692, 56]} />
    <Column text="活跃度" x={32} width={110} />
    <Column text="免费奖励" x={135} width={168} />
    <Column text="品牌奖励" x={358} width={168} />
    <Image name="image_gradeLock" skin="ui/tongyong/tu_suo.png" at={[514, 334, 42, 42]} />
    <List
      name="list_award"
      cell="activity.activity_c.QiYePinPaiT_1UI"
      columns={1}
      gap={8}
      at={[14, 386, 692, 608]}
      hideScrollBar
      sample={5}
    />
    <Box name="image_btn" at={[0, 994, 720, 136]}>
      <Image skin={night} at={[-20, 0, 760, 176]} mouseEnabled />
      <Label name="txt_time" look="white" at={[36, 34, 390, 60]} sample="重置剩余时间：22天08时" />
      <Button name="btn_buy" label="购买通行证" width={250} at={[440, 22]} />
      <Button name="btn_one_key" label="一键领取" skin="green" width={250} at={[440, 22]} visible={false} />
    </Box>
  </View>
);
