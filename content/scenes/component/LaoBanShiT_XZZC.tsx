import { Box, CheckBox, Image, Label, View } from '../../kit';

/** A policy to choose. */
export default (
  <View width={592} height={168}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 168]} />
    <Image name="image_icon" skin="ui/laobanshi/tu_zc1.jpg" at={[18, 16, 168, 130]} />
    <Image name="image_icon_quality" skin="ui/laobanshi/tu_kuang3.png" at={[14, 12, 176, 138]} />
    <Image name="image_type" skin="ui/laobanshi/tu_biao1.png" at={[204, 18, 44, 44]} />
    <Label name="txt_name" look="heading" fontSize={28} at={[256, 18, 250, 44]} sample="练习生计划" />
    <Label
      name="txt_desc"
      look="soft"
      wordWrap
      valign="top"
      at={[206, 72, 218, 76]}
      sample="录制时艺人属性提升3%"
    />
    <CheckBox name="btn_check" at={[516, 56]} />
    <Box name="box_lock" at={[18, 16, 568, 136]} visible={false}>
      <Image skin="ui/tongyong/black.png" at={[0, 0, 168, 130]} alpha={0.5} />
      <Image skin="ui/tongyong/tu_suo.png" at={[56, 36]} />
      <Label
        name="txt_lock"
        look="bad"
        fontSize={24}
        wordWrap
        align="center"
        at={[410, 24, 160, 90]}
        sample="企业规模至知名唱片行后解锁"
      />
    </Box>
    <Image name="image_new" skin="ui/laobanshi/tu_xin.png" at={[6, 4]} />
  </View>
);
