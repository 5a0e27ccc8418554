import {
  Audience,
  Box,
  Button,
  Image,
  Label,
  Page,
  ProgressBar,
  Shade,
  SkillBanner,
  Sprite,
  StageLights,
  View,
} from '../kit';

/** One round of the game: the artist at first, then a note that tells how well the ring was hit. */
const Round = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[230 * (i - 1), 0, 171, 171]}>
    <Box name="image_Icon" at={[45, 34, 92, 92]} middle visible={false}>
      <Image skin="ui/tongyong/pzk_yr5.png" at={[0, 0, 92, 92]} />
      <Image name="img_head" skin="ui/icon/star_4.png" at={[6, 6, 80, 80]} />
    </Box>
    <Image name="image_music" skin="ui/luzhi2/tu_jieji2_3.png" at={[29, 18, 124, 124]} middle />
    <Image name="image_score" skin="ui/luzhi2/tu_perfect2_1.png" at={[64, 151]} />
  </View>
);

/** A ring shrinks towards the microphone. */
export default (
  <Page background="ui/luzhi/bg_stage.jpg">
    <StageLights />
    <Audience y={1010} />
    <Shade alpha={0.2} />
    <Image name="image_avacom" at={[40, 54, 200, 254]} sample="effect/yuangong/star_4/20001.png" />
    <Image name="image_mate" at={[480, 54, 200, 254]} sample="effect/yuangong/star_6/20001.png" />
    <Box name="box_DF" at={[0, 190, 720, 250]} middle mouseThrough>
      <Image name="image_stage" skin="ui/luzhi2/tu_xqjd2.png" at={[275, 20]} />
      <Box name="box_score" at={[76, 112, 612, 112]}>
        <Image skin="ui/luzhi/panel.png" at={[0, 0, 568, 112]} />
        <Label look="white" fontSize={30} text="得分" at={[30, 0, 90, 104]} />
        <Label
          name="label_score"
          look="white"
          color="#ffe27a"
          fontSize={68}
          align="center"
          at={[146, 4, 320, 100]}
          middle
          sample="12850"
        />
      </Box>
    </Box>
    <Box name="box_PJ" at={[-5, 470, 730, 200]} mouseThrough>
      <Image skin="ui/tongyong/band.png" at={[5, 24, 720, 116]} />
      <Box name="box_star" at={[49, 0, 631, 171]}>
        {[1, 2, 3].map((i) => (
          <Round i={i} />
        ))}
      </Box>
    </Box>
    <Image name="img_circle" skin="ui/luzhi2/tu_quan.png" at={[110, 700]} middle alpha={0.8} />
    <Button name="btn_hit" skin="ui/luzhi2/btn_hit.png" stateNum={3} at={[245, 835]} middle />
    <Sprite name="sprite_rings" at={[360, 950, 0, 0]} mouseEnabled={false} />
    <Image name="image_word" skin="ui/luzhi2/word_3.png" at={[120, 690]} middle mouseEnabled={false} />
    <Label
      name="label_combo"
      look="white"
      color="#ffe27a"
      fontSize={46}
      align="center"
      at={[160, 784, 400, 60]}
      middle
      mouseEnabled={false}
      sample="连击 ×3"
    />
    <Label
      name="label_time"
      look="white"
      color="#ffe27a"
      fontSize={50}
      align="center"
      at={[160, 738, 400, 76]}
      middle
      mouseEnabled={false}
    />
    <Label
      name="label_tips"
      look="white"
      fontSize={24}
      text="光圈进入中心时敲击，得分更高"
      align="center"
      at={[160, 1208, 400, 46]}
    />
    <Box name="image_lucky" at={[720, 559, 711, 170]} mouseThrough>
      <Image skin="ui/luzhi/panel_gold.png" at={[0, 0, 711, 170]} />
      <Image skin="ui/tongyong/wpk_3_xz.png" at={[4, 22, 132, 120]} />
      <Label
        name="label_luckyStart"
        look="title"
        fontSize={52}
        text="幸运时刻！"
        align="center"
        at={[150, 36, 480, 90]}
        middle
      />
      <ProgressBar name="progress_luckyTime" tone="pink" at={[150, 138, 530, 22]} />
      <Label
        name="label_luckCount"
        look="white"
        color="#ffe27a"
        fontSize={56}
        align="center"
        at={[200, -144, 320, 80]}
        alpha={0}
        sample="X12"
      />
    </Box>
    <Box name="box_node" at={[0, 0, 720, 1280]} mouseEnabled={false} />
    <SkillBanner y={520} />
    <Box name="box_bottom" at={[0, 1190, 720, 90]} mouseThrough>
      <Button name="btn_skip" label="跳 过" skin="small_blue" at={[566, 4]} />
    </Box>
  </Page>
);
