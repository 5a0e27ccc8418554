import { Card, Label, Popup, Purchase, RichText } from '../kit';

export default (
  <Popup title="购 买 次 数">
    <Card flow="row" align="center" justify="center" height={130} gap={12}>
      <Label name="txt_type" look="heading" width={160} align="right" sample="挑战次数" />
      <Label look="heading" text="+" />
      <Label name="lb_num" look="price" fontSize={48} width={160} sample="5" />
    </Card>
    <RichText
      name="lab_limit"
      look="soft"
      align="center"
      width={552}
      sample="限购：2/10 （每日 00：00重置）"
    />
    <Purchase image="img_item" label="lb_cost" sample="140" />
  </Popup>
);
