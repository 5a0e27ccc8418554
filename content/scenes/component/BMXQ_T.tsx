import { Image, Label, View } from '../../kit';

/** A department with up to two effects, now and at the next scale. */
export default (
  <View width={564} height={146}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 564, 146]} />
    <Image name="image_bm" skin="ui/bumenxiangqing/tu_lyp.png" at={[22, 10, 84, 84]} />
    <Label name="txt_name" align="center" fontSize={24} at={[4, 98, 120, 36]} sample="录音室" />
    {[0, 1].map((i) => [
      <Label name={`txt_desc_${i}`} fontSize={24} at={[116, 26 + 48 * i, 212, 46]} sample="录制销量+12%" />,
      <Label
        name={`txt_desc_new_${i}`}
        look="good"
        fontSize={24}
        at={[336, 26 + 48 * i, 212, 46]}
        sample="录制销量+13%"
      />,
    ])}
  </View>
);
