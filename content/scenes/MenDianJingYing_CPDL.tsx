import { Box, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/** The best record of each genre. */
export default (
  <Window title="选 择 唱 片" height={1000}>
    <Box height={876}>
      <List
        name="list"
        cell="component.MenDianJingYingT_CPDLUI"
        columns={1}
        gap={12}
        at={[0, 0, 620, 870]}
        hideScrollBar
        sample={6}
      />
      <Empty title="暂无契合唱片" link="前往录制吧" at={[30, 260, 560, 300]} />
    </Box>
  </Window>
);
