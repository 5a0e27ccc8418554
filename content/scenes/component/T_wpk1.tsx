import { ArtistStars, Box, Image, Label, View } from '../../kit';

export default (
  <View width={132} height={172}>
    <Box name="box_view" x={0} y={0} width={132} height={172}>
      <Image name="image_frame" skin="ui/tongyong/wpk_1_1.png" x={0} y={0} width={132} height={132} />
      <Image name="image_head" skin="ui/icon/lead_1.png" x={9} y={9} width={114} height={114} />
      <Box name="box_wenhao" x={0} y={0} width={132} height={132} visible={false}>
        <Label look="white" text="?" fontSize={72} align="center" x={0} y={0} width={132} height={128} />
      </Box>
      <Image name="image_add" skin="ui/tongyong/tu_jia1.png" x={26} y={26} visible={false} />
      <Image name="image_lock" skin="ui/tongyong/tu_suo.png" x={38} y={36} visible={false} />
      <Image name="image_type" skin="ui/tongyong/item_1.png" x={-4} y={-4} width={44} height={44} visible={false} />
      <ArtistStars name="view_stars" scale={0.7} x={6} y={106} />
      <Label name="lab_name" align="center" fontSize={24} x={-8} y={134} width={148} height={36} sample="林小夏" />
      <View name="view_up" x={98} y={6} width={36} height={36} visible={false}>
        <Image name="img_arrow" skin="ui/tongyong/tu_shang.png" x={0} y={0} />
      </View>
      <View name="view_down" x={98} y={6} width={36} height={36} visible={false}>
        <Image name="img_arrow" skin="ui/tongyong/tu_xia.png" x={0} y={0} />
      </View>
    </Box>
  </View>
);
