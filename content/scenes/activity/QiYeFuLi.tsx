import { Button, CloseButton, Image, Page } from '../../kit';

/** Invites to recruit artists. */
export default (
  <Page>
    <Image skin="ui/qiyefuli/tu_fuli.png" at={[50, 240]} />
    <Button name="btn_go" label="前往招募" width={280} at={[220, 828]} />
    <CloseButton x={624} y={220} />
  </Page>
);
