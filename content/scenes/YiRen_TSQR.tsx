import { Box, Button, Image, Inset, Label, List, Row, Window } from '../kit';
import { gearSamples } from '../kit/gear';

/** What strengthening all pieces of an artist brings and costs. */
export default (
  <Window title="一 键 强 化" height={1000}>
    <Inset grow>
      <List
        name="list"
        cell="component.YiRenT_TSQRUI"
        columns={1}
        gap={10}
        sample={gearSamples.slice(0, 4)}
      />
    </Inset>
    <Box height={136}>
      <Image skin="ui/tongyong/card.png" x={0} y={0} width={620} height={136} />
      <Label look="heading" fontSize={28} text="消耗" x={28} y={40} width={80} height={50} />
      <List
        name="list_cost"
        cell="component.T_wpk2UI"
        direction="horizontal"
        gap={16}
        x={124}
        y={24}
        width={480}
        height={90}
        sample={3}
      />
    </Box>
    <Row justify="center">
      <Button name="btn_sure" label="确 定" />
    </Row>
  </Window>
);
