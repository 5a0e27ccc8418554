import { Box, Image, Label, RecordIcon, View } from '../../kit';

/** A record or a treasure box that can be created, and how many of its fragments are there. */
export default (
  <View width={191} height={228}>
    <Box name="box_root" at={[0, 0, 191, 228]} middle>
      <Image name="image_bg" skin="ui/gequchuangzuo/tu_qk2.png" at={[0, 0, 191, 228]} />
      <RecordIcon name="view_cp" size={124} at={[33, 16]} />
      <Image name="image_icon" skin="ui/baoxiang/tu_bx3.png" at={[33, 16, 124, 124]} visible={false} />
      <Label
        glass={[8, 144, 175, 76]}
        name="txt_name"
        fontSize={24}
        align="center"
        at={[8, 142, 175, 40]}
        sample="《夏夜晚风》"
      />
      <Label name="txt_count" look="white" align="center" at={[8, 180, 175, 40]} sample="2/5" />
      <Image
        name="image_complete"
        skin="ui/gequchuangzuo/tu_ywc.png"
        at={[40, 56, 112, 46]}
        visible={false}
      />
    </Box>
  </View>
);
