import { Button, Card, Counter, Image, Label, Popup, Row } from '../kit';

/** Blank discs: the machine makes some, more can be bought. */
export default (
  <Popup title="光 盘 补 给">
    <Card height={250} flow="stack">
      <Image skin="ui/tongyong/glow.png" at={[0, 0, 220, 220]} />
      <Image skin="ui/luzhi/disc.png" at={[24, 24, 170, 170]} />
      <Label look="soft" text="今日还可生产" at={[230, 16, 180, 44]} />
      <Label name="label_sc" look="price" at={[420, 16, 120, 44]} sample="2张" />
      <Label look="soft" text="今日已生产" at={[230, 66, 180, 44]} />
      <Label name="label_yl" look="price" at={[420, 66, 120, 44]} sample="2张" />
      <Label
        name="label_tips"
        look="good"
        fontSize={24}
        at={[230, 116, 310, 44]}
        sample="00:12:30后生产下一张"
      />
      <Label name="label_tj" color="#2f76e0" underline text="更多获取途径" at={[230, 166, 200, 44]} />
    </Card>
    <Label name="label_limit" look="soft" align="center" sample="限购:0/3" height={40} />
    <Row justify="center" gap={28}>
      <Counter icon="ui/icon/item_1.png" label="label_price" colored sample="20" />
      <Button name="btn_buy" label="购 买" />
    </Row>
  </Popup>
);
