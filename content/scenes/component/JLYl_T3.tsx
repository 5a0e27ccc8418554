import { Image, ItemCell, Label, View } from '../../kit';

const line = (index: number) => (
  <View name={`view_${index}`} x={0} y={73 + 98 * index} width={564} height={90}>
    <Image skin="ui/tongyong/inset.png" x={12} y={0} width={540} height={90} />
    <Label name="lab_lv" x={28} y={0} width={136} height={90} sample="SR级名曲" />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`view_reward${i}`} x={168 + 94 * i} y={5} />
    ))}
  </View>
);

/** A stage of progress and its rewards by grade. */
export default (
  <View width={564} height={573}>
    <Image name="image_bg" skin="ui/tongyong/card.png" x={0} y={0} width={564} height={567} />
    <Image name="img_now" skin="ui/tongyong/tag.png" x={12} y={14} width={136} height={44} />
    <Label name="label_now" look="white" fontSize={24} align="center" x={12} y={14} width={136} height={40} sample="当前进度" />
    <Label name="lab_lv" look="heading" fontSize={26} align="right" x={300} y={14} width={248} height={44} sample="北京海淀前" />
    {[0, 1, 2, 3, 4].map(line)}
  </View>
);
