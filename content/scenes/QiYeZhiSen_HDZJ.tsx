/*
 * Popup that shows one item, the seed just received, above a button that leads on to planting it.
 */
import { Button, ItemCell, Label, Popup, Row } from '../kit';

export default (
  <Popup title="获 得 种 子">
    <Row justify="center" padding={[16, 0, 0, 0]}>
      <ItemCell name="view_item" size={140} />
    </Row>
    <Label align="center" text="种下它，企业之树就会发芽" />
    <Row justify="center">
      <Button name="btn_go" label="去种植" skin="green" />
    </Row>
  </Popup>
);
