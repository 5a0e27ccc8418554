/*
 * Shows the result of a fight: a victory layout and a defeat layout share one panel, and box_win
 * starts visible while box_lose and txt_done start hidden. Code that switches the outcome has to
 * hide one box as it shows the other, or their contents overlap. In ani_win the front title grows
 * from 0.2 to 1.2 by frame 8 and settles at 1 by frame 12, which is 0.4 seconds at 30 fps. Its
 * twin behind then swells to 1.9 while its alpha falls from 0.7 to 0.
 */
import { Box, CloseArea, CloseHint, Icon, Image, ItemCell, Label, Page } from '../kit';

/**
 * Pairs of icon picture and caption. The position in the list gives the name image_link0 to
 * image_link3 as well as the x, so reordering changes which name stands for which way. Four cards
 * fit: the last starts at 52 + 138 * 3 = 466 and ends at 590 of 640.
 */
const ways = [
  ['glowing-star', '艺人'],
  ['crystal-ball', '招募'],
  ['teacher', '导师'],
  ['handshake', '商会'],
];
/**
 * Spread into both title images so that they coincide exactly; the swelling twin would otherwise
 * seem to leave from another spot.
 */
const title = { skin: 'ui/shengji/tu_shengli.png', at: [170, 250, 380, 150], middle: true } as const;

/** How a fight for a city has ended. */
export default (
  <Page
    animations={{
      ani_win: {
        fps: 30,
        tracks: {
          'image_title0.scale': { 0: 0.2, 8: [1.2, 'sineOut'], 12: 1 },
          'image_title1.scale': { 0: 1, 12: 1, 26: [1.9, 'sineOut'] },
          'image_title1.alpha': { 0: 0, 12: 0.7, 26: 0 },
          'image_light.angle': { 0: 0, 60: 40 },
        },
      },
    }}
  >
    <CloseArea />
    <Image
      name="image_light"
      skin="ui/tongyong/rays.png"
      at={[-10, -44, 740, 740]}
      middle
      alpha={0.9}
      mouseEnabled={false}
    />
    <Box at={[40, 400, 640, 330]} mouseEnabled={false}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 640, 330]} />
    </Box>
    <Image name="image_title1" {...title} alpha={0} mouseEnabled={false} />
    <Image name="image_title0" {...title} mouseEnabled={false} />
    <Box name="box_win" at={[40, 400, 640, 330]} mouseThrough>
      <Label look="heading" text="获得奖励" align="center" at={[40, 46, 560, 56]} />
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`view_item${i}`} size={112} at={[56 + 138 * i, 132]} />
      ))}
    </Box>
    <Box name="box_lose" at={[40, 400, 640, 330]} visible={false} mouseThrough>
      <Label look="heading" text="提升实力，再来挑战！" align="center" at={[40, 46, 560, 56]} />
      {ways.map(([picture, text], i) => (
        <Box name={`image_link${i}`} at={[52 + 138 * i, 122, 124, 160]} mouseEnabled>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 124, 160]} />
          <Icon picture={picture} size={88} at={[18, 14]} />
          <Label text={text} align="center" at={[6, 108, 112, 42]} />
        </Box>
      ))}
    </Box>
    <Label
      name="txt_done"
      look="heading"
      fontSize={36}
      align="center"
      wordWrap
      text="恭喜完成本期全部挑战！"
      at={[80, 470, 560, 160]}
      visible={false}
    />
    <Box name="box_eff" at={[0, 0, 720, 1280]} mouseEnabled={false} />
    <CloseHint />
  </Page>
);
