import { ArtistSlot, Button, Card, Label, Popup, Row } from '../kit';

/** Who takes the places that were left free. */
export default (
  <Popup title="录制阵容" width={700}>
    <Label text="空位将由草根艺人出场，确定开始录制吗？" align="center" />
    <Card padding={[26, 14, 26, 14]} height={200} flow="row" justify="center" gap={8}>
      {[1, 2, 3, 4, 5].map((i) => (
        <ArtistSlot name={`view_${i}`} size={112} />
      ))}
    </Card>
    <Row justify="center">
      <Button name="btn_sure" label="确 定" />
    </Row>
  </Popup>
);
