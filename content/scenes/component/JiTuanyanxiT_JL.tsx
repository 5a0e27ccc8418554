import { Image, Label, RichText, View } from '../../kit';

/** Somebody has brought something to the banquet. */
export default (
  <View width={620} height={112}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 112]} />
    <Label name="label_name" fontSize={27} at={[24, 10, 290, 44]} sample="夏知行" />
    <Label
      name="label_timer"
      look="soft"
      align="right"
      at={[320, 10, 276, 44]}
      sample="2026-12-30 18:20:05"
    />
    <RichText
      name="label_desc"
      fontSize={25}
      wordWrap={false}
      at={[24, 56, 572, 40]}
      sample="为火锅加了雪花牛肉宴席美味值+80!"
    />
  </View>
);
