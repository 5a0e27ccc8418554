/*
 * Lays out the result of a challenge as a window that pops up over turning-ray artwork. The rays
 * are a sibling of box_result, so ani1 scales and fades the window without them. The reward part
 * (y 498 to 688) and the advice after a defeat (y 700 to 850) do not overlap, and both are visible
 * as laid out.
 */
import { Badge, Box, Button, CloseArea, CloseHint, Image, ItemCell, Label, Page } from '../kit';

/**
 * Caption and icon suffix: 'microphone' becomes ui/icon/wp_microphone.png. The position in this
 * list also numbers img_0 to img_2 and their badges, so reordering the rows puts another caption
 * under the same name.
 */
const ways = [
  ['艺人培养', 'microphone'],
  ['导师培养', 'graduation-cap'],
  ['调整阵容', 'busts-in-silhouette'],
] as const;

/**
 * Boxes 186 wide at a step of 202 leave gaps of 16: x is 36, 238 and 440, ending at 626 of 660.
 * The button inside ignores the mouse and serves as the picture of the entry.
 */
const Way = ({ i }: { i: number }) => (
  <Box name={`img_${i}`} at={[36 + 202 * i, 50, 186, 84]}>
    <Button label={ways[i][0]} skin="secondary" width={186} labelSize={27} mouseEnabled={false} at={[0, 0]} />
    <Image skin={`ui/icon/wp_${ways[i][1]}.png`} at={[-12, -18, 56, 56]} />
    <Badge name={`img_red_${i}`} at={[160, -8]} />
  </Box>
);

/**
 * The fade is done at frame 6, so the overshoot to 1.06 at frame 10 is seen at full opacity; the
 * box rests at 1 from frame 14, just under half a second.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_result.scale': { 0: 0.3, 10: [1.06, 'sineOut'], 14: 1 },
    'box_result.alpha': { 0: 0, 6: 1 },
  },
} as const;

/** How a challenge has ended, what it has brought, and after a defeat what would help. */
export default (
  <Page animations={{ ani1: appear }}>
    <CloseArea />
    <Image name="image_guang" skin="ui/tongyong/rays.png" at={[-40, 100, 800, 800]} middle />
    <Box name="box_result" at={[0, 0, 720, 1280]} middle mouseThrough>
      <Image name="image_bg" skin="ui/tongyong/window.png" at={[30, 380, 660, 502]} />
      <Image name="image_title_bg" skin="ui/shengji/tu_di0.png" at={[80, 290, 560, 150]} />
      <Image name="image_title" skin="ui/shengji/tu_shibai.png" at={[170, 268, 380, 150]} />
      <Box at={[30, 470, 660, 60]} mouseThrough>
        <Label
          name="label_rank"
          look="heading"
          align="center"
          at={[0, -28, 660, 56]}
          sample="排名上升至85名"
        />
      </Box>
      <Box name="box_win" at={[80, 498, 560, 190]} mouseThrough>
        <Label look="soft" text="获得奖励" align="center" at={[0, 0, 560, 40]} />
        <Box name="box_reward" at={[84, 46, 392, 120]} mouseThrough>
          {[0, 1, 2, 3].map((i) => (
            <ItemCell name={`grid${i}`} size={92} at={[100 * i, 0]} />
          ))}
        </Box>
      </Box>
      <Box name="box_streng" at={[30, 700, 660, 150]} mouseThrough>
        <Label look="soft" text="提升能力，再来一次！" align="center" at={[0, 0, 660, 42]} />
        {ways.map((_, i) => (
          <Way i={i} />
        ))}
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
