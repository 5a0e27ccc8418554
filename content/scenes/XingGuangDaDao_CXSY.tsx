/*
 * Shows a popup with the income gathered while away, the time it covers and a button to collect
 * it.
 */
import { Box, Button, Image, Label, Popup } from '../kit';

/**
 * One full turn takes 240 frames at 30 per second, or 8 seconds. Angles 0 and 360 look alike, so a
 * repeat shows no jump.
 */
const shine = { fps: 30, tracks: { 'image_rays.angle': { 0: 0, 240: 360 } } } as const;

/** What the star avenue has brought while the player was away. */
export default (
  <Popup title="持 续 收 益" close="none" width={560} animations={{ ani1: shine }}>
    <Box height={210}>
      <Image name="image_rays" skin="ui/tongyong/rays.png" at={[116, -25, 260, 260]} middle />
      <Image skin="ui/icon/item_14.png" at={[166, 25, 160, 160]} />
    </Box>
    <Label name="txt_award" look="price" fontSize={44} align="center" height={60} sample="1250" />
    <Label name="txt_time" align="center" height={40} sample="累计时间:5小时" />
    <Label name="txt_max" look="soft" align="center" height={36} sample="最大累计：12小时" />
    <Button name="btn_sure" label="领 取" self="center" />
  </Popup>
);
