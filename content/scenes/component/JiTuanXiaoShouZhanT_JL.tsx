import { Image, Label, View } from '../../kit';

/** What a member has sold. */
export default (
  <View width={620} height={106}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 106]} />
    <Label name="label_name" look="heading" fontSize={28} at={[24, 8, 280, 46]} sample="林星辰" />
    <Label name="label_time" look="soft" align="right" at={[316, 8, 280, 46]} sample="2026-12-31 18:20:05" />
    <Label name="label_desc" at={[24, 54, 570, 42]} sample="为商会增加了8.6万的销售额!" />
  </View>
);
