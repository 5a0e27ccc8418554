import { Box, Image, ItemCell, Label, View } from '../../kit';

/** The chest of a stage: what it is for and what lies in it. */
export default (
  <View width={562} height={474}>
    <Image name="image_bg2" skin="ui/jiangliyulan/tu_di1_1.png" at={[0, 0, 562, 464]} />
    <Image name="image_title" skin="ui/jiangliyulan/tu_kgjl2.png" at={[0, 0, 562, 64]} />
    <Label name="lab_title" look="white" align="center" at={[0, 0, 562, 60]} sample="当前阶段评分奖励内容" />
    <Label name="lab_title_lv" look="soft" at={[130, 70, 120, 40]} text="阶段要求" />
    <Label name="lab_lv" look="price" fontSize={26} at={[250, 70, 290, 40]} sample="企业等级10-20" />
    <Image name="image_bg1" skin="ui/tongyong/glow.png" at={[69, 104, 423, 180]} />
    <View name="view_bx" at={[215, 124, 131, 131]}>
      <Image name="img_bx" skin="ui/baoxiang/tu_bx2.png" at={[0, 0, 131, 131]} />
    </View>
    <Label
      name="lab_reward_tip"
      look="heading"
      fontSize={28}
      at={[230, 136, 300, 40]}
      text="奖励说明"
      visible={false}
    />
    <Label
      name="lab_des"
      look="soft"
      wordWrap
      valign="top"
      at={[230, 180, 310, 80]}
      visible={false}
      sample="今日最多可获得3个宝箱"
    />
    <Box name="box_reward_info" at={[0, 285, 562, 170]}>
      <Image skin="ui/tongyong/inset.png" at={[16, 0, 530, 156]} />
      <Label text="可能获得" align="center" at={[0, 10, 562, 40]} />
      <Box name="box_reward" at={[48, 56, 465, 80]}>
        {[0, 1, 2, 3, 4].map((i) => (
          <ItemCell name={`view_reward${i}`} at={[96 * i, 0]} />
        ))}
      </Box>
    </Box>
  </View>
);
