import { Box, Image, Label, List, ProgressBar, Window } from '../kit';
import { Division } from '../kit/racing';

/** All grades of the league. */
export default (
  <Window title="段 位 预 览">
    <Box height={130}>
      <Division size={120} at={[20, 4]} />
      <Label look="heading" text="当前段位" at={[166, 4, 390, 50]} />
      <ProgressBar name="pro" at={[166, 60, 430, 44]} value={0.6} />
      <Label name="label_points" look="white" align="center" at={[166, 58, 430, 42]} sample="180/300" />
    </Box>
    <Box grow>
      <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
      <List
        name="list"
        cell="component.QiangCheWeiT_DWYLUI"
        columns={1}
        gap={10}
        at={[10, 12, 600, 766]}
        hideScrollBar
        sample={4}
      />
    </Box>
  </Window>
);
