import { Box, Image, Label, List, RichText, Window } from '../kit';
import { Empty } from '../kit/empty';

/** The trainees of a group. */
export default (
  <Window title="练 习 生" height={934}>
    <Box height={806}>
      <RichText night={[0, 0, 620, 56]} name="lab_max_num" at={[20, 0, 320, 54]} sample="可拥有4/5名练习生" />
      <Label
        name="label_attr_tip"
        look="white"
        color="#ffe27a"
        align="right"
        at={[340, 0, 260, 54]}
        sample="能力贡献：3.2万"
      />
      <Image skin="ui/tongyong/inset.png" at={[0, 70, 620, 730]} />
      <List
        name="list"
        cell="component.TuanTiZhaoShengBanT_TTSJUI"
        columns={4}
        gap={4}
        at={[10, 82, 600, 706]}
        sample={5}
      />
      <Empty own picture="microphone" link=" " at={[30, 280, 560, 260]} />
    </Box>
  </Window>
);
