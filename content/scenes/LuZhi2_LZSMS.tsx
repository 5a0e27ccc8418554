/*
 * Shows a fixed table of the highest grades, three kinds of record against two ways of recording,
 * with advice in a second card below it.
 */
import { Card, Image, Label, Window } from '../kit';

/**
 * The row index drives position, image name and skin. Row 2, column 1 gives image_6 and grade
 * picture 4 + 1 + 1 = 6; Math.min gives the last two rows equal grades. A fourth kind would reuse
 * the name image_4.
 */
const kinds = ['普通唱片', '节奏唱片', '专属艺人上阵'];

/** How far a record can get, and what helps it. */
export default (
  <Window title="录 制 说 明 书" height={980}>
    <Card height={470} flow="stack">
      <Label look="heading" text="最高销量评级" align="center" at={[0, 12, 620, 50]} />
      {['普通录制', '金曲挑战'].map((text, i) => (
        <Label look="price" text={text} align="center" at={[220 + 190 * i, 72, 180, 44]} />
      ))}
      {kinds.map((text, row) => [
        <Image skin="ui/tongyong/inset.png" at={[16, 126 + 106 * row, 588, 94]} />,
        <Label text={text} at={[36, 126 + 106 * row, 190, 92]} />,
        [0, 1].map((column) => (
          <Image
            name={`image_${1 + row + 3 * column}`}
            skin={`ui/tongyong/item_pingduan${4 + column + Math.min(row, 1)}.png`}
            at={[250 + 190 * column, 142 + 106 * row, 124, 62]}
          />
        )),
      ])}
    </Card>
    <Card grow gap={10} padding={[22, 24, 26, 24]}>
      <Label look="heading" text="怎样录出好唱片？" align="center" />
      <Label
        name="label_tips"
        look="soft"
        wordWrap
        height={72}
        sample="曲风符合时艺人上阵属性+10%，曲风相克时艺人上阵属性-5%"
      />
      <Label look="soft" wordWrap text="艺人类型越集中，阵容加成越多。" />
      <Label look="soft" wordWrap text="导师、部门与粉丝也会影响分数和销量。" />
    </Card>
  </Window>
);
