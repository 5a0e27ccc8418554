import { Box, Button, Card, Counter, Image, Label, Popup, RichText, Row } from '../kit';
import { Holding } from '../kit/stocks';

/** How many shares are bought or sold, and what that costs. */
export default (
  <Popup
    title={<Image name="image_title" skin="ui/zhengjiaohui3/bt_mr.png" width={220} height={60} />}
    width={660}
  >
    <Box name="box_desc" height={144}>
      <RichText
        night={[0, 0, 592, 144]}
        name="label_desc"
        align="center"
        at={[20, 8, 552, 76]}
        sample="您将购买股票六弦琴厂, 今日还可购买800/1000股"
      />
      <Box name="box_have" at={[0, 84, 592, 56]}>
        <Image name="image_icon" skin="ui/icon/item_40.png" at={[300, 4, 46, 46]} />
        <Holding />
      </Box>
    </Box>
    <Card height={150} flow="stack">
      <Label name="label_count" look="soft" align="center" at={[0, 4, 564, 40]} text="购买数量" />
      <Row at={[62, 48, 440, 84]} gap={10} justify="center">
        <Button name="btn_reduce" skin="less" />
        <Box width={220} height={68}>
          <Image skin="ui/tongyong/inset.png" at={[0, 0, 220, 68]} />
          <Label
            name="label_num"
            look="heading"
            fontSize={38}
            align="center"
            at={[0, 0, 220, 66]}
            sample="100"
          />
        </Box>
        <Button name="btn_add" skin="add" />
      </Row>
    </Card>
    <Row justify="center" gap={28}>
      <Counter icon="ui/icon/item_40.png" image="image_cost" label="label_cost" colored sample="1234" />
      <Button name="btn_use" label="买 入" />
    </Row>
  </Popup>
);
