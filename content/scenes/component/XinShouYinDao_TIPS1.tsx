/*
 * Builds the guide's explanation sheets around one origin, each a card with a column of texts and,
 * for those with an arrow, a pointer on one edge. Sheet sets no visibility, and several sheets
 * share the same place (box_1 and box_2, or the two in box_6), so whoever shows the view has to
 * hide those not wanted.
 */
import { Box, Column, Image, Label, View } from '../../kit';

/**
 * Spread last onto a Label, so a value given here wins over what Sheet sets. With several texts
 * the first becomes the heading; a single one, as in box_1, stays plain.
 */
interface Text {
  /**
   * Given where the text has to be found later; texts without it are fixed wording.
   */
  name?: string;
  text?: string;
  sample?: string;
}

/**
 * The arrow is tested against undefined because 0 is a real angle, and a plain truth test would
 * drop it. It comes before the card among the children, so the card covers the part that reaches
 * inside.
 */
interface SheetOptions {
  box: string;
  /**
   * Left, top, width and height. With beside, the first number is the middle instead: 192 with
   * width 300 spans 42 to 342. The texts get the width less 48, here 252.
   */
  at: [number, number, number, number];
  texts: Text[];
  /** Whether it is placed by its middle, as those are that stand beside what is bright. */
  beside?: boolean;
  /** Degrees that its arrow is turned by: 0 points up, to what is bright there. */
  arrow?: 0 | 90 | 180 | 270;
}

/**
 * Fractions of the sheet's width and height where the arrow sits, by its angle. For 270 on a 300
 * by 160 sheet that gives x 300 * 0 - 30 = -30 and y 160 * 0.5 - 28 = 52, halfway down the left
 * edge.
 */
const arrowAt = { 0: [0.5, 0], 90: [1, 0.5], 180: [0.5, 1], 270: [0, 0.5] } as const;

/** A sheet that explains what is bright beside it. */
const Sheet = ({ box, at, texts, arrow, beside }: SheetOptions) => (
  <Box name={box} at={at} anchorX={beside ? 0.5 : 0}>
    {arrow !== undefined && (
      <Image
        skin="ui/yindao/tu_jiantou.png"
        at={[at[2] * arrowAt[arrow][0] - 30, at[3] * arrowAt[arrow][1] - 28]}
        angle={arrow}
        middle
      />
    )}
    <Image skin="ui/tongyong/card.png" x={0} y={0} width="100%" height="100%" />
    <Column x={24} y={18} width={at[2] - 48} gap={8}>
      {texts.map((text, i) => (
        <Label
          look={texts.length > 1 && i === 0 ? 'heading' : 'dark'}
          fontSize={texts.length > 1 && i === 0 ? 28 : 25}
          wordWrap
          leading={6}
          valign="top"
          width={at[2] - 48}
          {...text}
        />
      ))}
    </Column>
  </Box>
);

/** Explanations of the guide. The origin lies below the middle of the bright place. */
export default (
  <View width={10} height={10}>
    <Sheet
      box="box_0"
      beside
      arrow={270}
      at={[192, -76, 300, 160]}
      texts={[{ text: '艺人位置' }, { text: '把艺人放在合适的位置，录制效果更好。' }]}
    />
    <Sheet
      box="box_1"
      arrow={0}
      at={[-210, 20, 420, 110]}
      texts={[{ name: 'txt_desc1', sample: '在这里可以查看艺人技能类型信息' }]}
    />
    <Sheet
      box="box_2"
      arrow={0}
      at={[-210, 20, 420, 150]}
      texts={[{ text: '预计评分' }, { text: '艺人能力越强，唱片评分越高。' }]}
    />
    <Sheet
      box="box_3"
      arrow={180}
      at={[-230, -200, 460, 190]}
      texts={[
        { name: 'txt_tx_name', sample: '唱片曲风' },
        { name: 'txt_tx', sample: '不同曲风的唱片拥有不同的特性。' },
      ]}
    />
    <Sheet
      box="box_4"
      beside
      arrow={90}
      at={[-192, -76, 300, 160]}
      texts={[
        { name: 'txt_name4', text: '艺人曲风' },
        { name: 'txt_desc4', text: '与唱片曲风相同的艺人更容易写出好歌。' },
      ]}
    />
    <Sheet
      box="box_5"
      beside
      arrow={270}
      at={[192, -76, 300, 160]}
      texts={[{ text: '艺人曲风' }, { text: '与唱片曲风相同的艺人更容易写出好歌。' }]}
    />
    <Box name="box_6" at={[-230, 20, 460, 160]}>
      <Sheet
        box="box_star"
        at={[0, 0, 460, 150]}
        texts={[{ text: '星级货架' }, { text: '唱片的星级越高，在这里卖得越好。' }]}
      />
      <Sheet
        box="box_type"
        at={[0, 0, 460, 150]}
        texts={[{ text: '曲风货架' }, { text: '放置对应曲风的唱片，销量会更高。' }]}
      />
    </Box>
    <Box name="box_7" at={[-300, 20, 600, 200]}>
      <Sheet
        box="box_7_0"
        at={[-180, 0, 290, 200]}
        texts={[
          { name: 'txt_name7_0', sample: '合成结果' },
          { name: 'txt_desc7_0', sample: '此处放置唱片可影响最终合成唱片的曲风' },
        ]}
      />
      <Sheet
        box="box_7_1"
        at={[120, 0, 300, 200]}
        texts={[{ name: 'txt_desc7_1', sample: '此处放置唱片可影响合成唱片的最终销量' }]}
      />
    </Box>
  </View>
);
