import { Box, Inset, Label, List, Row, Window } from '../../kit';

/** Rewards for everybody, once enough players have bought the fund. */
export default (
  <Window title="全 民 福 利">
    <Row justify="center" align="center" gap={16}>
      <Label text="全服已购买基金" />
      <Box width={170} height={56}>
        <Label
          night={[0, 0, 170, 56]}
          name="lab_buycount"
          fontSize={34}
          align="center"
          at={[0, 0, 170, 54]}
          sample="326"
        />
      </Box>
      <Label text="次" />
    </Row>
    <Inset grow>
      <List
        name="list_profit"
        cell="activity.activity_c.HuoDongDaTingT_QMFLUI"
        direction="vertical"
        columns={1}
        gap={10}
        grow
        hideScrollBar
        sample={6}
      />
    </Inset>
  </Window>
);
