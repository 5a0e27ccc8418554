/*
 * Builds a popup for redeeming a gift code, whose input accepts only digits and unaccented Latin
 * letters and is followed by one button.
 */
import { Button, Image, Input, Label, Popup, Row } from '../kit';

export default (
  <Popup title="礼 包 兑 换">
    <Image skin="ui/libaoduihuan/tu_libao.png" width={180} height={180} self="center" />
    <Label look="soft" text="输入激活码，领取专属礼包" align="center" />
    <Input name="edit_code" align="center" restrict="0-9a-zA-Z" prompt="请输入激活码" />
    <Row justify="center">
      <Button name="btn_exchange" label="兑 换" />
    </Row>
  </Popup>
);
