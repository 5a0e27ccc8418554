/*
 * With x set the picture leaves the flow and is not stretched.
 */
import { Image, Page } from '../../kit';

export default (
  <Page>
    <Image name="img_icon" skin="ui/icon/item_1.png" x={4} />
  </Page>
);
