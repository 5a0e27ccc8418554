import { Box, Inset, Label, List, ProgressBar, Window } from '../kit';
import { Empty } from '../kit/empty';

/** The records that make an artist stronger. */
export default (
  <Window title="专 属 唱 片" height={960}>
    <Box height={112}>
      <Label
        night={[4, 0, 612, 108]}
        name="txt_desc"
        color="#bea8ff"
        fontSize={26}
        align="center"
        at={[20, 6, 580, 44]}
        text="激活全部专属唱片，艺人实力大涨！"
      />
      <ProgressBar name="pro_jd" tone="pink" at={[34, 56, 552, 36]} sample={0.33} />
      <Label name="txt_jd" look="white" fontSize={24} align="center" at={[34, 55, 552, 36]} sample="33.3%" />
    </Box>
    <Inset grow>
      <List name="list" cell="component.YiRenT_ZSCPUI" columns={1} gap={10} sample={5} />
      <Empty title="暂无唱片" hint="没有专属艺人唱片哦~" at={[0, 160, 620, 300]} />
    </Inset>
  </Window>
);
