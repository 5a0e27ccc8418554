import { Button, Inset, Label, List, Row, Window } from '../kit';

export default (
  <Window title="政 策" height={1080}>
    <Inset grow>
      <List name="list" cell="component.LaoBanShiT_XZZCUI" columns={1} gap={12} sample={5} />
    </Inset>
    <Row justify="center" gap={30}>
      <Label name="txt_num" look="soft" width={180} height={44} sample="已选择0/1" />
      <Button name="btn_pick" label="确 定" />
    </Row>
  </Window>
);
