import { Box, Image, Label, List, Window } from '../kit';

/** What five robberies have brought. */
export default (
  <Window title="争 夺 结 果" height={1000} close="beside">
    <Label name="label_tip" align="center" height={40} sample="今日剩余次数：4/10" />
    <Box grow>
      <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
      <List
        name="list"
        cell="component.GeQuChuangZuoT_ZDJGUI"
        columns={1}
        gap={10}
        at={[10, 10, 600, 800]}
        hideScrollBar
        sample={5}
      />
    </Box>
  </Window>
);
