/*
 * Lays out a popup in which a visitor speaks in a bubble beside a portrait and the player answers
 * with one of two buttons. Parts that vary have a name and a sample, while the fixed caption above
 * the reward cell has plain text.
 */
import { Box, Button, Image, ItemCell, Label, Popup, Row } from '../kit';

/**
 * The inner box has a fixed height of 300 because its children are placed by coordinates; the
 * lowest of them, the caption beside view_item, ends at 236 + 40 = 276.
 */
export default (
  <Popup title="员 工 来 访">
    <Box height={300}>
      <Image skin="ui/tongyong/head.png" at={[0, 26, 176, 176]} />
      <Image name="image_worker" skin="ui/icon/yg_1.png" at={[14, 38, 148, 148]} />
      <Image skin="ui/tongyong/tag.png" at={[18, 204, 140, 44]} />
      <Label
        name="label_bm"
        look="white"
        fontSize={24}
        align="center"
        at={[18, 202, 140, 42]}
        sample="录音室"
      />
      <Image skin="ui/tongyong/bubble.png" at={[180, 0, 372, 220]} />
      <Label name="label_desc" wordWrap at={[226, 22, 306, 166]} sample="老板，咖啡机坏了，大家都没精神……" />
      <Label look="soft" align="right" text="可能获得" at={[270, 236, 180, 40]} />
      <ItemCell name="view_item" at={[462, 216]} />
    </Box>
    <Row justify="center" gap={36}>
      <Button name="btn_1" label="换新的" />
      <Button name="btn_2" label="喝茶吧" skin="secondary" />
    </Row>
  </Popup>
);
