import { Box, Button, Image, ItemCell, Label, ProgressBar, Screen, View } from '../kit';

const middle = { anchorX: 0.5, anchorY: 0.5 } as const;

const grow = { fps: 30, tracks: { 'img_state.scale': [[0, 1], [8, 0.9], [14, 1.12, 'backOut'], [20, 1]] } } as const;
const burst = {
  fps: 30,
  tracks: { 'img_burst.scale': [[0, 0.2], [14, 1.5, 'sineOut']], 'img_burst.alpha': [[0, 0], [4, 1], [14, 0]] },
} as const;
const pour = {
  fps: 30,
  tracks: {
    'img_can.angle': [[0, 0], [8, -38, 'backOut'], [24, -38], [30, 0]],
    'img_drops.alpha': [[0, 0], [8, 0], [11, 1], [24, 1], [28, 0]],
    'img_drops.dy': [[0, -20], [8, -20], [24, 40]],
  },
} as const;
const pick = {
  fps: 30,
  tracks: { 'box_pick.scale': [[0, 1], [6, 1.25], [14, 0.9], [20, 1]], 'img_state.angle': [[0, 0], [5, -4], [10, 4], [15, -2], [20, 0]] },
} as const;
const breathe = { auto: true, fps: 30, tracks: { 'img_glow.alpha': [[0, 0.5], [40, 1, 'sineInOut'], [80, 0.5, 'sineInOut']] } } as const;

const stages = [0, 1, 2, 3, 4];

export default (
  <Screen
    title="企 业 之 树"
    background="ui/tongyong/bg_green.jpg"
    animations={{ sj: grow, bz: burst, js: pour, cz: pick, ani_glow: breathe }}
  >
    <Image name="img_glow" skin="ui/tongyong/glow.png" x={60} y={230} width={600} height={600} />
    <Image skin="ui/qiyezhisen/tu_tudi.png" x={110} y={770} width={500} height={130} />
    <Image name="img_state" skin="ui/qiyezhisen/tu_shu5.png" x={120} y={300} width={480} height={540} {...middle} />
    <Image name="img_burst" skin="ui/tongyong/rays.png" x={80} y={290} width={560} height={560} alpha={0} {...middle} />
    <View name="view_reward" x={580} y={330} width={110} height={120}>
      <Image name="img_chest" skin="ui/baoxiang/tu_bx5.png" x={5} y={0} width={100} height={100} />
      <Label name="lab_reward" look="white" fontSize={24} text="奖励" align="center" x={0} y={88} width={110} height={32} />
    </View>
    <Box name="box_reward" x={360} y={462} width={321} height={92}>
      <Image name="image_reward_bg" skin="ui/tongyong/glass.png" x={0} y={0} width={321} height={92} />
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`item_reward_${i}`} size={64} x={20 + 72 * i} y={14} />
      ))}
    </Box>
    <Box name="box_pick" x={260} y={560} width={200} height={200} {...middle}>
      <Button name="btn_pick" skin="ui/qiyezhisen/tu_caiz1.png" x={20} y={0} width={160} height={160} />
      <Label look="white" text="采摘" align="center" x={0} y={160} width={200} height={40} />
    </Box>
    <Box name="box_click" x={120} y={300} width={480} height={540} visible={false} />
    <Box name="box_water" x={400} y={300} width={240} height={260} visible={false}>
      <Image name="img_can" skin="ui/qiyezhisen/tu_shuihu.png" x={60} y={0} width={160} height={160} {...middle} />
      <Image name="img_drops" skin="ui/qiyezhisen/tu_shuidi1.png" x={0} y={140} width={90} height={90} />
    </Box>
    <Box name="box_bottom" x={0} y={880} width={720} height={400}>
      <Image skin="ui/tongyong/card.png" x={20} y={0} width={680} height={372} mouseEnabled />
      <Label name="txt_plant_state" look="heading" align="center" x={40} y={18} width={640} height={50} sample="茁壮的小树" />
      <Box x={103} y={82} width={514} height={110}>
        <ProgressBar name="pro_bar" tone="green" value={0.64} x={0} y={0} width={514} />
        <Label name="txt_per" look="white" fontSize={24} align="center" x={0} y={0} width={514} height={36} sample="64%" />
        {stages.map((i) => (
          <Image name={`img_stage_${i}`} skin="ui/qiyezhisen/tu_yezi.png" x={102 * (i + 1)} y={30} width={44} height={44} anchorX={0.5} />
        ))}
        {stages.map((i) => (
          <Label name={`lab_stage_${i}`} look="soft" align="center" x={102 * (i + 1) - 37} y={74} width={74} height={34} sample={`${20 * (i + 1)}%`} />
        ))}
      </Box>
      <Label name="txt_water_times" look="soft" align="center" x={40} y={200} width={640} height={40} sample="今日可养护1/3次" />
      <Label name="lab_pick_count" look="soft" text="采摘次数" x={40} y={200} width={200} height={40} visible={false} />
      <Button name="btn_invite" label="邀请浇水" skin="secondary" x={112} y={250} />
      <Image name="image_unripe" skin="ui/qiyezhisen/tu_wcs.png" x={112} y={250} width={220} height={88} />
      <Button name="btn_water" label="养 护" skin="green" x={388} y={250} />
    </Box>
  </Screen>
);
