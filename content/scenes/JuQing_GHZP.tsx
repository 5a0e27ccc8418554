import { Button, Image, Inset, Label, Popup, Row, Stack } from '../kit';

/** A new photo for a larger company. */
export default (
  <Popup title="形象升级" width={600} gap={18}>
    <Stack height={340}>
      <Image skin="ui/tongyong/rays.png" at={[96, -10, 340, 340]} alpha={0.8} />
      <Inset at={[136, 20, 260, 290]} padding={0} />
      <Image name="img_icon" skin="ui/icon/lead_3.png" at={[146, 40, 240, 240]} />
      <Image skin="ui/juqing/tu_zhaopian.png" at={[340, 220, 110, 110]} />
    </Stack>
    <Label name="txt_name" look="heading" align="center" sample="星辰唱片" />
    <Label
      name="txt_desc"
      look="soft"
      align="center"
      wordWrap
      height={74}
      sample="全新的形象照，换上它给大家一个惊喜！"
    />
    <Row justify="center">
      <Button name="btn_change" label="换 上" width={240} />
    </Row>
  </Popup>
);
