import { Box, Button, Image, List, Row, Window } from '../kit';

/** What the music box offers from now on. */
export default (
  <Window title="全 新 创 意" height={976} close="none">
    <Box height={736}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 736]} />
      <List
        name="list_cp"
        cell="component.GeQuChuangZuoT_CZJGUI"
        columns={3}
        gap={10}
        at={[13, 12, 594, 712]}
        hideScrollBar
        sample={8}
      />
    </Box>
    <Row justify="center">
      <Button name="btn_sure" label="确 定" />
    </Row>
  </Window>
);
