import { Image, ItemCell, Label, View } from '../../kit';

/** Something that can come out of a box. */
export default (
  <View width={560} height={128}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 560, 128]} />
    <ItemCell name="view_item" size={92} at={[16, 15]} />
    <Label name="txt_name" fontSize={28} at={[124, 12, 270, 40]} overflow="shrink" sample="高级招募券" />
    <Label
      name="txt_kind"
      look="price"
      fontSize={24}
      align="right"
      at={[396, 12, 146, 40]}
      overflow="shrink"
      sample="可获得:2"
    />
    <Label
      name="txt_desc"
      look="soft"
      wordWrap
      valign="top"
      at={[124, 52, 418, 68]}
      sample="可以免费进行一次高级招募。"
    />
  </View>
);
