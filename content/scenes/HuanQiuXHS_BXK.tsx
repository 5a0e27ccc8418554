import { Box, Button, Inset, List, Row, Window } from '../kit';
import { Empty } from '../kit/empty';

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
        <Empty
          own
          title="还没有音盒"
          hint="挑战名曲就有机会获得"
          picture="musical-notes"
          at={[16, 170, 560, 260]}
        />
      </Box>
    </Inset>
    <Row justify="center">
      <Button name="btn_sure" label="放 入" width={240} />
    </Row>
  </Window>
);
