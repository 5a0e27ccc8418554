import { Box, Button, Icon, Inset, Label, List, Row, View, Window } from '../kit';

/** The music boxes that wait for a place. */
export default (
  <Window title="放入音盒" height={900}>
    <Inset grow>
      <Box width={592} height={636}>
        <List
          name="list"
          cell="component.HuanQiuXHST_BXKUI"
          columns={1}
          gap={8}
          at={[0, 0, 592, 636]}
          hideScrollBar
          sample={5}
        />
        <View name="view_empty" at={[46, 170, 500, 260]} visible={false}>
          <Icon picture="musical-notes" size={130} at={[185, 0]} alpha={0.8} />
          <Label look="heading" text="还没有音盒" align="center" at={[0, 140, 500, 50]} />
          <Label look="soft" text="挑战名曲就有机会获得" align="center" at={[0, 194, 500, 42]} />
        </View>
      </Box>
    </Inset>
    <Row justify="center">
      <Button name="btn_sure" label="放 入" width={240} />
    </Row>
  </Window>
);
