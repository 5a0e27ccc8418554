/*
 * Shows up to five reward cells on a banner; they run from x 49 to 671, leaving equal margins on a
 * width of 720.
 */
import { Box, CloseArea, CloseHint, Image, ItemCell, Label, Page } from '../kit';

/**
 * Only box_award pops up and fades in; the rays lie outside it and are there from the start.
 */
const appear = {
  fps: 30,
  tracks: { 'box_award.scale': { 0: 0.3, 10: [1.06, 'sineOut'], 14: 1 }, 'box_award.alpha': { 0: 0, 6: 1 } },
} as const;

/** What the score of the day has brought. */
export default (
  <Page animations={{ ani1: appear }}>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[-40, 240, 800, 800]} />
    <Box name="box_award" at={[0, 460, 720, 340]} middle mouseThrough>
      <Image skin="ui/tongyong/reward.png" at={[0, 60, 720, 250]} />
      <Label look="title" text="恭喜获得" align="center" at={[160, 0, 400, 76]} />
      {[0, 1, 2, 3, 4].map((i) => (
        <ItemCell name={`view_item${i}`} size={110} at={[49 + 128 * i, 130]} />
      ))}
    </Box>
    <CloseHint />
  </Page>
);
