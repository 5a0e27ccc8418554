import { Body, Box, Screen } from '../kit';
import { Envelopes } from '../kit/stocks';

/** Two kinds of red envelopes, opened with keys. */
export default (
  <Screen title="红 包" background="ui/zhengjiaohui3/bg_market.jpg">
    <Body>
      <Box at={[14, 220, 692, 800]}>
        <Envelopes gap={28} />
      </Box>
    </Body>
  </Screen>
);
