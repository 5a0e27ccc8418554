import { Button, Label, List, Row, Window } from '../kit';

/** Whom the player competes with today. */
export default (
  <Window title="本次竞争对手" height={1000}>
    <Label name="label_range" look="soft" align="center" height={40} sample="(匹配区间：小型企业~中型企业)" />
    <List name="list" cell="component.YinYueJieT_BCJZDSUI" columns={1} gap={10} sample={5} />
    <Row justify="center">
      <Button name="btn_sure" label="迎接挑战" />
    </Row>
  </Window>
);
