import { Badge, Box, Image, RecordIcon, View } from '../../kit';

/** A place of the music box: a record or a treasure box. */
export default (
  <View width={124} height={132}>
    <Box name="box_root" at={[0, 0, 124, 132]} middle>
      <Image skin="ui/luzhi/panel.png" at={[2, 6, 120, 124]} />
      <RecordIcon name="view_cp" size={104} at={[10, 14]} />
      <Image name="image_icon" skin="ui/baoxiang/tu_bx3.png" at={[14, 18, 96, 96]} visible={false} />
      <Image name="image_complete" skin="ui/gequchuangzuo/tu_ywc.png" at={[2, 34, 120, 64]} visible={false} />
      <Image name="img_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, 0, 132, 136]} visible={false} />
      <Badge name="img_red" at={[92, -2]} visible={false} />
    </Box>
  </View>
);
