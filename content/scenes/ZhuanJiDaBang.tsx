/*
 * Stacks four bands down the page: the album card (182 to 444), three facts (452 to 540), the
 * artist strip (548 to 652) and the song wheel. The wheel starts at 656 and is tied to 12 above
 * the bottom, which on a 1280 high page leaves exactly the 612 its panel needs. Making an upper
 * band taller therefore means moving everything below it and shrinking the wheel. The hidden tip
 * comes last in the body so that it is drawn above the bands.
 */
import {
  Album,
  ArtistSlot,
  Badge,
  Body,
  Box,
  Button,
  Counter,
  Icon,
  Image,
  Label,
  MoneyBar,
  Panel,
  Screen,
  View,
} from '../kit';
import { ChartSong, WaitingSong } from '../kit/chart';
import type { SceneChild } from '../kit/jsx-runtime';
import { Neon } from '../kit/recording';

/**
 * Shared by the finished song count, the numbers of the facts and one caption in the artist strip.
 */
const gold = '#ffe27a';
/** The song in the middle of the wheel is a little higher than its row. */
const CENTRE = 131;

/**
 * The disc comes before the cover so that the cover hides most of it. The cover ends at 16 + 226 =
 * 242 and the disc at 88 + 222 = 310, so 68 of the disc stick out. The texts start at 330, clear
 * of both.
 */
const album = (
  <Neon at={[16, 182, 688, 262]}>
    <Image skin="ui/luzhi/disc.png" at={[88, 20, 222, 222]} />
    <Album name="view_album" size={226} at={[16, 18]} />
    <Label name="txt_zj_name" look="white" fontSize={38} at={[330, 18, 340, 56]} sample="城市日记" />
    <Label name="txt_zj_num" look="white" color={gold} at={[330, 74, 340, 42]} sample="已完成曲目：2/5" />
    <Label
      name="txt_zj_desc"
      look="white"
      color="#e4d4ff"
      fontSize={24}
      wordWrap
      valign="top"
      at={[330, 120, 340, 72]}
      sample="写给每一个认真生活的人。"
    />
    <Label night={[326, 198, 346, 46]} fontSize={24} text="距结束" at={[342, 198, 90, 44]} />
    <Label
      name="txt_zj_time"
      look="white"
      fontSize={26}
      align="center"
      at={[430, 198, 232, 44]}
      sample="3天05时"
    />
  </Neon>
);

/**
 * Two fields decide how a fact looks: name makes it a button, and value gives it a second line.
 */
interface FactOptions {
  /**
   * With a name the box takes touches and gets the gold panel; without one it ignores them and
   * gets the plain panel.
   */
  name?: string;
  /**
   * The column, counted from 0. The left edge is 16 + 232 × i, so 0, 1 and 2 give 16, 248 and 480,
   * and the last ends at 704. A fourth would start at 712 and leave the page.
   */
  i: number;
  icon: string;
  text: string;
  /**
   * The node name of the number's label, not the number itself. When it is set, the words shrink
   * from the full 86 to 42 in height to make room for it.
   */
  value?: string;
  /**
   * Has an effect only together with value, because the label that uses it is left out otherwise.
   */
  sample?: string;
  /**
   * Drawn last and placed from the fact's own corner, so a badge can overlap its edge.
   */
  children?: SceneChild;
}

/** A button, or a fact that looks like one, with its number below the words. */
const Fact = ({ name, i, icon, text, value, sample, children }: FactOptions) => (
  <Box name={name} at={[16 + 232 * i, 452, 224, 88]} mouseEnabled={!!name}>
    <Image skin={`ui/luzhi/panel${name ? '_gold' : ''}.png`} at={[0, 0, 224, 88]} />
    <Icon picture={icon} size={60} at={[14, 14]} />
    <Label look="white" text={text} align="center" at={[78, value ? 6 : 0, 136, value ? 42 : 86]} />
    {value && (
      <Label name={value} look="white" color={gold} align="center" at={[78, 42, 136, 40]} sample={sample} />
    )}
    {children}
  </Box>
);

/**
 * The middle fact has no name and so can't be pressed. The last has no value, so its words use the
 * full height, and its badge sticks out 8 above the panel.
 */
const ways = [
  <Fact name="btn_zj_top" i={0} icon="trophy" text="打榜排名" value="txt_zj_top" sample="12" />,
  <Fact i={1} icon="studio-microphone" text="今日翻唱" value="txt_zj_times" sample="1/1" />,
  <Fact name="btn_task" i={2} icon="clipboard" text="每日任务">
    <Badge name="img_task_red" at={[194, -8]} />
  </Fact>,
];

/** Who sings the album best, and what that helps. */
const artists = (
  <Box at={[16, 548, 688, 104]} mouseThrough>
    <Image skin="ui/tongyong/glass.png" at={[0, 0, 688, 104]} />
    <Box name="box_zj_tips" at={[0, 0, 688, 104]} mouseEnabled>
      <Label look="white" text="本期限定" at={[22, 10, 130, 42]} />
      <Label look="white" color={gold} fontSize={24} text="能力提升" at={[22, 50, 130, 40]} />
      <Image skin="ui/renwu/btn_tishi.png" at={[610, 20, 64, 64]} />
    </Box>
    <Box at={[170, 8, 394, 90]} mouseThrough>
      <Box name="box_limit" at={[0, 0, 394, 90]} mouseThrough>
        {[0, 1, 2, 3].map((i) => (
          <ArtistSlot name={`view_zj_limit${i}`} size={88} at={[5 + 98 * i, 0]} />
        ))}
      </Box>
    </Box>
  </Box>
);

/**
 * Five rows start 115 apart, at 20, 135, 250, 365 and 480. The centre song is laid around y 305,
 * from 239.5 to 370.5, and comes after the rows, so it covers the start of the third one at 250.
 * It must stay behind them in the code, or the row would be drawn over it. The lock layer, hidden
 * at first, has the same size as the centre song and lies on top of it.
 */
const wheel = (
  <Box x={0} width={720} top={656} bottom={12} mouseThrough>
    <Panel
      name="c_panel"
      direction="horizontal"
      elasticDistance={0}
      x={54}
      centerY={0}
      width={612}
      height={612}
    >
      <Box name="box_container" at={[0, 0, 612, 612]} mouseThrough>
        {[0, 1, 2, 3, 4].map((row) => (
          <View view="component.ZhuanJiDaBangT_ZJDBUI" at={[10, 20 + 115 * row]} />
        ))}
      </Box>
      <View name="view_center" at={[10, 305 - CENTRE / 2, 592, CENTRE]}>
        <Image skin="ui/luzhi/panel_gold.png" at={[0, 0, 592, CENTRE]} />
        <ChartSong height={CENTRE} name="早安便利店" />
        <Box name="box_lock" at={[0, 0, 592, CENTRE]} visible={false}>
          <WaitingSong height={CENTRE} />
        </Box>
      </View>
    </Panel>
  </Box>
);

/** The album of the week, of which the company sings one song a day. */
export default (
  <Screen
    title="专辑打榜"
    background="ui/zhuanjidabang/bg_shelves.jpg"
    money={[
      <Counter icon="ui/icon/item_16.png" label="label_jnb" at={[16, 12]} sample="320" />,
      <MoneyBar only={['dollar', 'diamond']} at={[226, 12]} />,
      <Button name="btn_tip" skin="help" at={[24, 84]} />,
    ]}
  >
    <Body>
      {album}
      {ways}
      {artists}
      {wheel}
      <Box name="box_tip" at={[170, 440, 500, 108]} anchorX={0.5} anchorY={1} visible={false}>
        <Image skin="ui/luzhi/speech.png" at={[0, 0, 500, 108]} />
        <Label
          fontSize={24}
          wordWrap
          align="center"
          text="限定艺人参与翻唱时，能力会得到提升"
          at={[20, 10, 460, 76]}
        />
      </Box>
    </Body>
  </Screen>
);
