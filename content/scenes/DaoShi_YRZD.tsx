import { Box, Button, Image, Label, List, Window } from '../kit';
import { Empty, Genres } from '../kit/tutor';

/** Whom a tutor shall guide. */
export default (
  <Window title="指 导 艺 人">
    <Box width={620} height={958}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 120]} />
      <Label name="txt_name" look="heading" fontSize={30} at={[22, 8]} height={50} sample="姜大师" />
      <Box name="box_bonus" at={[150, 8, 330, 50]}>
        <Label look="soft" text="擅长曲风加成" at={[0, 2, 160, 46]} />
        <Label name="txt_bonus" look="good" fontSize={28} at={[160, 0, 100, 48]} sample="12%" />
      </Box>
      <Genres at={[18, 62]} />
      <Image skin="ui/tongyong/inset.png" at={[0, 132, 620, 692]} />
      <List
        name="list"
        cell="component.DaoShiT_YRZDUI"
        columns={1}
        gap={6}
        at={[4, 140, 612, 676]}
        sample={4}
      />
      <Empty at={[60, 330]} />
      <Button name="btn_use" label="指 导" middle at={[180, 846, 260, 96]} />
    </Box>
  </Window>
);
