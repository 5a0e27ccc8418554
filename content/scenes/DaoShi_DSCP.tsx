import { Box, CheckBox, Image, List, Window } from '../kit';
import { collectionSamples } from '../kit/collection';
import { Empty } from '../kit/tutor';

/** What a tutor could wear in one place. */
export default (
  <Window title="选 择 藏 品" height={1110} padding={[76, 34, 26, 34]} gap={14}>
    <Box width={620} height={896}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 896]} />
      <List
        name="list"
        cell="component.DaoShiT_DSCP3UI"
        columns={1}
        gap={8}
        at={[6, 8, 608, 880]}
        sample={collectionSamples}
      />
      <Empty link at={[60, 280]} />
    </Box>
    <Box width={620} height={72}>
      <CheckBox name="btn_check" label="隐藏他人已穿戴" at={[16, 0, 290, 72]} />
      <CheckBox name="btn_check2" label="同名只显示最强" at={[326, 0, 290, 72]} />
    </Box>
  </Window>
);
