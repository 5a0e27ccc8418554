/*
 * Lays out the choice of up to five singers, with their total ability and a bar whose marks show
 * the thresholds. The functions singer and mark are both mapped over 0 to 4, and the index sets
 * names, places and samples. A row holds an empty state and a filled one in the same space: the
 * conditions i > 2 and i < 3 are exact opposites, so rows 0 to 2 show a singer and rows 3 and 4
 * the invitation to choose one.
 */
import { type Animation, Box, Button, Image, Label, ProgressBar, Screen, View } from '../kit';

/**
 * Sets the number of mixes apart from the total ability that stands beside it.
 */
const gold = '#ffe27a';
/**
 * Shared by the progress bar and by mark, so that the marks stay on the bar when it is moved or
 * widened.
 */
const BAR = { x: 48, width: 564 };

/**
 * A singer drops into the row within 6 frames, a quarter of a second. Each row carries this
 * animation itself, since box_detail is a name that occurs in all five of them.
 */
const land: Animation = {
  fps: 24,
  tracks: { 'box_detail.scale': { 0: 1.08, 6: [1, 'backOut'] }, 'box_detail.alpha': { 0: 0.3, 6: 1 } },
};

/** A place for somebody who sings the new record. */
const singer = (i: number) => (
  <View name={`view_star_${i}`} at={[20, 130 + 112 * i, 620, 104]} middle animations={{ ani1: land }}>
    <Image skin="ui/hechengqi/glass.png" at={[0, 0, 620, 106]} />
    <Image name="image_limit" skin="ui/tongyong/night.png" at={[434, 26, 170, 52]} />
    <Image name="image_limit_type" skin="ui/tongyong/tu_bq5.png" at={[477, 30, 84, 42]} />
    <Box name="image_add" at={[16, 8, 400, 88]} visible={i > 2}>
      <Image skin="ui/tongyong/plus.png" at={[12, 12, 64, 64]} />
      <Label look="white" fontSize={28} text="选择艺人" at={[104, 18, 200, 50]} />
    </Box>
    <Box name="box_detail" at={[0, 0, 620, 104]} middle visible={i < 3} mouseThrough>
      <Image name="image_rail" skin="ui/hechengqi/tu_sb5.png" at={[14, 6, 92, 92]} />
      <View name="view_head" at={[20, 10, 80, 80]}>
        <Image name="img_head" skin={`ui/icon/star_${[20, 15, 9, 4, 23][i]}.png`} at={[0, 0, 80, 80]} />
      </View>
      <Label name="txt_name" look="white" fontSize={28} at={[120, 8, 200, 44]} sample="程曜" />
      <Label name="txt_ability" look="white" at={[120, 52, 300, 40]} sample="能力：1.28万" />
      <Image name="image_tutor" skin="ui/hechengqi/tu_ds5.png" at={[330, 12, 72, 36]} />
    </Box>
  </View>
);

/** The abilities that bring another turn of the wheel. */
const mark = (i: number) => {
  // Four equal steps of 141 put the marks at 48, 189, 330, 471 and 612, so the first and last
  // stand on the ends of the bar. They are spaced evenly, whatever abilities are written below
  // them.
  const x = BAR.x + (BAR.width * i) / 4;
  // Gives two siblings centred on x: 22 is half the point's width and 62 half the label's. The
  // first two points use another picture, which fits the sample bar: at 0.3 it reaches about 217,
  // past the second mark.
  return [
    <Image
      name={`image_point_${i}`}
      skin={`ui/hechengqi/tu_di9_${i < 2 ? 2 : 1}.png`}
      at={[x - 22, 738, 44, 44]}
    />,
    <Label
      name={`txt_ability_${i}`}
      color="#ffffff"
      fontSize={24}
      align="center"
      at={[x - 62, 786, 124, 36]}
      sample={['2.3万', '3.6万', '4.5万', '5.9万', '7.2万'][i]}
    />,
  ];
};

/** Who sings the new record. The better they are, the more often it can be mixed. */
export default (
  <Screen title="录 制 阵 容" background="ui/hechengqi/bg_mixer.jpg">
    <Box name="box_act" at={[30, 142, 660, 850]} mouseThrough>
      <Box name="box_total" at={[20, 48, 620, 66]}>
        <Label
          night={[0, 0, 620, 66]}
          name="txt_total"
          fontSize={30}
          at={[30, 6, 310, 52]}
          sample="总能力：4.12万"
        />
        <Label
          name="txt_times"
          look="white"
          color={gold}
          fontSize={30}
          align="right"
          at={[350, 6, 240, 52]}
          sample="混音次数：3"
        />
      </Box>
      <Box name="box_marks" at={[0, 0, 660, 850]} mouseThrough>
        <Image skin="ui/hechengqi/glass_pink.png" at={[0, 710, 660, 130]} />
        <ProgressBar name="pro_ability" tone="pink" at={[BAR.x, 744, BAR.width, 32]} value={0.3} />
        {[0, 1, 2, 3, 4].map(mark)}
      </Box>
      {[0, 1, 2, 3, 4].map(singer)}
    </Box>
    <Button
      name="btn_recommend"
      label="开始录制"
      labelSize={40}
      skin="pink"
      at={[200, 1030, 320, 120]}
      middle
    />
  </Screen>
);
