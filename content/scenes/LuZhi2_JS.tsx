/*
 * Sums up a finished recording: sales at the top, then line-up, experience and rewards, and a foot
 * with ways to improve and the button to go on. The grade is drawn twice at one place: image_type1
 * falls in from 3.2 times its size, image_type appears as it lands at frame 5, and the first then
 * swells and fades away. From that frame box_1 and the cover shake in opposite directions. The
 * animation finds all of these by name. txt_close lies exactly over btn_next but ignores the
 * mouse, so it does not take its clicks.
 */
import {
  type Animation,
  ArtistSlot,
  BigNumber,
  Box,
  Button,
  Foot,
  Image,
  ItemCell,
  Label,
  Page,
  ProgressBar,
  RichText,
  View,
} from '../kit';

/** The grade comes down like a stamp. */
const stamp: Animation = {
  fps: 24,
  tracks: {
    'image_type1.scale': { 0: 3.2, 5: [1, 'sineIn'], 8: 1.12, 11: 1, 18: 1, 34: [1.7, 'sineOut'] },
    'image_type1.alpha': { 0: 0, 4: 1, 18: 1, 34: 0 },
    'image_type.scale': { 0: 0, 4: 0, 5: 1, 8: 1.12, 11: 1 },
    'box_1.dy': { 0: 0, 4: 0, 5: 14, 6: -9, 7: 6, 8: -3, 9: 0 },
    'image_cp.dy': { 0: 0, 4: 0, 5: -14, 6: 9, 7: -6, 8: 3, 9: 0 },
    'image_burst.alpha': { 0: 0, 4: 0, 6: 1, 41: 0.55 },
    'image_burst.angle': { 0: 0, 41: 40 },
  },
};

/**
 * Both grade images spread this object, so the falling copy lands exactly on the one that stays.
 * The centre is (578, 338), the same as that of image_burst; move one and the other must follow.
 */
const grade = { skin: 'ui/tongyong/item_pingduan5.png', at: [486, 292, 184, 92], middle: true } as const;

/**
 * The stamp moves image_cp alone, not box_cp, so the cover jolts while the disc and the frame
 * behind it stand still.
 */
const sale = [
  <Box name="box_cp" at={[-190, 60, 620, 400]} mouseThrough>
    <Image skin="ui/luzhi/disc.png" at={[256, 26, 340, 340]} />
    <Image skin="ui/tongyong/head.png" at={[204, 14, 352, 352]} />
    <Image name="image_cp" skin="ui/icon/cp_1.jpg" at={[222, 30, 316, 316]} />
  </Box>,
  <Box name="box_1" at={[0, 60, 720, 400]} mouseThrough>
    <Image skin="ui/luzhi/panel_gold.png" at={[400, 6, 312, 210]} />
    <RichText
      name="label_CPName"
      look="white"
      fontSize={30}
      align="center"
      at={[410, 16, 292, 48]}
      sample="霓虹心跳"
    />
    <Label look="white" color="#ffd9a0" fontSize={24} text="总销量" align="center" at={[410, 62, 292, 36]} />
    <BigNumber name="clip_XL" value="1284.5万" at={[404, 100, 304, 84]} />
    <Image name="image_new" skin="ui/tongyong/tishi_4.png" at={[628, -40, 84, 50]} />
  </Box>,
];

/** Experience of the company, or of the genre that was sung. */
const Level = ({
  names,
  y,
  icon,
}: {
  /**
   * Order matters: box, level label, progress bar, count label, and last the gain label, which may
   * be left out. The type is a plain string list, so the compiler does not notice two names that
   * are swapped.
   */
  names: readonly string[];
  /**
   * Measured within box_3. The rows are 66 high, and the second at 72 leaves a gap of 6.
   */
  y: number;
  /**
   * Name first, then picture. An empty name leaves the image unnamed and also switches it from the
   * wide 76 by 40 shape to a 56 by 56 square.
   */
  icon: readonly [string, string];
}) => {
  // With only four names, gain is undefined and the label for it is not drawn.
  const [box, level, progress, count, gain] = names;
  return (
    <Box name={box} at={[0, y, 460, 66]}>
      <Image name={icon[0] || undefined} skin={icon[1]} at={icon[0] ? [0, 10, 76, 40] : [10, 4, 56, 56]} />
      <Label name={level} look="white" fontSize={24} at={[82, 10, 70, 42]} sample="Lv.3" />
      <ProgressBar name={progress} value={0.5} at={[152, 12, 308, 36]} />
      <Label
        name={count}
        look="white"
        fontSize={22}
        align="center"
        at={[152, 10, 308, 38]}
        sample="640/1000"
      />
      {gain && (
        <Label name={gain} look="white" color="#ffe27a" fontSize={28} at={[470, 8, 110, 44]} sample="+120" />
      )}
    </Box>
  );
};

/**
 * The boxes are siblings of the panel image_InfoBG, placed in page coordinates, so moving or
 * hiding the panel does not take them along. In box_3, box_TJ starts hidden on the same rectangle
 * as box_JF, so one is to be shown in place of the other. The slots just fit: five at a step of 98
 * end at 480 of 490, and six rewards at a step of 106 end at 624 of 626.
 */
const gains = [
  <Box name="image_InfoBG" at={[10, 470, 700, 480]}>
    <Image skin="ui/luzhi/panel.png" at={[0, 0, 700, 480]} />
  </Box>,
  <Box name="box_2" at={[319, 486, 280, 120]} mouseThrough>
    <Label look="white" fontSize={28} text="录制阵容" at={[-280, 24, 150, 50]} />
    <Box name="box_Star" at={[-130, 0, 490, 116]} mouseThrough>
      <Image skin="ui/tongyong/card.png" left={-10} right={-10} top={-6} height={126} />
      {[0, 1, 2, 3, 4].map((i) => (
        <ArtistSlot name={`view_star_${i}`} size={88} at={[98 * i, 0]} />
      ))}
    </Box>
  </Box>,
  <Box name="box_3" at={[130, 626, 460, 146]} mouseThrough>
    <Level
      names={['box_JF', 'label_lv', 'progress_Score', 'label_ScoreJD', 'label_Score']}
      icon={['', 'ui/icon/item_5.png']}
      y={0}
    />
    <Box name="box_TJ" at={[0, 0, 460, 66]} visible={false}>
      <Label
        look="white"
        color="#ffd9a0"
        fontSize={24}
        text="提升艺人和部门，下次销量更高！"
        align="center"
        at={[0, 8, 460, 46]}
      />
    </Box>
    <Level
      names={['box_style1', 'label_styleLv1', 'progress_style1', 'label_styleExp1']}
      icon={['image_style1', 'ui/tongyong/tu_bqqb4.png']}
      y={72}
    />
  </Box>,
  <Box name="box_4" at={[153, 786, 414, 150]} mouseThrough>
    <Label look="white" fontSize={26} text="获得奖励" align="center" at={[0, 0, 414, 40]} />
    <Box name="box_Award" at={[-106, 44, 626, 100]} mouseThrough>
      {[0, 1, 2, 3, 4, 5].map((i) => (
        <ItemCell name={`view_reward_${i}`} size={94} at={[106 * i, 0]} />
      ))}
    </Box>
  </Box>,
];

/**
 * The position in this list gives the button its name, btn_1 to btn_4, so reordering changes what
 * each name stands for. The first entry completes the picture's file name. The fourth button ends
 * at 410; a fifth would start at 426 and run into btn_next at 440.
 */
const ways = [
  ['glowing-star', '艺人'],
  ['teacher', '导师'],
  ['studio-microphone', '录音棚'],
  ['office-worker', '员工'],
];

/** What the record has brought. */
export default (
  <Page background="ui/luzhi/bg_gold.jpg" animations={{ ani1: stamp }}>
    {sale}
    {gains}
    <Image
      name="image_burst"
      skin="ui/luzhi_xzcd/tu_jq4_3.png"
      at={[448, 220, 260, 236]}
      middle
      alpha={0.6}
    />
    <Image name="image_type" {...grade} />
    <Image name="image_type1" {...grade} alpha={0} />
    <View name="view_rbzb" view="kit.WeeklyTargetUI" at={[40, 964]} />
    <Foot height={184}>
      {ways.map(([picture, label], i) => (
        <Button
          name={`btn_${i + 1}`}
          skin={`ui/icon/wp_${picture}.png`}
          label={label}
          labelSize={24}
          labelPadding="76,0,0,0"
          at={[26 + 100 * i, 34, 84, 84]}
        />
      ))}
      <Button name="btn_next" label="下一步" labelSize={36} at={[440, 36, 252, 104]} middle />
    </Foot>
    <Label name="txt_close" text="" at={[440, 1132, 252, 104]} mouseEnabled={false} />
  </Page>
);
