import { Box, Button, Image, List, Tabs, Window } from '../kit';

/** Whose contracts hang in the shooting gallery: up to five of them. */
export default (
  <Window title="心仪艺人" height={960}>
    <Tabs name="btn_tab" labels={['全部', 'SP', 'SSR']} height={70} />
    <Box grow>
      <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
      <List
        name="list"
        cell="component.YouXiZhongXinT_XZYRUI"
        repeatX={3}
        spaceX={8}
        spaceY={8}
        at={[14, 14, 592, 590]}
        hideScrollBar
        sample={8}
      />
    </Box>
    <Button name="btn_sure" label="确 定" self="center" />
  </Window>
);
