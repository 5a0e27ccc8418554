/*
 * Slides in a panel that lists type bonuses and one active skill. Four bonus rows are laid out but
 * only the first two start visible, and the skill section is placed to suit those two: row 2 ends
 * at y 215 and the second title starts at 235. Row 3 would cover 225 to 295 and run into that
 * title and the skill box, so showing more rows means moving the lower parts down.
 */
import { type Animation, Box, Image, Label, Page, RichText, TutorSkill, View } from '../kit';

/**
 * The root box rests at x 40 and is 640 wide, so an offset of -720 starts it wholly left of the
 * page. It is opaque by frame 4 and in place by frame 7.
 */
const enter: Animation = {
  fps: 24,
  tracks: { 'box_root.dx': { 0: -720, 7: [0, 'backOut'] }, 'box_root.alpha': { 0: 0, 4: 1 } },
};

/** What the new artist brings to the line-up. The game places the lines below each other. */
export default (
  <Page animations={{ ani1: enter }}>
    <Box name="box_root" at={[40, 420, 640, 500]}>
      <Image name="image_bg" skin="ui/luzhi/panel_gold.png" at={[0, 0, 640, 500]} />
      <Box name="image_title1" at={[0, 15, 640, 46]}>
        <Label
          look="white"
          color="#ffe27a"
          fontSize={30}
          text="类型加成"
          align="center"
          at={[0, 0, 640, 46]}
        />
      </Box>
      {[1, 2, 3, 4].map((i) => (
        <View name={`box_type${i}`} at={[24, 65 + 80 * (i - 1), 592, 70]} visible={i < 3}>
          <Image skin="ui/tongyong/glass.png" at={[0, 0, 592, 70]} />
          <Image name="image_type" skin="ui/luzhi1/tu_lx1.png" at={[12, 9, 52, 52]} />
          <RichText
            name="label_type"
            look="white"
            fontSize={24}
            at={[76, 0, 506, 68]}
            sample="上阵3人：上阵全体艺人属性+5%"
          />
        </View>
      ))}
      <Box name="image_title2" at={[0, 235, 640, 46]}>
        <Label
          look="white"
          color="#ffe27a"
          fontSize={30}
          text="技能生效"
          align="center"
          at={[0, 0, 640, 46]}
        />
      </Box>
      <Box name="box_skill" at={[24, 290, 592, 95]}>
        <Image skin="ui/tongyong/glass.png" at={[0, 0, 592, 95]} />
        <TutorSkill name="view_skill" size={80} at={[12, 6]} />
        <Label
          name="label_skill"
          look="white"
          color="#ffe27a"
          fontSize={28}
          at={[108, 4, 470, 40]}
          sample="高音炸裂"
        />
        <RichText
          name="label_skillDesc"
          look="white"
          fontSize={24}
          at={[108, 42, 470, 50]}
          sample="歌曲评分提升4%"
        />
      </Box>
    </Box>
  </Page>
);
