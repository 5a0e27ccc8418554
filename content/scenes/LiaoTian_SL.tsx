import { Image } from '../kit';
import { Talk, TallSheet } from '../kit/social';

/** A chat with one friend. */
export default (
  <TallSheet title="私 聊">
    <Image skin="ui/tongyong/inset.png" at={[24, 186, 672, 884]} />
    <Talk top={200} />
  </TallSheet>
);
