import { Box, Button, Image, Label, Popup } from '../kit';

/** A new city introduces itself. */
export default (
  <Popup title="新 城 市" width={660} close="none">
    <Box height={584}>
      <Image skin="ui/tongyong/rays.png" at={[46, -40, 500, 500]} alpha={0.7} />
      <Label name="txt_city" look="heading" fontSize={52} align="center" at={[0, 0, 592, 76]} sample="青岛" />
      <Image name="image_0" skin="ui/mendianjingying_mao/tu_harbour.png" at={[6, 92, 330, 242]} angle={-5} />
      <Image name="image_1" skin="ui/mendianjingying_mao/tu_store1.png" at={[262, 196, 330, 242]} angle={4} />
      <Label name="txt_empty" at={[0, 0, 10, 30]} sample="" />
      <Label
        name="txt_desc0"
        look="price"
        fontSize={32}
        align="center"
        at={[0, 456, 592, 46]}
        sample="山东 · 青岛"
      />
      <Label
        name="txt_desc1"
        align="center"
        wordWrap
        at={[0, 500, 592, 76]}
        sample="街角的唱片店刚刚挂上招牌，快来开启新的销售旅程吧！"
      />
    </Box>
    <Box height={90}>
      <Button name="btn_go" label="出 发" width={260} at={[166, 0]} />
    </Box>
  </Popup>
);
