import { Box, Image, ItemCell, Label, View } from '../../kit';

/** The chest of a stage: what it is for and what lies in it. */
export default (
  <View width={562} height={474}>
    <Image name="image_bg2" skin="ui/jiangliyulan/tu_di1_1.png" x={0} y={0} width={562} height={464} />
    <Image name="image_title" skin="ui/jiangliyulan/tu_kgjl2.png" x={0} y={0} width={562} height={64} />
    <Label name="lab_title" look="white" align="center" x={0} y={0} width={562} height={60} sample="当前阶段评分奖励内容" />
    <Label name="lab_title_lv" look="soft" x={130} y={70} width={120} height={40} text="阶段要求" />
    <Label name="lab_lv" look="price" fontSize={26} x={250} y={70} width={290} height={40} sample="企业等级10-20" />
    <Image name="image_bg1" skin="ui/tongyong/glow.png" x={69} y={104} width={423} height={180} />
    <View name="view_bx" x={215} y={124} width={131} height={131}>
      <Image name="img_bx" skin="ui/baoxiang/tu_bx2.png" x={0} y={0} width={131} height={131} />
    </View>
    <Label name="lab_reward_tip" look="heading" fontSize={28} x={230} y={136} width={300} height={40} text="奖励说明" visible={false} />
    <Label name="lab_des" look="soft" wordWrap valign="top" x={230} y={180} width={310} height={80} visible={false} sample="今日最多可获得3个宝箱" />
    <Box name="box_reward_info" x={0} y={285} width={562} height={170}>
      <Image skin="ui/tongyong/inset.png" x={16} y={0} width={530} height={156} />
      <Label text="可能获得" align="center" x={0} y={10} width={562} height={40} />
      <Box name="box_reward" x={48} y={56} width={465} height={80}>
        {[0, 1, 2, 3, 4].map((i) => (
          <ItemCell name={`view_reward${i}`} x={96 * i} y={0} />
        ))}
      </Box>
    </Box>
  </View>
);
