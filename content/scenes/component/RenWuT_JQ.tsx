import { Box, Button, Icon, Image, Label, View } from '../../kit';

/** A way to earn points for the company level. */
export default (
  <View width={600} height={148}>
    <Image name="img_bg" skin="ui/renwu/tu_jq2_1.png" at={[0, 0, 600, 148]} />
    <Label
      name="lab_name"
      look="white"
      fontSize={28}
      color="#ffe27a"
      at={[24, 8, 220, 40]}
      sample="积分任务"
    />
    <Label
      name="lab_finish"
      look="white"
      fontSize={24}
      align="right"
      at={[250, 8, 180, 40]}
      sample="完成1/5"
    />
    <Label name="lab_des" look="white" fontSize={24} at={[24, 48, 420, 40]} sample="完成10次艺人训练(3/10)" />
    <Label name="lab_con" look="white" fontSize={24} at={[24, 94, 420, 40]} sample="" alpha={0.8} />
    <Box name="box_luzhi" at={[24, 52, 420, 80]} visible={false}>
      <Icon picture="optical-disk" size={72} at={[0, 4]} />
      <Label look="white" fontSize={24} text="每录制一张唱片，都会获得积分" at={[84, 18, 340, 44]} />
    </Box>
    <Box name="box_reward" at={[24, 92, 330, 44]}>
      {[0, 1].map((i) => (
        <View name={`box_${i}`} at={[165 * i, 0, 155, 44]}>
          <Image name="img_icon" skin="ui/icon/item_5.png" at={[0, 0, 44, 44]} />
          <Label name="txt_count" look="white" fontSize={24} at={[50, 0, 104, 44]} sample="x20" />
        </View>
      ))}
    </Box>
    <Image name="img_finish" skin="ui/renwu/tu_ylq.png" at={[454, 34]} visible={false} />
    <Button name="btn_go" label="前往" skin="small_blue" at={[448, 38]} />
    <Button name="btn_get" label="领 取" skin="small" at={[448, 38]} visible={false} />
  </View>
);
