import { Body, Box, Screen } from '../kit';
import { Envelopes } from '../kit/stocks';

/** Two kinds of red envelopes, opened with keys. */
export default (
  <Screen title="红 包" background="ui/zhengjiaohui3/bg_market.jpg">
    <Body>
      <Box x={14} width={692} top={190} bottom={100}>
        <Box width={692} height={780} centerX={0} centerY={0}>
          <Envelopes gap={28} />
        </Box>
      </Box>
    </Body>
  </Screen>
);
