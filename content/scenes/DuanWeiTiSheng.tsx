/*
 * Lays out the two steps of raising a company's size: a box that asks for it, with one button, and
 * a box that compares the effects before and after and shows the rewards. They overlap in the
 * middle of the page and carry the same ribbon, so they are meant to be seen one at a time. As
 * laid out, the question is hidden and the comparison is visible.
 */
import { Box, Button, CloseButton, CompanyBadge, Image, ItemCell, Label, Page, Ribbon, Sheet } from '../kit';
import { MarketValue } from '../kit/listing';

/**
 * Row numbers shared by the old and the new column, so line i of one always stands beside line i
 * of the other: 67 + 31 * i gives y = 67, 98 and 129 in both.
 */
const bonuses = [0, 1, 2];
/**
 * Each row holds the text before and after the rise, for the left and the right column. It needs a
 * row for each number in bonuses; with fewer, reading effects[i][0] would throw.
 */
const effects = [
  ['企业效益：+1500/时', '企业效益：+3000/时'],
  ['艺人等级上限：20', '艺人等级上限：25'],
  ['唱片销量：+5%', '唱片销量：+6%'],
];
/**
 * Four steps of 92 from x = 126 end at 126 + 368 = 494, which leaves 126 at the right of the 620
 * box as well, so the row is centred. With another count the starting x has to be worked out
 * again.
 */
const cells = [0, 1, 2, 3];

/** The company becomes larger. First the player allows it, then he reads what it brings. */
export default (
  <Page>
    <Box name="box_go" at={[50, 340, 620, 560]} visible={false}>
      <Sheet />
      <Ribbon title="规 模 提 升" at={[110, -34, 400, 96]} />
      <Image skin="ui/tongyong/rays.png" at={[130, 60, 360, 360]} alpha={0.5} />
      <Image skin="ui/duanweitisheng/tu_dalou.png" at={[200, 110]} />
      <Label look="heading" align="center" text="条件已达成，公司可以更进一步了！" at={[30, 344, 560, 60]} />
      <Button name="btn_up" label="立即提升" at={[200, 424]} />
    </Box>
    <Box name="box_info" at={[50, 220, 620, 790]}>
      <Sheet />
      <Ribbon title="规 模 提 升" at={[110, -34, 400, 96]} />
      <Image skin="ui/tongyong/glow.png" at={[200, 62, 220, 200]} />
      <CompanyBadge name="view_dw" size={160} at={[230, 78]} />
      <Box name="box_value" at={[110, 252, 400, 52]} visible={false}>
        <MarketValue />
      </Box>
      <Box name="box_record" at={[0, 282, 620, 220]}>
        <Image skin="ui/tongyong/inset.png" at={[34, 0, 552, 190]} />
        <Label look="soft" align="center" text="规模加成" at={[34, 12, 552, 40]} />
        {bonuses.map((i) => (
          <Label
            name={`txt_old${i}`}
            fontSize={24}
            align="center"
            at={[40, 67 + 31 * i, 250, 31]}
            sample={effects[i][0]}
          />
        ))}
        <Image skin="ui/tongyong/tu_you.png" at={[292, 95]} />
        {bonuses.map((i) => (
          <Label
            name={`txt_new${i}`}
            look="good"
            fontSize={24}
            align="center"
            at={[330, 67 + 31 * i, 250, 31]}
            sample={effects[i][1]}
          />
        ))}
      </Box>
      <Box name="box_reward" at={[0, 522, 620, 170]}>
        <Image skin="ui/tongyong/inset.png" at={[34, 0, 552, 162]} />
        <Label look="soft" align="center" text="提升奖励" at={[0, 10, 620, 40]} />
        {cells.map((i) => (
          <ItemCell name={`view_item${i}`} at={[126 + 92 * i, 60]} />
        ))}
      </Box>
      <CloseButton x={564} y={-22} />
    </Box>
  </Page>
);
