/*
 * Shows a tree with its growth bar, rewards and buttons, and defines five animations for it. They
 * address nodes by name, and several share the tree picture without clashing: grow changes its
 * scale and pick its angle. In the lower card some nodes share a place, such as btn_invite with
 * image_unripe and txt_water_times with lab_pick_count, and the second of each pair starts hidden.
 */
import { Box, Button, Image, ItemCell, Label, ProgressBar, Screen, View } from '../kit';

/**
 * The tree shrinks a little, overshoots to 1.12 and ends at 1, so it can be played again without a
 * jump.
 */
const grow = {
  fps: 30,
  tracks: {
    'img_state.scale': { 0: 1, 8: 0.9, 14: [1.12, 'backOut'], 20: 1 },
  },
} as const;
/**
 * Alpha is 0 at both ends, matching the alpha the node starts with, so the rays are invisible
 * except while this plays.
 */
const burst = {
  fps: 30,
  tracks: {
    'img_burst.scale': { 0: 0.2, 14: [1.5, 'sineOut'] },
    'img_burst.alpha': { 0: 0, 4: 1, 14: 0 },
  },
} as const;
/**
 * The can tips by frame 8 and stays tipped until 24; the drops appear once it has tipped and fade
 * before it is upright again. Both sit in box_water, which starts hidden and must be shown for
 * this to be seen.
 */
const pour = {
  fps: 30,
  tracks: {
    'img_can.angle': { 0: 0, 8: [-38, 'backOut'], 24: -38, 30: 0 },
    'img_drops.alpha': { 0: 0, 8: 0, 11: 1, 24: 1, 28: 0 },
    'img_drops.dy': { 0: -20, 8: -20, 24: 40 },
  },
} as const;
/**
 * The button swells while the tree sways in ever smaller swings, and both are back at rest on
 * frame 20.
 */
const pick = {
  fps: 30,
  tracks: {
    'box_pick.scale': { 0: 1, 6: 1.25, 14: 0.9, 20: 1 },
    'img_state.angle': { 0: 0, 5: -4, 10: 4, 15: -2, 20: 0 },
  },
} as const;
/**
 * The one animation marked auto. It begins and ends at 0.5, so a repeat joins up smoothly.
 */
const breathe = {
  auto: true,
  fps: 30,
  tracks: {
    'img_glow.alpha': { 0: 0.5, 40: [1, 'sineInOut'], 80: [0.5, 'sineInOut'] },
  },
} as const;

/**
 * One mark for each fifth of the bar. Leaves and labels are both centred on 102 * (i + 1), so i =
 * 2 puts them at 306 with the sample 60%.
 */
const stages = [0, 1, 2, 3, 4];

/**
 * The keys given to animations, such as js for pour, are the names the screen receives, not those
 * of the constants.
 */
export default (
  <Screen
    title="企 业 之 森"
    background="ui/tongyong/bg_green.jpg"
    animations={{ sj: grow, bz: burst, js: pour, cz: pick, ani_glow: breathe }}
  >
    <Image name="img_glow" skin="ui/tongyong/glow.png" at={[60, 230, 600, 600]} />
    <Image skin="ui/qiyezhisen/tu_tudi.png" at={[0, 744, 720, 220]} />
    <Image name="img_state" skin="ui/qiyezhisen/sz1_5.png" at={[120, 300, 480, 600]} middle />
    <Image name="img_burst" skin="ui/tongyong/rays.png" at={[80, 290, 560, 560]} alpha={0} middle />
    <View name="view_reward" at={[580, 330, 110, 120]}>
      <Image name="img_chest" skin="ui/baoxiang/tu_bx5.png" at={[5, 0, 100, 100]} />
      <Label name="lab_reward" look="white" fontSize={24} text="奖励" align="center" at={[0, 88, 110, 32]} />
    </View>
    <Box name="box_reward" at={[360, 462, 321, 92]} sample={{ visible: false }}>
      <Image name="image_reward_bg" skin="ui/tongyong/glass.png" at={[0, 0, 321, 92]} />
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`item_reward_${i}`} size={64} at={[20 + 72 * i, 14]} />
      ))}
    </Box>
    <Box name="box_pick" at={[260, 600, 200, 200]} middle sample={{ visible: false }}>
      <Button name="btn_pick" skin="ui/qiyezhisen/tu_caiz1.png" at={[30, 10, 140, 140]} />
      <Label look="white" text="采摘" align="center" at={[0, 160, 200, 40]} />
    </Box>
    <Box name="box_click" at={[120, 300, 480, 540]} visible={false} />
    <Box name="box_water" at={[400, 300, 240, 260]} visible={false}>
      <Image name="img_can" skin="ui/icon/wp_teapot.png" at={[60, 0, 160, 160]} middle />
      <Image name="img_drops" skin="ui/icon/wp_sweat-droplets.png" at={[0, 140, 90, 90]} />
    </Box>
    <Box name="box_bottom" at={[0, 880, 720, 400]}>
      <Image skin="ui/tongyong/card.png" at={[20, 0, 680, 372]} mouseEnabled />
      <Label
        name="txt_plant_state"
        look="heading"
        align="center"
        at={[40, 18, 640, 50]}
        sample="茁壮的小树"
      />
      <Box at={[103, 82, 514, 110]}>
        <ProgressBar name="pro_bar" tone="green" value={0.64} at={[0, 0]} width={514} />
        <Label name="txt_per" look="white" fontSize={24} align="center" at={[0, 0, 514, 36]} sample="64%" />
        {stages.map((i) => (
          <Image
            name={`img_stage_${i}`}
            skin="ui/qiyezhisen/tu_yezi.png"
            at={[102 * (i + 1) - 22, 30, 44, 44]}
            anchorX={0.5}
          />
        ))}
        {stages.map((i) => (
          <Label
            name={`lab_stage_${i}`}
            look="soft"
            align="center"
            at={[102 * (i + 1) - 37, 74, 74, 34]}
            sample={`${20 * (i + 1)}%`}
          />
        ))}
      </Box>
      <Label
        name="txt_water_times"
        look="soft"
        align="center"
        at={[40, 200, 640, 40]}
        sample="今日可养护1/3次"
      />
      <Label name="lab_pick_count" look="soft" text="采摘次数" at={[40, 200, 200, 40]} visible={false} />
      <Button name="btn_invite" label="邀请浇水" skin="secondary" at={[112, 250]} />
      <Image name="image_unripe" skin="ui/qiyezhisen/tu_wcs.png" at={[112, 250]} visible={false} />
      <Button name="btn_water" label="养 护" skin="green" at={[388, 250]} />
    </Box>
  </Screen>
);
