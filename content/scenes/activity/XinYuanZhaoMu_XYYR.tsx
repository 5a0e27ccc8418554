import { Button, Inset, Label, List, Row, Window } from '../../kit';

/** Whom the player can wish for. */
export default (
  <Window title="心 愿 艺 人" height={860}>
    <Label text="请在列表中选择一位艺人作为心愿艺人" align="center" />
    <Inset grow>
      <List
        name="list"
        cell="activity.activity_c.XinYuanZhaoMuT_XYYRUI"
        columns={3}
        gap={8}
        hideScrollBar
        selectEnable
        sample={3}
      />
    </Inset>
    <Row justify="center" gap={30}>
      <Button name="btn_remove" label="查看详情" skin="secondary" width={250} />
      <Button name="btn_use" label="确 定" width={250} />
    </Row>
  </Window>
);
