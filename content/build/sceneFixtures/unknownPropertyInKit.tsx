import { Input, Page, Row } from '../../kit';

export default (
  <Page>
    <Row>
      {/* @ts-expect-error the kit hands it on to its control */}
      <Input name="txt_name" colour="#fff" />
    </Row>
  </Page>
);
