import { ArtistStars, Box, Image, Label, View } from '../../kit';

const head = { x: 0, y: 0, width: 72, height: 72 } as const;

export default (
  <View width={210} height={72}>
    <Box name="box_view" x={0} y={0} width={210} height={72}>
      <Image name="image_frame" skin="ui/tongyong/pzk_1.png" {...head} />
      <Image name="image_head" skin="ui/icon/lead_1.png" x={6} y={6} width={60} height={60} />
      <Box name="box_wenhao" {...head} visible={false}>
        <Label look="white" text="?" fontSize={40} align="center" {...head} />
      </Box>
      <Image name="image_add" skin="ui/tongyong/tu_jia1.png" x={12} y={12} width={48} height={48} visible={false} />
      <Image name="image_lock" skin="ui/tongyong/tu_suo.png" x={16} y={14} width={40} height={40} visible={false} />
      <Image name="image_type" skin="ui/tongyong/item_1.png" x={-6} y={-6} width={30} height={30} visible={false} />
      <ArtistStars name="view_stars" scale={0.42} x={0} y={58} />
      <Label name="lab_name" look="white" fontSize={24} x={80} y={0} width={130} height={36} sample="林小夏" />
      <View name="view_up" x={48} y={0} width={24} height={24} visible={false}>
        <Image name="img_arrow" skin="ui/tongyong/tu_shang.png" x={0} y={0} width={24} height={24} />
      </View>
      <View name="view_down" x={48} y={0} width={24} height={24} visible={false}>
        <Image name="img_arrow" skin="ui/tongyong/tu_xia.png" x={0} y={0} width={24} height={24} />
      </View>
    </Box>
  </View>
);
