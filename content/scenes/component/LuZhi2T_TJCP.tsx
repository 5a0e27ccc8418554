import { Box, Image, Label, RecordIcon, View } from '../../kit';

/** A record that can be wished for. */
export default (
  <View width={186} height={214}>
    <Box name="box_root" at={[0, 0, 186, 214]} middle>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 186, 214]} />
      <RecordIcon name="view_cp" size={144} at={[21, 14]} />
      <Image name="image_head" skin="ui/icon/star_15.png" at={[4, 4, 60, 60]} visible={false} />
      <Label name="label_name" fontSize={24} align="center" at={[6, 164, 174, 38]} sample="霓虹心跳" />
      <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-2, -2, 190, 216]} visible={false} />
    </Box>
  </View>
);
