/*
 * Builds the result page of a song challenge: the song's picture and name, a ring with a ratio,
 * the result and three hints for growing stronger. Animation tracks find their targets by name, so
 * renaming an element such as rays or img_state1 means changing its track too. The page's ani1
 * enlarges img_state1 from 1 to 2 while it fades from 0.8 to 0 by frame 18, which leaves the still
 * img_state below it. The rays turn once in 240 frames at 24 a second, thus in ten seconds, and
 * end where they began.
 */
import { Badge, Box, Button, CloseArea, CloseHint, Icon, Image, Label, Page, Sprite, View } from '../kit';

/**
 * Ends with a slash, so file names are added directly: tu_ring.png becomes
 * ui/huanqiuxunhuisai_mq/tu_ring.png. Both img_state and img_state1 take bt_tzcg.png from here at
 * the same place and size. If the result picture is exchanged, it has to change on both, or the
 * fading copy shows something else than the picture under it.
 */
const folder = 'ui/huanqiuxunhuisai_mq/';
/**
 * Each pair holds a picture and its text, and its position numbers the box, the card and the red
 * mark, so reordering moves the names to other hints. The boxes start at x 34, 230 and 426 and are
 * 140 wide, which leaves 34 free at either side of the 600 wide row. A fourth would start at 622,
 * outside it, so the step of 196 would have to shrink.
 */
const hints = [
  ['glowing-star', '培养艺人'],
  ['graduation-cap', '培养导师'],
  ['classical-building', '商会技能'],
] as const;

/** How the challenge of a famous song has ended. */
export default (
  <Page
    animations={{
      ani1: { tracks: { 'img_state1.scale': { 0: 1, 18: 2 }, 'img_state1.alpha': { 0: 0.8, 18: 0 } } },
    }}
  >
    <CloseArea />
    <View
      name="view_success"
      at={[0, 180, 720, 720]}
      mouseEnabled={false}
      animations={{ ani1: { fps: 24, tracks: { 'rays.angle': { 0: 0, 240: 360 } } } }}
    >
      <Image name="rays" skin="ui/luzhi_xzcd/tu_jq4_3.png" at={[0, 0, 720, 720]} middle alpha={0.8} />
    </View>
    <Box name="box_cp" at={[220, 110, 280, 290]} mouseEnabled={false}>
      <View name="view_cp" at={[30, 0, 220, 220]}>
        <Image name="img_bg" skin="ui/tongyong/tu_di_zj5.png" at={[0, 0, 220, 220]} />
        <Image name="img_head" skin={`${folder}tu_mq13.jpg`} at={[18, 18, 184, 184]} />
        <Image name="img_quality" skin="ui/tongyong/pzk_yr5.png" at={[8, 8, 204, 204]} />
        <Label name="lab_name" at={[0, 180, 220, 36]} visible={false} />
      </View>
      <Label
        name="label_name"
        look="white"
        fontSize={36}
        align="center"
        at={[-110, 228, 500, 56]}
        sample="铁塔的晚安"
      />
    </Box>
    <Box name="box_pro" at={[220, 430, 280, 280]} mouseEnabled={false}>
      <Image skin={`${folder}tu_ring.png`} at={[0, 0, 280, 280]} />
      <Box name="box_ring" at={[89, 89, 88, 88]} scale={1.16}>
        <Box name="box_mask" at={[0, 0, 88, 88]}>
          <Sprite name="mask_sp" at={[0, 0, 88, 88]} />
        </Box>
        <Image skin={`${folder}tu_core.png`} at={[-36, -36, 160, 160]} />
        <Label
          name="label_ratio_1"
          look="white"
          fontSize={36}
          align="center"
          at={[12, 25, 64, 38]}
          overflow="visible"
          sample="86%"
        />
      </Box>
    </Box>
    <View
      name="view_star"
      at={[60, 690, 600, 120]}
      mouseEnabled={false}
      animations={{
        ani1: {
          fps: 24,
          tracks: { 'a.scale': { 0: 1, 12: 1.25, 24: 1 }, 'b.scale': { 0: 1.25, 12: 1, 24: 1.25 } },
        },
      }}
    >
      <Icon name="a" picture="sparkles" size={96} at={[10, 10]} middle />
      <Icon name="b" picture="sparkles" size={96} at={[494, 10]} middle />
    </View>
    <Image name="img_di" skin={`${folder}tu_di.png`} at={[0, 740, 720, 190]} mouseEnabled={false} />
    <Image name="img_state" skin={`${folder}bt_tzcg.png`} at={[130, 744, 460, 130]} mouseEnabled={false} />
    <Image
      name="img_state1"
      skin={`${folder}bt_tzcg.png`}
      at={[130, 744, 460, 130]}
      middle
      alpha={0}
      mouseEnabled={false}
    />
    <Label
      name="label_state"
      look="white"
      fontSize={34}
      align="center"
      at={[160, 862, 400, 52]}
      sample="通过"
    />
    <Box name="box_ts" at={[60, 948, 600, 214]} mouseThrough>
      <Label look="white" text="提升实力，再来一次！" align="center" at={[0, 0, 600, 40]} />
      {hints.map(([picture, text], i) => (
        <Box name={`box_hint_${i}`} at={[34 + 196 * i, 48, 140, 160]} mouseThrough>
          <Image name={`img_${i}`} skin="ui/tongyong/card.png" at={[0, 0, 140, 124]} mouseEnabled />
          <Icon picture={picture} size={88} at={[26, 16]} mouseEnabled={false} />
          <Label look="white" fontSize={26} text={text} align="center" at={[-20, 124, 180, 38]} />
          <Badge name={`img_red_${i}`} at={[108, -8]} visible={false} />
        </Box>
      ))}
    </Box>
    <Button name="btn_sure" label="确 定" at={[110, 1100]} visible={false} />
    <Button name="btn_once" label="再来一次" skin="green" at={[390, 1100]} visible={false} />
    <Label name="lab_cost" look="white" at={[390, 1060, 220, 40]} visible={false} />
    <CloseHint />
  </Page>
);
