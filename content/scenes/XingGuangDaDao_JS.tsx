/*
 * Shows the end of a fight in one page that serves both outcomes. box_win and box_lose lie over
 * the same part of the window, and box_lose starts hidden, so the page opens as a victory until
 * the two are switched, with image_title reading as a win too. The glow and the rays stand outside
 * box_result, so they stay at full size while the result pops up.
 */
import { Badge, Box, Button, CloseArea, CloseHint, Image, ItemCell, Label, Page } from '../kit';

/**
 * Gives the node name, the label and the icon of each button after a defeat: 'star' becomes
 * btn_star, 'microphone' becomes ui/icon/wp_microphone.png. The position in the list sets both x
 * (36, 238, 440) and the badge name (image_red0 to image_red2), so a new order also renumbers the
 * badges.
 */
const ways = [
  ['star', '艺人培养', 'microphone'],
  ['tutor', '导师培养', 'graduation-cap'],
  ['lineup', '调整阵容', 'busts-in-silhouette'],
] as const;

/**
 * Grows past full size to 1.06 at frame 10, a third of a second, and settles at 1 by frame 14. The
 * tracks find their target by name, so box_result must keep its name.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_result.scale': { 0: 0.3, 10: [1.06, 'sineOut'], 14: 1 },
    'box_result.alpha': { 0: 0, 6: 1 },
  },
} as const;
/**
 * One full turn takes 300 frames, ten seconds; 360 degrees looks like 0, so a repeat shows no
 * jump.
 */
const turn = { fps: 30, tracks: { 'image_light.angle': { 0: 0, 300: 360 } } } as const;
/**
 * Begins and ends at 0.5, which lets the pulse repeat smoothly.
 */
const glow = { fps: 30, tracks: { 'image_glow.alpha': { 0: 0.5, 20: 1, 40: 0.5 } } } as const;
/**
 * Moves the arrow from 6 to -6 and back in 24 frames, 0.8 seconds.
 */
const rise = {
  fps: 30,
  tracks: { 'image_up.dy': { 0: 6, 12: [-6, 'sineOut'], 24: 6 } },
} as const;

/** How a fight on the star avenue has ended, what it has brought, and after a defeat what would help. */
export default (
  <Page animations={{ ani1: appear, ani_bg: glow, ani_light: turn, ani_up: rise }}>
    <CloseArea />
    <Image name="image_glow" skin="ui/tongyong/glow.png" at={[-40, 180, 800, 800]} />
    <Image name="image_light" skin="ui/tongyong/rays.png" at={[-40, 130, 800, 800]} middle />
    <Box name="box_result" at={[0, 0, 720, 1280]} middle mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[30, 410, 660, 420]} />
      <Image name="image_di" skin="ui/shengji/tu_di0.png" at={[80, 320, 560, 150]} />
      <Image name="image_title" skin="ui/shengji/tu_shengli.png" at={[170, 298, 380, 150]} />
      <Box name="box_win" at={[30, 490, 660, 320]} mouseThrough>
        <Box name="box_add" at={[140, 0, 380, 72]}>
          <Image skin="ui/tongyong/inset.png" at={[0, 0, 380, 72]} />
          <Image skin="ui/icon/item_14.png" at={[16, 6, 60, 60]} />
          <Label name="txt_add" look="price" fontSize={34} at={[96, 8, 190, 56]} sample="+8/时" />
          <Image name="image_up" skin="ui/icon/wp_up-arrow.png" at={[300, 10, 50, 50]} />
        </Box>
        <Box name="box_award" at={[0, 96, 660, 190]} mouseThrough>
          <Label look="soft" text="通关奖励" align="center" at={[0, 0, 660, 40]} />
          {[0, 1, 2, 3].map((i) => (
            <ItemCell name={`view_item${i}`} size={110} at={[83 + 128 * i, 52]} />
          ))}
        </Box>
      </Box>
      <Box name="box_lose" at={[30, 520, 660, 260]} mouseThrough visible={false}>
        <Label look="heading" text="观众还想再听一次！" align="center" at={[0, 0, 660, 50]} />
        <Label look="soft" text="提升能力，再来挑战" align="center" at={[0, 52, 660, 40]} />
        {ways.map(([name, label, picture], i) => (
          <Box at={[36 + 202 * i, 130, 186, 90]} mouseThrough>
            <Button
              name={`btn_${name}`}
              label={label}
              skin="secondary"
              width={186}
              labelSize={27}
              at={[0, 0]}
            />
            <Image skin={`ui/icon/wp_${picture}.png`} at={[-12, -22, 56, 56]} mouseEnabled={false} />
            <Badge name={`image_red${i}`} at={[160, -8]} />
          </Box>
        ))}
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
