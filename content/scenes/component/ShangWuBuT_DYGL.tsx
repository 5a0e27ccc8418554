import { BrandLine, Button, ItemCell, Label, ProgressBar, View } from '../../kit';

const button = { width: 150, at: [518, 134] } as const;

/** A brand on the market: what it earns, how long it still runs, and a button for either end of it. */
export default (
  <View width={692} height={236}>
    <BrandLine name="view_brand" size={[692, 236]} />
    <ItemCell name="view_item" size={84} at={[182, 116]} />
    <Label name="txt_income" look="good" at={[280, 112, 226, 42]} sample="3200/小时" />
    <ProgressBar name="pro" tone="green" at={[278, 160, 226, 40]} sample={0.6} />
    <Label
      name="txt_time"
      look="white"
      fontSize={24}
      align="center"
      at={[278, 159, 226, 38]}
      sample="01:23:20"
    />
    <Button name="btn_jiasu" label="加 速" skin="small" {...button} />
    <Button name="btn_lingqu" label="领 取" skin="small_green" {...button} visible={false} />
  </View>
);
