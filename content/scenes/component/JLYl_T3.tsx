/*
 * Lays out a stage card: a heading strip on top and five reward rows below, built by mapping one
 * function over 0 to 4. The rows reuse the same child names, and lab_lv also exists on the card
 * itself, so a child has to be looked up through its own view_0 to view_4.
 */
import { Image, ItemCell, Label, View } from '../../kit';

/**
 * Rows are 90 high and 98 apart, which leaves a gap of 8. Row 4 starts at 73 + 392 = 465 and ends
 * at 555, still inside the 567 high background.
 */
const line = (index: number) => (
  <View name={`view_${index}`} at={[0, 73 + 98 * index, 564, 90]}>
    <Image skin="ui/tongyong/inset.png" at={[12, 0, 540, 90]} />
    <Label name="lab_lv" at={[28, 0, 136, 90]} sample="SR级名曲" />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`view_reward${i}`} at={[168 + 94 * i, 5]} />
    ))}
  </View>
);

/** A stage of progress and its rewards by grade. */
export default (
  <View width={564} height={573}>
    <Image name="image_bg" skin="ui/tongyong/card.png" at={[0, 0, 564, 567]} />
    <Image name="img_now" skin="ui/tongyong/tag.png" at={[12, 14, 136, 44]} />
    <Label
      name="label_now"
      look="white"
      fontSize={24}
      align="center"
      at={[12, 14, 136, 40]}
      sample="当前进度"
    />
    <Label
      name="lab_lv"
      look="heading"
      fontSize={26}
      align="right"
      at={[300, 14, 248, 44]}
      sample="北京海淀前"
    />
    {[0, 1, 2, 3, 4].map(line)}
  </View>
);
