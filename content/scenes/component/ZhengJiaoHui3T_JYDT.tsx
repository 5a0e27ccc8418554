import { Button, Image, Label, RichText, View } from '../../kit';
import { Company, Sectors } from '../../kit/stocks';

/** A stock that is traded. */
export default (
  <View width={692} height={192}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 192]} />
    <Company y={42} />
    <Sectors at={[378, 17]} />
    <Label
      name="label_desc"
      look="soft"
      at={[136, 62, 542, 36]}
      sample="每把吉他出厂前，都要被弹哭一位师傅。"
    />
    <Label name="label_price" look="price" at={[136, 98, 210, 38]} sample="单价：12.3/股" />
    <Label name="label_have" fontSize={24} at={[340, 98, 210, 38]} sample="当前持有：500股" />
    <Image skin="ui/tongyong/night.png" at={[136, 138, 400, 40]} />
    <Image
      name="image_limit"
      skin="ui/zhengjiaohui3/tu_ggxq1_2.png"
      at={[140, 139, 84, 38]}
      visible={false}
    />
    <RichText name="label_change" look="white" at={[150, 138, 378, 40]} sample="涨跌幅：+1.2%" />
    <Button name="btn_use" label="交 易" skin="small" at={[546, 104]} />
  </View>
);
