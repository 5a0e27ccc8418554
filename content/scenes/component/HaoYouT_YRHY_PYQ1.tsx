import { Box, Button, Image, Label, RichText, View } from '../../kit';
import { FriendHead } from '../../kit/phone';

/** A post with what others say to it; its parts move below each other. */
export default (
  <View width={640} height={280}>
    <FriendHead at={[4, 4]} />
    <Label name="txt_name" color="#6b4ac8" fontSize={28} at={[128, 2, 480, 40]} sample="叶知秋" />
    <Label
      name="txt_content"
      wordWrap
      valign="top"
      at={[128, 46, 500, 88]}
      sample="导航说我到了。可这里是一片白菜地。"
    />
    <Image
      name="image_photo"
      skin="ui/haoyou_pyq/photo_cabbage.png"
      at={[128, 138, 500, 260]}
      visible={false}
    />
    <View name="box_reply" at={[128, 138, 500, 100]}>
      <Image name="image_bg" skin="ui/haoyou_pyq/replies.png" at={[0, 0, 500, 110]} />
      <RichText
        name="txt_reply"
        bold
        fontSize={24}
        overflow="visible"
        valign="top"
        x={21}
        y={41}
        width={476}
        sample="江野：白菜新鲜吗？"
      />
      <Button name="btn_reply" skin="ui/haoyou_pyq/btn_reply.png" at={[422, -36, 72, 72]} />
      <Box name="image_red" at={[470, -38, 26, 26]} visible={false}>
        <Image skin="ui/haoyou_pyq/new.png" at={[0, 0, 26, 26]} />
      </Box>
    </View>
    <Image name="image_line" skin="ui/tongyong/line.png" at={[10, 270, 620, 6]} />
  </View>
);
