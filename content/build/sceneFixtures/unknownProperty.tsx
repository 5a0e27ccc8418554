import { Image, Page } from '../../kit';

export default (
  <Page>
    <Image
      // @ts-expect-error a picture has a skin
      text="?"
      width={10}
      height={10}
    />
  </Page>
);
