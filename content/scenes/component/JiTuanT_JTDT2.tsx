import { Image, Label, RichText, View } from '../../kit';

/** Something that has happened in the guild. */
export default (
  <View width={648} height={84}>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 648, 84]} />
    <Label
      name="label_time"
      look="soft"
      wordWrap
      align="center"
      at={[10, 6, 150, 72]}
      sample="2026-12-30 18:20"
    />
    <RichText
      name="label_desc"
      fontSize={24}
      at={[172, 6, 462, 72]}
      sample="<span style='color:#d2691e'>苏诗涵</span>加入了商会"
    />
  </View>
);
