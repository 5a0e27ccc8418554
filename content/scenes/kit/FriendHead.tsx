import { Box, Icon, Image, Label, View } from '../../kit';

/** Somebody on the phone; an artist has a heart with how good a friend he is. */
export default (
  <View width={110} height={130}>
    <Image name="image_quality" skin="ui/haoyou_pyq/tu_pz4.png" at={[0, 0, 110, 110]} />
    <Image name="image_head" skin="ui/icon/star_2.png" at={[9, 9, 92, 92]} />
    <Box name="box_hg" at={[38, 60, 76, 72]} mouseEnabled visible={false}>
      <Icon picture="red-heart" size={62} at={[8, 6]} />
      <Label name="txt_hg" look="white" fontSize={26} align="center" at={[8, 8, 62, 50]} sample="52" />
    </Box>
    <Label
      name="txt_add"
      look="white"
      color="#ff6d9c"
      fontSize={34}
      bold
      align="center"
      at={[0, 67, 110, 44]}
      visible={false}
    />
  </View>
);
