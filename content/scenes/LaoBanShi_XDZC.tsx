import { Image, Label, Popup, Stack } from '../kit';

/** A policy that the company has just earned. */
export default (
  <Popup title="新 政 策" close="beside">
    <Stack height={300}>
      <Image skin="ui/tongyong/glow.png" at={[76, -50, 400, 400]} />
      <Image name="image_icon" skin="ui/laobanshi/tu_zc1.jpg" at={[142, 40, 268, 208]} />
      <Image name="image_quality" skin="ui/laobanshi/tu_kuang5.png" at={[134, 32, 284, 224]} />
    </Stack>
    <Label name="lab_name" look="heading" fontSize={36} align="center" height={52} sample="造星工厂" />
    <Label name="txt_desc" align="center" wordWrap height={80} sample="录制时艺人属性提升12%" />
  </Popup>
);
