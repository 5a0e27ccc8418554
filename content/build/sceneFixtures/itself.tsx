/*
 * Shows its own view, so its size depends on itself.
 */
import { Page, View } from '../../kit';

export default (
  <Page>
    <View view="itselfUI" />
  </Page>
);
