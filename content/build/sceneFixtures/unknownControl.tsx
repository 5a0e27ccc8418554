// @ts-expect-error the kit has no such piece
import { Buton, Page } from '../../kit';

export default (
  <Page>
    <Buton name="btn_ok" />
  </Page>
);
