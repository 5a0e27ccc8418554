import { Box, Button, Image, Label, List, Tabs, Window } from '../kit';
import { Empty } from '../kit/empty';

/** Whom the strategy game shall be about. */
export default (
  <Window title="攻 略 对 象" height={1010} background="ui/mingxinggonglue/bg_yigui.jpg">
    <Box height={880}>
      <Tabs name="btn_tab" labels={['全部', 'SP', 'SSR', 'SR']} at={[0, 0, 620, 74]} />
      <Image skin="ui/tongyong/inset.png" at={[0, 84, 620, 650]} />
      <List
        name="list"
        cell="component.ShiChangZhanLing1T_YWYRUI"
        columns={4}
        gap={6}
        at={[10, 94, 600, 630]}
        sample={9}
      />
      <Empty title="暂无艺人" hint="战胜更多名人，解锁新的攻略对象" at={[30, 250, 560, 300]} />
      <Label name="txt_tip" look="price" align="center" at={[0, 744, 620, 46]} sample="今日还可进行2次挑战" />
      <Button name="btn_add" label="确 定" width={260} at={[180, 796]} />
    </Box>
  </Window>
);
