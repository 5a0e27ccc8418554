/*
 * Presents newly won records over turning rays, either as one large cover or as a row of three
 * smaller ones. Both layouts are built from the same cover component and sit in box_show, so one
 * entrance animation serves them. The row starts hidden because it overlaps the single cover.
 */
import { type Animation, Box, CloseArea, CloseHint, Image, ItemStars, Label, Page, View } from '../kit';

/**
 * At 24 frames a second the box overshoots to 1.1 after a third of a second and rests at 1 after
 * half. The rays keep turning to 45 degrees until frame 96, four seconds in.
 */
const enter: Animation = {
  fps: 24,
  tracks: {
    'box_show.scale': { 0: 0, 8: [1.1, 'sineOut'], 12: 1 },
    'image_rays.angle': { 0: 0, 96: 45 },
  },
};

/**
 * Sizes follow from side. At 320 the disc starts at 96 and ends at 404, so it sticks out from
 * behind the sleeve drawn after it. Inner names repeat in every cover; the outer name tells them
 * apart.
 */
const Cover = ({ name, side, x = 0 }: { name: string; side: number; x?: number }) => (
  <View name={name} at={[x, 0, side, side + 110]}>
    <Image skin="ui/luzhi/disc.png" at={[side * 0.3, 6, side - 12, side - 12]} />
    <Image name="image_quality" skin="ui/luzhi_tongyong/pzk_cp5.png" at={[0, 0, side, side]} />
    <Image
      name="image_cp"
      skin="ui/icon/cp_1.jpg"
      at={[side * 0.08, side * 0.08, side * 0.84, side * 0.84]}
    />
    <ItemStars name="view_star" scale={side / 240} at={[side * 0.08, side - 20]} />
    <Label
      name="label_name"
      look="white"
      fontSize={side > 250 ? 40 : 26}
      align="center"
      at={[0, side + 22, side, 60]}
      sample="霓虹心跳"
    />
  </View>
);

/** New records for the shelf. */
export default (
  <Page animations={{ ks: enter }}>
    <CloseArea />
    <Image skin="ui/tongyong/reward.png" at={[0, 300, 720, 640]} />
    <Image name="image_rays" skin="ui/luzhi_xzcd/tu_jq4_3.png" at={[-40, 260, 800, 700]} middle />
    <Box name="box_show" at={[0, 340, 720, 560]} middle>
      <Image skin="ui/huodechangpian/bt_hdcp.png" at={[160, -10, 400, 90]} />
      <Box name="box_single" at={[200, 110, 320, 440]}>
        <Cover name="view_cp" side={320} />
      </Box>
      <Box name="box_cps" at={[16, 160, 696, 330]} anchorX={0.5} visible={false}>
        {[0, 1, 2].map((i) => (
          <Cover name={`view_cp_${i}`} side={208} x={232 * i} />
        ))}
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
