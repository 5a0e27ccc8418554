import { Box, Button, Image, Label, Popup, ProgressBar } from '../kit';

/** More flyers, at once. */
export default (
  <Popup title="快 速 印 刷">
    <Box height={250}>
      <Image skin="ui/tongyong/rays.png" at={[156, -20, 240, 240]} alpha={0.7} />
      <Image skin="ui/icon/item_743.png" at={[196, 12, 160, 160]} />
      <ProgressBar name="pro" tone="green" at={[76, 192, 400, 44]} sample={0.6} />
      <Label name="txt_count" look="white" align="center" at={[76, 191, 400, 42]} sample="3/10" />
    </Box>
    <Label name="txt_desc" look="heading" align="center" height={50} sample="20快速印刷" />
    <Label name="txt_limit" look="soft" align="center" height={40} sample="限购5/5" />
    <Box height={90}>
      <Image skin="ui/tongyong/night.png" at={[66, 20, 156, 48]} />
      <Image skin="ui/icon/item_1.png" at={[48, 16, 56, 56]} />
      <Label name="txt_cost" look="white" align="center" at={[106, 20, 108, 46]} sample="20" />
      <Button name="btn_buy" label="印 刷" width={240} at={[252, 0]} />
    </Box>
  </Popup>
);
