import { Box, Button, Image, Label, MoneyBar, View } from '../kit';

/** The main screen, over the city. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Box name="box_top" at={[0, 0, 720, 190]} mouseThrough>
      <MoneyBar at={[60, 10]} />
      <Image skin="ui/tongyong/glass.png" at={[64, 92, 330, 72]} />
      <Box name="box_Head" at={[14, 74, 104, 104]}>
        <Image skin="ui/tongyong/head.png" at={[0, 0, 104, 104]} />
        <Image name="image_Head" skin="ui/q_head/head_0.jpg" at={[9, 8, 86, 86]} />
      </Box>
      <Label name="label_Name" look="white" fontSize={28} at={[130, 94, 250, 36]} sample="星辰唱片" />
      <Label
        name="txt_lv"
        look="white"
        fontSize={24}
        color="#ffe08f"
        at={[130, 128, 250, 32]}
        sample="LV.12"
      />
      <Button name="btn_notice" skin="ui/hud/btn_gonggao.png" at={[546, 88, 76, 76]} />
      <Button name="btn_set" skin="ui/hud/btn_shezhi.png" at={[632, 88, 76, 76]} />
    </Box>
  </View>
);
