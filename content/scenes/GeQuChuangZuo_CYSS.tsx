import { Box, Button, Image, Label, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/** Who has robbed the company. */
export default (
  <Window title="创 意 损 失" height={1060}>
    <Box height={72}>
      <Label name="txt_count" at={[20, 10, 380, 50]} sample="今日剩余次数：4/5" />
      <Button name="btn_add_count" skin="add" at={[400, 0]} />
    </Box>
    <Box height={830}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 830]} />
      <List
        name="list"
        cell="component.GeQuChuangZuoT_CYSSUI"
        columns={1}
        gap={10}
        at={[10, 10, 600, 810]}
        hideScrollBar
        sample={5}
      />
      <Empty
        own
        title="没有人抢走你的创意"
        hint="有了保护罩就更安心"
        picture="shield"
        at={[30, 240, 560, 260]}
      />
    </Box>
  </Window>
);
