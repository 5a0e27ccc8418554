/*
 * Draws the playing field: a clock, a panel with song, combo and score, the goal with its rewards,
 * and nine cells to tap. The cells hang from the bottom edge while the rest is placed from the
 * top, so extra height opens up between them. The start disc follows the cells in the same box and
 * therefore lies over them. The top box comes after the body and overlaps the clock, which is why
 * it lets clicks through and only its close button takes them.
 */
import { Body, Box, CloseButton, Digits, Image, Label, List, Page, View } from '../kit';
import { Neon } from '../kit/recording';

/**
 * Colours the fixed captions for combo and score, which sets them apart from the white song name.
 */
const gold = '#ffe27a';
/**
 * The cells are placed with a step of 224, which leaves gaps of 12; 2 * 224 + 212 = 660 fills the
 * box. A new size needs a new step as well.
 */
const PAD = 212;
/**
 * These are indexes from 0, while the cell names count from 1, so the lit samples are grid_3,
 * grid_5 and grid_7.
 */
const lit = [2, 4, 6];

/** A cell: a note lies on it while it is lit. */
const pads = Array.from({ length: 9 }, (_, i) => (
  <View name={`grid_${i + 1}`} at={[224 * (i % 3), 224 * Math.floor(i / 3), PAD, PAD]} mouseEnabled>
    <Image skin="ui/luzhi/panel.png" at={[0, 0, PAD, PAD]} />
    <Box name="box_show" at={[0, 0, PAD, PAD]} mouseEnabled={false} sample={{ visible: lit.includes(i) }}>
      <Image skin="ui/luzhi/panel_gold.png" at={[0, 0, PAD, PAD]} />
      <Image skin="ui/tongyong/glow.png" at={[6, 6, 200, 200]} />
      <Image skin="ui/icon/wp_musical-note.png" at={[56, 56, 100, 100]} />
    </Box>
  </View>
));

/**
 * The offset changes after the second digit to make room for the colon: the digits start at 30,
 * 80, 164 and 214, and the colon stands at 124. The sample values come from (i * 3) % 6, which
 * gives 3, 0, 3, 0 and so reads 30:30.
 */
const clock = (
  <Box at={[222, 28, 276, 76]}>
    <Image skin="ui/tongyong/night.png" at={[0, 0, 276, 76]} />
    {[1, 2, 3, 4].map((i) => (
      <Digits
        name={`clip_Time${i}`}
        font="big"
        scale={0.9}
        align="center"
        at={[(i < 3 ? -20 : 14) + 50 * i, 10, 50, 64]}
        value={`${(i * 3) % 6}`}
      />
    ))}
    <Label look="white" fontSize={44} text=":" align="center" at={[124, 4, 28, 64]} />
  </Box>
);

/** Cells light up to a song, and the player taps them in time. */
export default (
  <Page background="ui/jiezoudashi/bg_night.jpg">
    <Body>
      {clock}
      <Neon at={[16, 124, 688, 150]}>
        <Image name="image_cp" skin="ui/icon/cp_22.jpg" at={[18, 17, 116, 116]} />
        <Label name="label_name" look="white" fontSize={28} at={[150, 14, 210, 50]} sample="千山雪" />
        <Label look="white" color={gold} text="连击" at={[150, 78, 66, 54]} />
        <Digits name="clip_combo" font="big" scale={0.8} at={[222, 74, 130, 50]} value="12" />
        <Label look="white" color={gold} text="得分" align="center" at={[384, 10, 280, 40]} />
        <Digits name="clip_score" font="big" middle align="center" at={[394, 62, 260, 64]} value="1280" />
      </Neon>
      <Box name="box_MB" at={[16, 286, 688, 118]} mouseThrough>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 688, 118]} />
        <Label name="label_MB" look="heading" fontSize={28} at={[26, 12, 240, 46]} sample="目标: 1500分" />
        <Label name="label_MBScore" look="price" at={[26, 60, 240, 44]} sample="1280分" />
        <Image
          name="image_state"
          skin="ui/mendianjingying/tu_dacheng.png"
          at={[26, 52, 100, 56]}
          visible={false}
        />
        <List
          name="list_MB"
          cell="component.T_wpk2UI"
          direction="horizontal"
          repeatY={1}
          spaceX={6}
          at={[280, 26, 400, 82]}
          sample={4}
        />
      </Box>
      <Box width={660} height={660} x={30} bottom={100} mouseThrough>
        {pads}
        <Box name="image_start" at={[190, 190, 280, 280]} middle mouseEnabled sample={{ visible: false }}>
          <Image skin="ui/luzhi/disc.png" at={[0, 0, 280, 280]} />
          <Label look="title" text="开 始" align="center" at={[20, 100, 240, 80]} />
        </Box>
      </Box>
    </Body>
    <Box name="box_top" at={[0, 0, 720, 120]} mouseThrough>
      <CloseButton name="btn_back" at={[632, 28]} />
    </Box>
  </Page>
);
