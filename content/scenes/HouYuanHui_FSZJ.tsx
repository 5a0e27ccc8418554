/*
 * Announces new core fans: the title springs up, the number follows, and four hearts pop out
 * around the window. The array hearts supplies the icons, and its indexes name their animation
 * tracks, so a new entry gets both at once.
 */
import { Box, CloseArea, CloseHint, Icon, Image, Label, Page, PolicyBadge, Ribbon } from '../kit';

/**
 * Places near the window's four corners, clockwise from the top left. The const assertion keeps
 * the picture names as literal types instead of plain strings.
 */
const hearts = [
  { picture: 'sparkling-heart', size: 92, x: 96, y: 452 },
  { picture: 'two-hearts', size: 76, x: 548, y: 430 },
  { picture: 'heart-hands', size: 84, x: 556, y: 716 },
  { picture: 'growing-heart', size: 84, x: 84, y: 720 },
] as const;

/**
 * The second zero in a track holds a part back; without it, growth would begin at frame 0. Heart 0
 * waits until frame 10, is full at 20, shrinks to 0.86 at 32 and settles at 44. Each next heart
 * runs 2 frames later, so the last one settles at frame 50.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_title.scale': { 0: 0.4, 10: [1, 'backOut'] },
    'box_title.alpha': { 0: 0, 5: 1 },
    'txt_diff_num.scale': { 0: 0, 8: 0, 18: [1, 'backOut'] },
    ...Object.fromEntries(
      hearts.map((_, i) => [
        `img_heart${i}.scale`,
        { 0: 0, [10 + 2 * i]: 0, [20 + 2 * i]: [1, 'backOut'], [32 + 2 * i]: 0.86, [44 + 2 * i]: 1 },
      ]),
    ),
  },
} as const;

/** An itinerary has brought the fan club more members. */
export default (
  <Page animations={{ ani1: appear }}>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[30, 290, 660, 660]} alpha={0.8} />
    <Image skin="ui/tongyong/window.png" at={[90, 480, 540, 300]} />
    <Box name="box_title" at={[110, 430, 500, 110]} middle>
      <Ribbon title="行 程 圆 满" at={[30, 0]} width={440} />
    </Box>
    {hearts.map(({ picture, size, x, y }, i) => (
      <Icon name={`img_heart${i}`} picture={picture} size={size} at={[x, y]} middle />
    ))}
    <Label look="soft" fontSize={28} align="center" text="新增核心粉丝" at={[140, 566, 440, 44]} />
    <Label
      name="txt_diff_num"
      look="price"
      fontSize={76}
      bold
      align="center"
      at={[140, 620, 440, 100]}
      middle
      sample="+1280"
    />
    <PolicyBadge name="view_zc" at={[122, 634]} />
    <CloseHint />
  </Page>
);
