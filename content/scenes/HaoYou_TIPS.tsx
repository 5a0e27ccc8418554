import { Button, Input, Popup, Row } from '../kit';

/** Asks whom the player looks for. */
export default (
  <Popup title="查找好友" width={600} gap={36}>
    <Input name="input_name" prompt="可输入昵称或#id搜索" align="center" height={76} />
    <Row justify="center">
      <Button name="btn_sure" label="查 找" />
    </Row>
  </Popup>
);
