/*
 * Builds the shooting game as one page of stacked layers that are shown and hidden instead of
 * being separate scenes. The play layer holds the ropes and prizes, then the start panel and the
 * controls of a running game, of which the start panel is visible first. The ranking comes after
 * it and covers it with a background of its own, while the bottom strip and the title stay above
 * both. The page's animations find their targets by name, so renaming a cannon or target part
 * means changing its track too.
 */
import {
  type Animation,
  Box,
  Button,
  CloseButton,
  Digits,
  Icon,
  Image,
  ItemCell,
  Label,
  List,
  MoneyBar,
  Page,
  Ribbon,
  Tabs,
  View,
} from '../kit';
import { QuickChallenge } from '../kit/park';

/**
 * Has no slash at the end, so each use adds one. Numbered pictures such as tu_daoju1 are completed
 * from a parameter.
 */
const folder = 'ui/youxizhongxin';
/**
 * Dark backing for light text. It comes first in its box, so that the labels and icons after it
 * lie on top.
 */
const night = 'ui/tongyong/night.png';

/**
 * Keys are frame numbers, and a pair holds a value and the easing towards it. The barrel shrinks
 * to 0.8 by frame 3 round its anchor at three quarters of its height: 180 of its 240 lie above
 * that point, so the muzzle drops by 36. Both tracks end on their first values, so the next shot
 * starts without a jump.
 */
const recoil: Animation = {
  tracks: {
    'image_Gun.scaleY': { 0: 1, 1: 1.06, 3: [0.8, 'sineOut'], 9: [1, 'backOut'] },
    'image_GunBase.dy': { 0: 0, 3: [9, 'sineOut'], 8: [0, 'sineOut'] },
  },
};
/** The target turns over; a new one is written in the middle of that. */
const refresh: Animation = {
  tracks: { 'box_Target.scaleY': { 0: 1, 9: [0, 'sineIn'], 11: 0, 19: [1, 'backOut'] } },
};
/**
 * Overshoots to 1.2 and settles at 1, while the glow ends at 0.6, the very value where the shining
 * animation begins, so one can follow the other without a flicker. No track touches visibility,
 * and box_MBSucc starts hidden, so it has to be shown for this to be seen.
 */
const reached: Animation = {
  tracks: {
    'box_MBSucc.scale': { 0: 0, 7: [1.2, 'sineOut'], 12: 1 },
    'image_SuccGlow.alpha': { 0: 0, 7: 1, 12: 0.6 },
  },
};
/**
 * Starts and ends at 0.6, which lets it repeat without a seam. It drives the same alpha as the
 * animation before it, so the two should run in turn and not together.
 */
const shining: Animation = {
  tracks: { 'image_SuccGlow.alpha': { 0: 0.6, 10: [1, 'sineInOut'], 20: [0.6, 'sineInOut'] } },
};
/**
 * At 30 frames a second the whole tap takes 42 / 30 = 1.4 seconds. The finger lifts by 22, comes
 * down at frame 24, and the ring spreads from that moment. The alpha key at 23 holds the ring
 * unseen until then; without it the ring would fade in slowly from frame 0. These tracks belong to
 * the image_Hand view, not to the page.
 */
const tapping: Animation = {
  fps: 30,
  tracks: {
    'image_Finger.dy': { 0: 0, 12: [-22, 'sineInOut'], 24: [0, 'sineIn'], 30: 0 },
    'image_Ring.scale': { 0: 0.2, 24: 0.2, 42: [1.2, 'sineOut'] },
    'image_Ring.alpha': { 0: 0, 23: 0, 24: 1, 42: 0 },
  },
};

/**
 * Each rope runs from -86 to 744, past both edges of the 720 wide page, so its ends stay out of
 * sight even when tilted. The angles have opposite signs, which makes the two slope against each
 * other. They stand before box_Objects in the scene, so whatever is put there passes in front of
 * them.
 */
const ropes = [
  <Image name="image_Line1" skin={`${folder}/tu_shengzi.png`} at={[-86, 324, 830, 22]} angle={-4.94} />,
  <Image name="image_Line2" skin={`${folder}/tu_shengzi.png`} at={[-86, 511, 830, 22]} angle={4.08} />,
];

/** What stands around the cannon: its place and the turning barrel. */
const cannon = (
  <Box name="box_Gun" width={376} height={330} x={172} bottom={20} mouseThrough>
    <Image
      name="image_Gun"
      skin={`${folder}/tu_pao3.png`}
      at={[113, -18, 150, 240]}
      anchorX={0.5}
      anchorY={0.75}
    />
    <Image name="image_GunBase" skin={`${folder}/tu_pao4.png`} at={[58, 122, 260, 190]} />
  </Box>
);

/**
 * The number sets the place, the names and the picture. Boxes are 144 high and 152 apart, so the
 * second ends at 296 in a holder of 300; a third would not fit.
 */
const prop = (i: 1 | 2, name: string) => (
  <Box name={`box_Prop${i}`} at={[0, 152 * (i - 1), 116, 144]}>
    <Image skin={`${folder}/tu_quan.png`} at={[4, 0, 108, 108]} />
    <Image name={`image_Icon${i}`} skin={`${folder}/tu_daoju${i}.png`} at={[23, 16, 70, 70]} />
    <Label look="white" fontSize={24} text={name} align="center" at={[4, 74, 108, 32]} />
    <Image skin={night} at={[2, 106, 112, 38]} />
    <Image name={`image_Money${i}`} skin="ui/icon/item_1.png" at={[4, 106, 38, 38]} />
    <Label
      name={`label_Count${i}`}
      look="white"
      fontSize={24}
      align="center"
      at={[42, 106, 68, 38]}
      sample="10"
    />
  </Box>
);

/**
 * The score and the success text share the same 262 by 62 strip, so one has to be hidden when the
 * other shows. The target box below is marked middle because its scaleY is animated and it should
 * fold round its centre. Its award cells count from 1 and start at 13, 95 and 177, and
 * image_AwardSucc, hidden at first, lies across the label and cells together.
 */
const score = (
  <Box name="box_MB" at={[10, 78, 262, 200]} mouseThrough>
    <Image skin={night} at={[0, 0, 262, 200]} />
    <Box name="box_Score" at={[0, 0, 262, 62]}>
      <Box name="box_MBScore" at={[0, 0, 262, 62]}>
        <Digits name="label_MBScore" at={[70, 10]} value="120" />
        <Image name="image_fen" skin={`${folder}/tu_fen.png`} at={[160, 10, 44, 44]} />
      </Box>
      <Box name="box_MBSucc" at={[0, 0, 262, 62]} middle visible={false}>
        <Image name="image_SuccGlow" skin="ui/tongyong/glow.png" at={[-10, -40, 282, 140]} blendMode="add" />
        <Label look="title" fontSize={36} text="目标达成！" align="center" at={[6, 4, 250, 54]} />
      </Box>
    </Box>
    <Box name="box_Target" at={[0, 62, 262, 134]} middle>
      <Label
        name="label_MB"
        look="white"
        color="#ffe27a"
        align="center"
        at={[6, 0, 250, 38]}
        sample="目标: 300分"
      />
      <Box name="box_MBAward" at={[0, 42, 262, 84]}>
        {[1, 2, 3].map((i) => (
          <ItemCell name={`image_MBGrid${i}`} size={76} at={[13 + 82 * (i - 1), 4]} />
        ))}
      </Box>
      <Image name="image_AwardSucc" skin={`${folder}/tu_quanbu.png`} at={[16, 6, 230, 118]} visible={false} />
    </Box>
  </Box>
);

/**
 * Digits stand 26 apart, and the last two move 20 further to leave room for the colon: 58, 84,
 * then 58 + 52 + 20 = 130, and 156. Names count from 1 while i counts from 0, so clip_Time3 is the
 * first digit after the colon. The values shown here read 01:00.
 */
const time = (
  <Box name="box_Time" at={[292, 82, 214, 64]}>
    <Image skin={night} at={[0, 2, 214, 60]} />
    <Icon picture="stopwatch" size={62} at={[-12, 0]} />
    {[0, 1, 2, 3].map((i) => (
      <Digits
        name={`clip_Time${i + 1}`}
        at={[58 + 26 * i + (i > 1 ? 20 : 0), 10]}
        value={`${[0, 1, 0, 0][i]}`}
      />
    ))}
    <Label look="white" fontSize={36} text=":" align="center" at={[107, 4, 24, 50]} />
  </Box>
);

/**
 * Layers that only hold other things let touches through, so that shots can still reach box_Scene
 * underneath; tips, clock and hand take no touches at all. The rate badge overlaps btn_ChangeRate
 * and is switched off for the mouse too, or it would swallow presses on that corner. The cannon
 * comes before box_Hud, whose table then hides its foot. Props and pack sit at 124 from the
 * bottom, 12 above the 112 high table.
 */
const playHud = (
  <Box name="box_PlayHud" at={[0, 0, 720, 1280]} mouseThrough visible={false}>
    {cannon}
    <Box name="box_Hud" width={720} height={112} x={0} bottom={0}>
      <Image skin={`${folder}/tu_tai.png`} at={[0, 0, 720, 112]} />
      <Image skin={night} at={[26, 26, 190, 60]} />
      <Image skin={`${folder}/zidan_1.png`} at={[31, -12, 64, 130]} />
      <Label
        name="label_Bullet"
        look="white"
        fontSize={38}
        align="center"
        at={[88, 26, 124, 60]}
        sample="40"
      />
      <Button name="btn_ChangeRate" skin="secondary" label="换 炮" at={[500, 12, 200, 88]} />
      <Image skin={`${folder}/tu_beishu.png`} at={[630, -12, 84, 56]} mouseEnabled={false} />
      <Label
        name="label_Rate"
        look="white"
        fontSize={30}
        align="center"
        at={[630, -12, 84, 50]}
        mouseEnabled={false}
        sample="3"
      />
    </Box>
    <Box name="box_Prop" width={116} height={300} x={12} bottom={124} mouseThrough>
      {prop(1, '冰冻')}
      {prop(2, '散弹')}
    </Box>
    <Box name="box_Pack" width={104} height={372} x={604} bottom={124} mouseThrough>
      <Image skin={night} at={[4, 0, 96, 330]} />
      <List name="list_Pack" columns={1} gap={4} at={[12, 10, 80, 258]} hideScrollBar />
      <Image name="image_Bag" skin="ui/icon/wp_backpack.png" at={[2, 268, 100, 100]} middle />
    </Box>
    {score}
    {time}
    <Box name="box_Buff" at={[292, 152, 300, 64]} mouseEnabled={false} />
    <Button name="btn_CloseGame" skin="close" at={[632, 74]} />
    <Box name="box_MBTips" at={[130, 782, 460, 60]} middle mouseEnabled={false} visible={false}>
      <Image skin={night} at={[0, 0, 460, 60]} />
      <Label
        name="label_MBTips"
        look="white"
        color="#ffe27a"
        align="center"
        at={[10, 4, 440, 52]}
        sample="积分达300可获奖励"
      />
    </Box>
    <Box
      name="box_GunTips"
      width={330}
      height={56}
      x={195}
      bottom={360}
      middle
      mouseEnabled={false}
      visible={false}
    >
      <Image skin={night} at={[0, 0, 330, 56]} />
      <Label
        name="label_GunTips"
        look="white"
        fontSize={24}
        align="center"
        at={[10, 2, 310, 52]}
        sample="每次开火消耗3发炮弹"
      />
    </Box>
    <Box name="box_Clock" at={[210, 500, 300, 240]} middle mouseEnabled={false} visible={false}>
      <Image skin="ui/tongyong/glow.png" at={[0, -30, 300, 300]} alpha={0.7} blendMode="add" />
      <Digits name="clip_Clock" font="big" scale={2.4} align="center" at={[50, 20, 84, 83]} value="5" />
    </Box>
    <View
      name="image_Hand"
      at={[300, 600, 140, 180]}
      animations={{ ani1: tapping }}
      mouseEnabled={false}
      visible={false}
    >
      <Image name="image_Ring" skin={`${folder}/tu_mubiao.png`} at={[10, -50, 120, 120]} middle alpha={0} />
      <Image name="image_Finger" skin="ui/icon/wp_backhand-index-pointing-up.png" at={[14, 26, 130, 130]} />
    </View>
  </Box>
);

/**
 * Takes turns with the play controls: this box is visible at first and they are not. The parts are
 * measured from the bottom, and the button box reaches 186 + 142 = 328, just under the prizes at
 * 336. Five cells of 92, 113 apart, fill the row exactly, 452 + 92 = 544.
 */
const start = (
  <Box name="box_Start" at={[0, 0, 720, 1280]} mouseThrough>
    <Box name="box_AwardYL" width={620} height={170} x={50} bottom={336}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 170]} />
      <Label look="heading" fontSize={30} text="打中就能带走" align="center" at={[20, 8, 580, 46]} />
      <Box name="box_reward" at={[38, 60, 544, 92]}>
        {[0, 1, 2, 3, 4].map((i) => (
          <ItemCell name={`grid${i}`} size={92} at={[113 * i, 0]} />
        ))}
      </Box>
    </Box>
    <Box name="box_Btn" width={340} height={142} x={190} bottom={186}>
      <Button name="btn_Open" label="开始" at={[10, 0, 320, 100]} labelSize={40} />
      <Label name="label_HFTips" look="white" align="center" at={[10, 100, 320, 40]} sample="剩余次数：3次" />
    </Box>
    <QuickChallenge bottom={108} />
  </Box>
);

/**
 * The background reaches 160 beyond the page at top and bottom, like the one of the game, so the
 * game is covered on taller screens as well. The claim button, the settlement note and the img_ylq
 * picture share one spot in the lower card, and the button alone starts visible; showing another
 * of them means hiding it. The note about an empty ranking likewise lies over the list and starts
 * hidden.
 */
const ranking = (
  <Box name="box_Rank" at={[0, 0, 720, 1280]} mouseThrough visible={false}>
    <Image skin={`${folder}/tu_di3.jpg`} at={[0, -160, 720, 1600]} />
    <Box at={[20, 186, 680, 660]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 680, 660]} />
      <List
        name="list_rank"
        columns={1}
        gap={4}
        at={[20, 18, 640, 624]}
        cell="component.YouXiZhongXinT_JFPHUI"
        hideScrollBar
        sample={8}
      />
      <Box name="box_tips" at={[140, 130, 400, 400]} middle visible={false}>
        <Image name="img_star" skin="" at={[100, 60, 1, 1]} />
        <Label look="heading" text="还没有人上榜" align="center" at={[0, 300, 400, 60]} />
      </Box>
    </Box>
    <Box name="box_myInfo" at={[20, 860, 680, 280]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 680, 280]} />
      <Label look="dark" text="我的排名" at={[30, 20, 130, 46]} />
      <Label name="lb_myRankNum" look="price" at={[164, 20, 140, 46]} sample="12" />
      <Box name="box_my_score" at={[330, 20, 320, 46]}>
        <Label name="lb_maxScore" align="right" at={[0, 0, 320, 46]} sample="最高分：860" />
      </Box>
      <Image skin="ui/tongyong/inset.png" at={[20, 78, 640, 180]} />
      <Label name="lb_title_award" at={[40, 88, 360, 44]} sample="当前奖励预览：" />
      <ItemCell name="img_award_0" size={96} at={[44, 142]} />
      <ItemCell name="img_award_1" size={96} at={[156, 142]} />
      <Label
        name="lb_title_lq"
        look="soft"
        align="center"
        text="每日零点结算"
        at={[400, 160, 240, 60]}
        visible={false}
      />
      <Button name="btn_receive" label="领 取" width={220} at={[410, 144]} />
      <Image name="img_ylq" skin="ui/paihangbang/tu_ylq.png" at={[430, 128]} visible={false} />
    </Box>
  </Box>
);

/** A shooting gallery on a fair: prizes ride on ropes, and a cannon stands below. */
export default (
  <Page animations={{ pao: recoil, shuaxin: refresh, mubiao: reached, mubiao_dj: shining }}>
    <Box name="box_Play" at={[0, 0, 720, 1280]} mouseThrough>
      <Image name="image_BG1" skin={`${folder}/tu_di3.jpg`} at={[0, -160, 720, 1600]} />
      <Image name="image_BG2" skin={`${folder}/tu_di4.jpg`} at={[720, -160, 720, 1600]} />
      <Box name="box_Scene" at={[0, 0, 720, 1280]} mouseEnabled>
        {ropes}
        <Box name="box_Objects" at={[0, 0, 720, 1280]} mouseEnabled={false} />
      </Box>
      <Image
        name="image_Freeze"
        skin={`${folder}/tu_shuang.png`}
        at={[0, -160, 720, 1600]}
        mouseEnabled={false}
        visible={false}
      />
      {start}
      {playHud}
      <Box name="box_Effects" at={[0, 0, 720, 1280]} mouseEnabled={false} />
    </Box>
    {ranking}
    <Box name="box_bottom" at={[0, 1190, 720, 90]} mouseThrough>
      <Image skin={`${folder}/tu_tai.png`} at={[0, 0, 720, 112]} />
      <Tabs name="tab_Type" labels={['游戏', '排行']} at={[200, 8, 320, 72]} visible={false} />
      <Label look="white" text="瞄准奖品，开炮！" align="center" at={[160, 12, 400, 60]} name="label_Hint" />
    </Box>
    <Box name="box_top" at={[0, 0, 720, 176]} mouseThrough>
      <MoneyBar at={[16, 12]} />
      <Box name="box_Title" at={[0, 72, 720, 96]} mouseThrough>
        <Button name="btn_tip" skin="help" at={[14, 2]} />
        <Ribbon title="欢乐射击" at={[170, 0]} width={380} />
        <CloseButton name="btn_Close" at={[632, 2]} />
      </Box>
    </Box>
  </Page>
);
