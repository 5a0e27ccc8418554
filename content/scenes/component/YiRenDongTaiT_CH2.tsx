import { Box, Button, Image, Label, View } from '../../kit';

/** A kind of prestige, and what its next level costs. */
export default (
  <View width={660} height={116}>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 660, 116]} />
    <Image name="image_icon" skin="ui/yirendongtai/tu_sw1.png" at={[14, 12, 92, 92]} />
    <Label name="label_name" look="heading" fontSize={30} at={[122, 12, 260, 46]} sample="舞台声望 lv.4" />
    <Label name="label_desc" at={[122, 58, 290, 42]} sample="发行唱片涨粉+8%" />
    <Box name="box_cost" at={[418, 34, 146, 48]}>
      <Image skin="ui/tongyong/night.png" at={[18, 2, 128, 44]} />
      <Image name="image_cost" skin="ui/icon/wp_page-with-curl.png" at={[0, 0, 48, 48]} />
      <Label name="label_cost" look="white" align="center" at={[48, 0, 96, 48]} sample="40/10" />
    </Box>
    <Button name="btn_up" skin="add" at={[570, 20]} />
    <Box name="image_max" at={[410, 14, 240, 88]} visible={false}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 240, 88]} />
      <Label look="price" align="center" text="已满级" at={[0, 0, 240, 86]} />
    </Box>
  </View>
);
