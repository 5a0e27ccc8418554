/*
 * Sets the old stars beside the new ones, with the attributes and skills below, and lets the title
 * and the new stars spring in.
 */
import { Box, CloseArea, CloseHint, Image, Page, Ribbon } from '../kit';
import { Attributes, Skills, Stars } from '../kit/tutor';

/**
 * The key at frame 8 holds the new stars at nothing until the title has nearly settled. They end
 * at 1.2 because that is the scale they are laid out with; ending at 1 would leave them smaller.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_title.scale': { 0: 0.4, 10: [1, 'backOut'] },
    'box_title.alpha': { 0: 0, 5: 1 },
    'view_new.scale': { 0: 0, 8: 0, 18: [1.2, 'backOut'] },
  },
} as const;

/** A tutor has another star. */
export default (
  <Page animations={{ ani1: appear }}>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[60, 120, 600, 600]} alpha={0.7} />
    <Image skin="ui/tongyong/window.png" at={[4, 340, 712, 540]} mouseEnabled />
    <Box name="box_title" at={[110, 280, 500, 110]} middle>
      <Ribbon title="升 星 成 功" at={[30, 0]} width={440} />
    </Box>
    <Stars name="view_old" at={[110, 434]} />
    <Image skin="ui/tongyong/tu_you.png" at={[332, 427, 48, 48]} />
    <Stars name="view_new" scale={1.2} at={[420, 430]} />
    <Attributes at={[28, 506]} />
    <Skills at={[4, 646]} />
    <CloseHint />
  </Page>
);
