import { Image, ItemCell, Label, Popup, Row, Stack } from '../kit';

/** What the other boss brings after a lost fight. */
export default (
  <Popup title="合 作 意 向" close="beside">
    <Stack height={230}>
      <Image skin="ui/tongyong/glow.png" at={[146, -10, 260, 260]} />
      <Image skin="ui/icon/wp_love-letter.png" at={[186, 20, 180, 180]} />
    </Stack>
    <Label
      name="txt_desc"
      wordWrap
      align="center"
      height={90}
      sample="对手心服口服地递上了合作意向书，还附赠了一份大礼！"
    />
    <Row justify="center" gap={26} height={100}>
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`view_item${i}`} />
      ))}
    </Row>
  </Popup>
);
