import { Badge, Box, Image, Label, NameAndAbility, View } from '../../kit';

/** A tutor who can be chosen, or the place for one. */
export default (
  <View width={146} height={220}>
    <Image name="image_bg" skin="ui/tongyong/tu_di_ds5.png" at={[0, 0, 146, 220]} />
    <Image name="image_tutor" skin="ui/icon/daoshi_5.png" at={[11, 12, 124, 124]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[6, 8, 134, 134]} />
    <Image name="image_major_attr" skin="ui/tongyong/item_3.png" at={[6, 6, 42, 42]} />
    <Image skin="ui/tongyong/glass.png" at={[4, 144, 138, 72]} />
    <NameAndAbility at={[6, 144, 134]} name="莫教授" />
    <Box name="box_attr" at={[16, 178, 116, 34]} visible={false}>
      <Image name="image_attr" skin="ui/tongyong/item_1.png" at={[0, 0, 32, 32]} />
      <Label name="txt_attr" look="white" color="#ffe27a" fontSize={24} at={[38, 0, 78, 32]} sample="3250" />
    </Box>
    <Box name="image_lining" at={[2, 58, 142, 44]} visible={false}>
      <Image skin="ui/zhenrong/tu_ysz.png" at={[0, 0, 142, 44]} />
      <Label
        name="label_black_desc"
        look="white"
        fontSize={24}
        align="center"
        at={[4, 0, 134, 42]}
        sample="限制出场"
      />
    </Box>
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[37, 40, 72, 72]} visible={false} />
    <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 154, 228]} visible={false} />
    <Badge name="image_red" at={[112, 0]} visible={false} />
  </View>
);
