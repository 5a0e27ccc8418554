import { CloseButton, Image, InvitationLetter, Page } from '../kit';

/** A letter has come. */
export default (
  <Page>
    <Image skin="ui/tongyong/rays.png" at={[-40, 240, 800, 800]} alpha={0.7} />
    <InvitationLetter y={320} />
    <CloseButton at={[616, 296]} />
  </Page>
);
