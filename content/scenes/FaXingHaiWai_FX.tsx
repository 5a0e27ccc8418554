/*
 * Plays the arrival of a record in a market as three scenes in one frame, under a row of three
 * step marks and the sales number. The first scene starts shown and the other two hidden, so
 * moving on means swapping the scene box and lighting the next mark. The bar runs from 116 to 604,
 * the middles of the first and last marks, so 0.5 ends exactly at the second.
 */
import { BigNumber, Box, Button, Icon, Image, Label, Page, ProgressBar, RichText, View } from '../kit';

/**
 * The same picture path is written out in FaXingHaiWai.tsx, so a new panel has to be set in both
 * places.
 */
const cabin = 'ui/faxinghaiwai/cabin.png';
/**
 * Used here for the market's name over its picture.
 */
const gold = '#ffe27a';

/**
 * The mark loses its gray at frame 4, just as it is largest, then shrinks back by frame 10. Frame
 * 0 sets gray again, even on the first mark, which starts in colour. The three step views share
 * the inner name image_step, so one animation serves them all.
 */
const pop = {
  fps: 24,
  tracks: {
    'image_step.scale': { 0: 1, 4: [1.35, 'sineOut'], 10: [1, 'backOut'] },
    'image_step.gray': { 0: true, 4: false },
  },
} as const;

/** A part of the show: what it is, and whether it has begun. */
const step = (i: 1 | 2 | 3, name: string) => (
  <View name={`view_btn${i}`} at={[66 + 244 * (i - 1), 128, 100, 130]} animations={{ ani1: pop }}>
    <Box name="image_step" at={[8, 0, 84, 84]} middle gray={i > 1}>
      <Image skin={`ui/faxinghaiwai/tu_bz${i}.png`} at={[0, 0, 84, 84]} />
    </Box>
    <Label look="white" fontSize={25} text={name} align="center" at={[-20, 88, 140, 40]} />
  </View>
);

/**
 * Dark strip and caption for the foot of a scene. Positions count from the scene box, and the call
 * comes last there, so the text lies over pictures that reach below 316, such as the airplane,
 * which ends at 80 + 250 = 330.
 */
const words = (text: string) => [
  <Image skin="ui/tongyong/night.png" at={[120, 316, 420, 62]} />,
  <Label look="white" fontSize={28} text={text} align="center" at={[130, 320, 400, 52]} />,
];

/** A record conquers a market: it lands, is talked of, and the money comes in. */
export default (
  <Page background="ui/faxinghaiwai/bg_world.jpg">
    <ProgressBar name="progress_step" at={[116, 154, 488, 30]} sample={0.5} />
    {step(1, '抵达海外')}
    {step(2, '宣传造势')}
    {step(3, '火热开售')}
    <Box at={[24, 276, 672, 196]}>
      <Image skin={cabin} at={[0, 0, 672, 196]} />
      <Image skin="ui/luzhi/disc.png" at={[94, 22, 150, 150]} />
      <Box name="box_cp" at={[22, 20, 340, 340]} scale={0.45}>
        <Image name="image_cpIcon" skin="ui/icon/cp_24.jpg" at={[0, 0, 340, 340]} />
      </Box>
      <RichText name="label_cpName" look="white" fontSize={28} at={[262, 14, 390, 46]} sample="霓虹心跳" />
      <Label look="white" color="#cfe0ff" fontSize={24} text="海外销量" at={[262, 62, 130, 38]} />
      <BigNumber name="clip_sale" font="score" value="" at={[252, 104, 410, 76]} sample="12.8万" />
    </Box>
    <Box at={[30, 500, 660, 520]}>
      <Image skin="ui/faxinghaiwai/postcard.png" at={[-10, -10, 680, 440]} />
      <Image name="image_marketIcon" skin="ui/faxinghaiwai/tu_sc1.png" at={[8, 8, 644, 380]} />
      <Label
        night={[20, 20, 250, 58]}
        name="label_marketName"
        color={gold}
        fontSize={30}
        align="center"
        at={[28, 22, 234, 50]}
        sample="北美市场"
      />
      <Image skin="ui/tongyong/night.png" at={[390, 20, 250, 58]} />
      <View name="view_fire" view="kit.HeatUI" at={[404, 31]} />
      <Box name="box_1" at={[0, 0, 660, 400]}>
        <Icon picture="airplane-arrival" at={[200, 80]} size={250} />
        {words('唱片空运抵达，海报贴满街头')}
      </Box>
      <Box name="box_2" at={[0, 0, 660, 400]} visible={false}>
        <Image name="image_worker" skin="ui/icon/yg_15.png" at={[200, 74, 236, 236]} />
        <Icon picture="megaphone" at={[420, 130]} size={130} />
        {words('海外专员走进电台，主打歌循环播放')}
      </Box>
      <Box name="box_3" at={[0, 0, 660, 400]} visible={false}>
        <Icon picture="convenience-store" at={[196, 76]} size={240} />
        <Icon picture="party-popper" at={[64, 190]} size={120} />
        <Icon picture="fire" at={[470, 180]} size={120} />
        {words('唱片店门口大排长龙，一张难求')}
      </Box>
    </Box>
    <Image skin="ui/luzhi/crowd.png" at={[0, 920, 720, 560]} />
    <Box name="box_coin" at={[0, 0, 720, 1280]} mouseEnabled={false} />
    <Box name="box_bottom" at={[0, 1130, 720, 150]} mouseThrough>
      <ProgressBar name="progress_jd" tone="pink" at={[40, 56, 440, 40]} sample={0.6} />
      <Button name="btn_skip" label="跳 过" skin="small_blue" width={170} at={[510, 40]} />
    </Box>
  </Page>
);
