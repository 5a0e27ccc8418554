/*
 * Builds the page on which five places are filled and a recording is started. The constants hold
 * the parts of the foot and the sheet of candidates, and the page at the end puts them together.
 * Order there is drawing order: the hidden shade comes before the slots, so it darkens the
 * background and leaves the slots bright, while the sheet comes last and covers the foot when it
 * slides up. The sheet is hidden and starts at y 1280, so it needs both a move and a change of
 * visibility to appear. Its two hint rows share one spot, and only the first starts visible.
 */
import {
  BigNumber,
  Box,
  Button,
  CheckBox,
  CloseButton,
  Foot,
  Image,
  Label,
  List,
  Neon,
  Page,
  PolicyBadge,
  RichText,
  Shade,
  StageSlot,
} from '../kit';

/**
 * Left and top of each slot, counted inside box_StarShow and not on the page. That box begins at y
 * 147, so the third slot, at 214, stands at 361 on the page. The order matters: the index plus one
 * becomes the slot's name, so swapping two entries moves box_Star1 and its like to other spots.
 * The slots form two rows of two with a single one between them, and the outer columns at 9 and
 * 372 are shared by the first and last row. The const assertion keeps every entry a pair of
 * numbers, which a plain array would lose.
 */
const places = [
  [9, 2],
  [372, 2],
  [207, 214],
  [9, 408],
  [372, 408],
] as const;

/** What the line-up reaches in each attribute; the first two have goals. */
const attributes = [1, 2, 3, 4, 5].map((i) => (
  <Box name={`box_attr${i}`} at={[[10, 186, 362, 482, 602][i - 1], 8, i < 3 ? 172 : 116, 56]}>
    <Image name={`image_attrBg${i}`} skin="ui/tongyong/night.png" at={[14, 4, i < 3 ? 158 : 98, 46]} />
    <Image name={`image_Attr${i}`} skin={`ui/tongyong/item_${i}.png`} at={[0, 2, 48, 48]} />
    <Label
      name={`label_Attr${i}`}
      look="white"
      fontSize={22}
      align="center"
      overflow="shrink"
      at={[50, 4, i < 3 ? 116 : 58, 44]}
      sample={i < 3 ? '3250/4000' : '3250'}
    />
  </Box>
));

/** How many fit the genre, and how many there are of each kind. */
const counters = (
  <Box name="box_cal" at={[10, 68, 540, 66]}>
    <Box name="box_qf" at={[0, 0, 168, 62]}>
      <Image name="image_qfBg" skin="ui/tongyong/glass.png" at={[0, 3, 164, 54]} />
      <Image name="image_qf" skin="ui/luzhi1/tu_qfqf4.png" at={[4, 4, 104, 52]} />
      <Label name="label_qf" look="white" align="center" at={[108, 6, 54, 48]} sample="X3" />
    </Box>
    {[1, 2, 3].map((i) => (
      <Box name={`box_starType${i}`} at={[62 + 118 * i, 0, 110, 62]}>
        <Image name={`image_star${i}`} skin="ui/tongyong/glass.png" at={[0, 3, 110, 54]} />
        <Image name={`image_starType${i}`} skin={`ui/luzhi1/tu_lx${i}.png`} at={[4, 6, 48, 48]} />
        <Label name={`label_starType${i}`} look="white" align="center" at={[54, 6, 52, 48]} sample="X1" />
      </Box>
    ))}
  </Box>
);

/**
 * The lower part of the foot: two panels, then the controls to start. The panels are 344 wide at
 * 12 and 364, which leaves 8 between them and 12 at either edge of the 720. Two children have the
 * mouse turned off for a reason. The check box leaves the press to box_skip around it, so its
 * picture and its words act as one target. The start text is drawn over btn_start and would
 * otherwise catch the presses meant for the button. label_jq starts hidden, and its place to the
 * right of the button stays empty until it is shown.
 */
const start = (
  <Box name="box_start" at={[0, 142, 720, 230]} mouseThrough>
    <Neon at={[12, 6, 344, 78]}>
      <Image name="image_lzTips" skin="ui/luzhi1/tu_mxxz5.png" at={[12, 16]} />
      <BigNumber name="clip_force" font="force" value="12.8万" at={[140, 14, 196, 58]} />
    </Neon>
    <Neon at={[364, 6, 344, 78]}>
      <Image name="image_pgTips" skin="ui/luzhi1/tu_mxxz7.png" at={[14, 16]} />
      <Image name="image_pg" skin="ui/tongyong/item_pingduan4.png" at={[190, 10, 112, 56]} middle />
    </Neon>
    <Box name="box_skip" at={[14, 112, 186, 80]}>
      <CheckBox name="btn_check" at={[6, 14]} mouseEnabled={false} />
      <Label look="white" fontSize={24} text="快速录制" at={[66, 14, 112, 52]} />
    </Box>
    <Button name="btn_start" skin="ui/luzhi1/btn_kaishi.png" stateNum={3} at={[210, 92]} middle />
    <Image name="image_startText" skin="ui/luzhi1/tu_kaishi1.png" at={[240, 110]} mouseEnabled={false} />
    <Label
      name="label_jq"
      look="white"
      color="#ffe27a"
      text="金曲挑战中"
      at={[540, 122, 170, 50]}
      visible={false}
    />
  </Box>
);

/** Who could take the chosen place. It slides in from below, and goes on below the page on long phones. */
const choice = (
  <Box name="box_star" at={[0, 1280, 720, 837]} visible={false}>
    <Image skin="ui/luzhi/foot.png" at={[0, 0, 720, 837]} mouseEnabled />
    <Image name="image_id" skin="ui/tongyong/tu_sf_1.png" at={[22, 16, 56, 56]} />
    <Label name="label_id" look="white" fontSize={30} at={[88, 18, 180, 52]} sample="演唱艺人" />
    <Box name="box_style" at={[470, 16, 230, 56]}>
      <Image skin="ui/tongyong/glass.png" at={[0, 2, 230, 52]} />
      <Image name="image_headStyle" skin="ui/tongyong/tu_bqqb4.png" at={[14, 8, 76, 40]} />
      <Label name="label_lv1" look="white" align="center" at={[96, 4, 124, 46]} sample="Lv.3" />
    </Box>
    <List
      name="list_Star"
      cell="component.LuZhi2T_MXXZ2UI"
      columns={3}
      gap={12}
      at={[18, 88, 684, 580]}
      sample={9}
    />
    <Box name="box_tips" at={[40, 470, 640, 76]} visible={false}>
      <Image skin="ui/tongyong/glass.png" at={[0, 0, 640, 72]} />
      <Box name="box_tips1" at={[0, 0, 640, 72]}>
        <Label look="white" fontSize={24} text="此位置需要擅长" at={[60, 0, 176, 70]} />
        <Image name="image_tipStyle1" skin="ui/tongyong/tu_bq4.png" at={[236, 15, 76, 40]} />
        <Label look="white" fontSize={24} text="的" at={[320, 0, 30, 70]} />
        <Image name="image_tipType" skin="ui/tongyong/tu_sf_1.png" at={[354, 12, 46, 46]} />
        <Label name="label_tipType" look="white" fontSize={24} at={[406, 0, 60, 70]} sample="演唱" />
        <Label look="white" fontSize={24} text="艺人" at={[466, 0, 70, 70]} />
      </Box>
      <Box name="box_tips2" at={[0, 0, 640, 72]} visible={false}>
        <Label look="white" fontSize={24} text="此位置需要擅长" at={[140, 0, 176, 70]} />
        <Image name="image_tipStyle2" skin="ui/tongyong/tu_bq4.png" at={[316, 15, 76, 40]} />
        <Label look="white" fontSize={24} text="的艺人" at={[400, 0, 100, 70]} />
      </Box>
    </Box>
    <Box name="box_empty" at={[0, 200, 720, 300]} visible={false}>
      <Image skin="ui/icon/wp_microphone.png" at={[290, 0, 140, 140]} />
      <Label look="white" text="暂无可上阵的艺人" align="center" at={[0, 150, 720, 44]} />
      <Button name="btn_qw" label="前往招募" at={[250, 206]} />
    </Box>
  </Box>
);

/** The line-up on its stage. */
export default (
  <Page background="ui/luzhi/bg_stage.jpg">
    <Shade name="box_black" alpha={0.6} visible={false} />
    <Box name="box_StarShow" at={[0, 147, 720, 750]} middle mouseThrough>
      {places.map((at, i) => (
        <StageSlot name={`box_Star${i + 1}`} at={at} />
      ))}
    </Box>
    <Box name="box_top" at={[0, 0, 720, 140]} mouseThrough>
      <Box name="box_xq" at={[16, 16, 84, 100]}>
        <Image skin="ui/icon/wp_optical-disk.png" at={[4, 0, 76, 76]} />
        <Label look="white" fontSize={24} text="详情" align="center" at={[0, 64, 84, 36]} />
      </Box>
      <Button
        name="btn_recycle"
        skin="ui/icon/wp_bar-chart.png"
        label="市场"
        labelSize={24}
        labelPadding="88,0,0,0"
        at={[112, 16, 76, 76]}
      />
      <PolicyBadge name="view_zc" at={[204, 20]} />
      <Box name="image_jq" at={[282, 14, 260, 92]} visible={false}>
        <Image skin="ui/luzhi_cpxz/tu_tzbt2.png" at={[0, 0, 260, 58]} />
        <RichText
          name="label_jqTips"
          look="white"
          color="#ffe27a"
          fontSize={22}
          align="center"
          at={[-172, 98, 504, 36]}
          sample="金曲挑战：上阵曲风契合的艺人属性+10%"
        />
      </Box>
      <Button name="btn_help" skin="help" at={[548, 22]} />
      <CloseButton at={[632, 20]} />
    </Box>
    <Foot height={366}>
      <Box name="image_mb" at={[10, -38, 104, 40]}>
        <Image skin="ui/tongyong/tag.png" at={[0, 0, 104, 40]} />
        <Label look="white" fontSize={22} text="目标" align="center" at={[0, 0, 104, 36]} />
      </Box>
      {attributes}
      {counters}
      {start}
    </Foot>
    {choice}
  </Page>
);
