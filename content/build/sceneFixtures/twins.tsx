/*
 * Two equal names clash even though a row holds one.
 */
import { Button, Page, Row } from '../../kit';

export default (
  <Page>
    <Button name="btn_ok" label="好" />
    <Row>
      <Button name="btn_ok" label="好" />
    </Row>
  </Page>
);
