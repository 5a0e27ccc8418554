import { Box, Icon, Image, Label, View } from '../../kit';

/** A member of the guild. */
export default (
  <View width={660} height={136}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 660, 136]} />
    <View name="view_head" at={[14, 14, 108, 108]}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 108, 108]} />
      <Image name="img_head" skin="ui/q_head/head_3.jpg" at={[10, 9, 88, 88]} />
      <Label name="label_name" at={[0, 80, 108, 28]} visible={false} />
    </View>
    <Label name="label_name" fontSize={28} at={[134, 12, 220, 44]} sample="苏诗涵" />
    <Icon picture="flexed-biceps" size={36} at={[132, 64]} />
    <Label name="label_force" look="price" fontSize={26} at={[174, 62, 110, 40]} sample="12.8万" />
    <Label name="label_gx" look="soft" at={[284, 62, 210, 40]} sample="商会贡献:3900" />
    <Image name="image_online" skin="ui/jituan/tu_online.png" at={[360, 18, 74, 34]} />
    <Label name="label_online" look="soft" at={[360, 14, 130, 40]} visible={false} sample="2天前" />
    <Image name="image_post" skin="ui/jituan/jt_zw_2.png" at={[542, 8, 78, 78]} />
    <Label name="label_post" align="center" at={[510, 86, 142, 40]} sample="副会长" />
    <Box name="box_impeach" at={[126, 98, 390, 34]} visible={false}>
      <Label name="label_time" look="bad" fontSize={24} at={[6, 0, 380, 34]} sample="剩余时间：23:59:12" />
    </Box>
  </View>
);
