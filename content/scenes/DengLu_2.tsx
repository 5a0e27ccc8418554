/*
 * Asks for an account name of at most 24 letters, digits or underscores, with a single button to
 * confirm.
 */
import { Button, Input, Label, Popup, Row } from '../kit';

export default (
  <Popup title="登 录" close="none" y={60}>
    <Label look="soft" text="账号只能用字母、数字和下划线" align="center" />
    <Input name="input_ZhangHao" prompt="请输入账号" restrict="a-zA-Z0-9_" maxChars={24} />
    <Row justify="center" margin={[12, 0, 0, 0]}>
      <Button name="btn_QueDing" label="确 定" />
    </Row>
  </Popup>
);
