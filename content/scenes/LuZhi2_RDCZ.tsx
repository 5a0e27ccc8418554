import { ArtistSlot, Button, Card, Counter, Label, Popup, Row } from '../kit';

/** An artist is talked about, for media heat. */
export default (
  <Popup title="热 度 炒 作">
    <Card padding={[30, 20, 30, 20]} align="center" gap={16}>
      <ArtistSlot name="view_head" />
      <Label look="soft" text="选择一位艺人进行炒作" />
      <Row gap={30}>
        <Button name="btn_pre" skin="prev" />
        <Label name="label_effect" look="good" fontSize={40} width={220} align="center" sample="+10~20%" />
        <Button name="btn_nex" skin="next" />
      </Row>
    </Card>
    <Row justify="center" gap={28}>
      <Counter icon="ui/icon/item_2.png" image="image_cost" label="label_cost" colored sample="800/200" />
      <Button name="btn_sure" label="炒 作" />
    </Row>
  </Popup>
);
