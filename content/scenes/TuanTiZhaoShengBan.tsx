/*
 * Lays out the group screen: four tabs in the money row, and a Body with two full-size
 * alternatives. box_create, for founding a group, starts hidden; box_info shows the stage, the
 * trainees and the level of an existing one. Both cover 720 by 1280, so only one of them can be on
 * view at a time. The beams array feeds the images on the stage as well as the sweep tracks, and
 * its index ties each img_beam to its motion.
 */
import {
  Body,
  Box,
  Button,
  Image,
  ItemCell,
  Label,
  List,
  MoneyBar,
  Neon,
  RichText,
  Screen,
  Tabs,
} from '../kit';
import { BandMember, Genres, TraineeHead } from '../kit/band';

const folder = 'ui/tuantizhaoshengban';
/**
 * Skin names in tab order. The index also numbers item0 to item3 and their locks, and the locks of
 * the last two are visible at first.
 */
const tabs = ['btn_dytt', 'btn_dett', 'btn_dstt', 'btn_dstt2'];
/**
 * Distance from tab to tab; a button is 4 narrower, 144. Each lock ends at 104 + 40 = 144, the
 * right edge of its button. The strip and the lock layer over it both use 4 * TAB as width, so a
 * fifth tab means changing that factor in both.
 */
const TAB = 148;

/** Beams of light that sweep over the stage. */
const beams = [
  [90, '#ff7ac8', -14, 16],
  [270, '#6fd8ff', 12, -14],
  [450, '#ffe07a', -12, 14],
  [630, '#b98cff', 14, -16],
] as const;
/**
 * Each beam turns from its first angle to its second and back by frame 144, six seconds in, so the
 * motion ends where it began and can repeat without a jump. The turning points lie at frames 60,
 * 66, 72 and 78, which keeps the beams out of step. Beam 0 goes from -14 to 16 degrees in 2.5
 * seconds.
 */
const sweep = {
  auto: true,
  fps: 24,
  tracks: Object.fromEntries(
    beams.map(([, , from, to], i) => [
      `img_beam${i}.angle`,
      { 0: from, [60 + 6 * i]: [to, 'sineInOut'], 144: [from, 'sineInOut'] } as const,
    ]),
  ),
};

/**
 * The mark image_ms follows the banner because it lies over its right end. The tip ends at 314 +
 * 46 = 360, and the list starts 12 below it.
 */
const founding = (
  <Box name="box_create" at={[0, 0, 720, 1280]} visible={false}>
    <Image name="image_team_type" skin={`${folder}/tu_zsb.png`} at={[20, 176, 680, 132]} />
    <Image name="image_ms" skin={`${folder}/tu_ms.png`} at={[566, 164, 140, 140]} />
    <Box name="box_tip" at={[60, 314, 600, 46]}>
      <Label
        night={[0, 0, 600, 46]}
        fontSize={24}
        align="center"
        text="选一种风格，请一位艺人带头，新乐队就诞生啦！"
        at={[10, 0, 580, 44]}
      />
    </Box>
    <List
      name="list_team_type"
      cell="component.TuanTiZhaoShengBanT_TUI"
      columns={1}
      gap={10}
      at={[20, 372, 680, 890]}
      sample={4}
    />
  </Box>
);

/**
 * Drawn from back to front: stage, beams, the back row with places 2 to 5, then places 0 and 1 in
 * front. The numbers in the names are places and not drawing order, so the lead is view_member0
 * although it comes after the back row. The beams are anchored at their top middle and so swing
 * from above like hanging lamps.
 */
const band = (
  <Box name="box_1" at={[0, 246, 720, 600]}>
    <Image skin={`${folder}/tu_stage.png`} at={[-10, 0, 740, 600]} />
    {beams.map(([x], i) => (
      <Image
        name={`img_beam${i}`}
        skin={`${folder}/tu_beam${i}.png`}
        at={[x - 90, 4, 180, 520]}
        anchorX={0.5}
        anchorY={0}
        blendMode="add"
        alpha={0.75}
      />
    ))}
    {[2, 3, 4, 5].map((place, i) => (
      <BandMember
        name={`view_member${place}`}
        place={place}
        who={([18, 14, 'free', 'locked'] as const)[i]}
        at={[10 + 176 * i, 40]}
      />
    ))}
    <BandMember name="view_member0" place={0} lead who={23} at={[134, 292]} />
    <BandMember name="view_member1" place={1} lead who={17} at={[370, 292]} />
  </Box>
);

/**
 * Heads stand 92 apart from x 104 on. A fifth would start at 472 and run into btn_cha at 476.
 */
const trainees = (
  <Box name="box_2" at={[0, 856, 720, 100]}>
    <Label glass={[14, 0, 692, 100]} fontSize={24} align="center" text="练习生" at={[18, 0, 86, 98]} />
    {[0, 1, 2, 3].map((i) => (
      <TraineeHead name={`view_traine${i}`} at={[104 + 92 * i, 8]} />
    ))}
    <Button name="btn_cha" skin="next" at={[476, 10]} middle />
    <Button name="btn_collect" label="图 鉴" skin="small_blue" width={146} at={[556, 12]} middle />
  </Box>
);

/**
 * One column of the comparison. The name goes into three node names: "cur" gives box_cur,
 * label_cur_lv and label_cur_attr, so renaming it renames them all.
 */
const Level = ({
  name,
  x,
  lv,
  attr,
  isNew,
}: {
  name: string;
  x: number;
  lv: string;
  attr: string;
  isNew?: boolean;
}) => (
  <Box name={`box_${name}`} at={[x, 12, 304, 92]}>
    <Label
      name={`label_${name}_lv`}
      look="white"
      fontSize={34}
      align="center"
      at={[0, 0, 304, 48]}
      sample={lv}
    />
    <Label
      name={`label_${name}_attr`}
      look="white"
      color={isNew ? '#98ff6f' : '#cfe4ff'}
      fontSize={24}
      align="center"
      at={[0, 48, 304, 40]}
      sample={attr}
    />
  </Box>
);

/**
 * The columns mirror each other: the left one starts at 16, the right one ends at 372 + 304 = 676,
 * 16 short of the panel's 692. The dark plate of label_limit1 spans the whole row, so label_limit0
 * has to come after it to stay visible. box_max and image_max lie over the comparison, the
 * conditions, the rewards and the button, and start hidden; showing them calls for hiding what
 * they cover.
 */
const level = (
  <Neon at={[14, 966, 692, 296]}>
    <Level name="cur" x={16} lv="Lv.3" attr="录制羁绊加成： +10.00%" />
    <Image name="image_arrow" skin="ui/tongyong/tu_you.png" at={[324, 34, 44, 44]} />
    <Level name="nex" x={372} lv="Lv.4" attr="录制羁绊加成： +12.50%" isNew />
    <Box name="box_3" at={[24, 120, 644, 60]}>
      <RichText
        night={[0, 0, 644, 60]}
        name="label_limit1"
        fontSize={24}
        at={[22, 0, 360, 58]}
        sample="团体总能力达到：12.8万/16万"
      />
      <Label
        name="label_limit0"
        look="white"
        fontSize={24}
        align="right"
        at={[386, 0, 236, 58]}
        sample="需达到:艺术街区LV36"
      />
    </Box>
    <Box name="box_4" at={[24, 202, 240, 84]}>
      <Label look="white" fontSize={24} text="奖励" at={[2, 0, 56, 82]} />
      <ItemCell name="grid0" size={80} at={[60, 2]} />
      <ItemCell name="grid1" size={80} at={[148, 2]} />
    </Box>
    <Box name="box_max" at={[24, 26, 420, 240]} visible={false}>
      <Label name="label_max_lv" look="white" fontSize={44} at={[10, 0, 400, 70]} sample="Lv.10" />
      <Label
        name="label_max_attr"
        look="white"
        color="#98ff6f"
        at={[10, 80, 400, 50]}
        sample="录制羁绊加成：+27.50%"
      />
      <Label name="label_max_ability" look="white" at={[10, 140, 400, 50]} sample="团体总能力：128万" />
    </Box>
    <Image name="image_max" skin={`${folder}/tu_max.png`} at={[452, 50, 210, 190]} visible={false} />
    <Button name="btn_up" label="团体升级" skin="green" width={260} at={[404, 200]} />
  </Neon>
);

/** The groups of the company, each on its stage. */
export default (
  <Screen
    money={[
      <MoneyBar at={[16, 12]} />,
      <Tabs name="btn_tab" at={[14, 82, 4 * TAB, 78]}>
        {tabs.map((tab, i) => (
          <Button
            name={`item${i}`}
            skin={`${folder}/${tab}.png`}
            stateNum={3}
            lastLook="selected"
            at={[TAB * i, 0, TAB - 4, 78]}
          />
        ))}
      </Tabs>,
      <Box at={[14, 82, 4 * TAB, 78]} mouseThrough>
        {tabs.map((_, i) => (
          <Image
            name={`image_lock${i}`}
            skin="ui/tongyong/tu_suo.png"
            at={[TAB * i + 104, 36, 40, 40]}
            visible={i > 1}
            mouseEnabled={false}
          />
        ))}
      </Box>,
    ]}
    background={`${folder}/bg_live.jpg`}
    animations={{ sweep }}
  >
    <Body>
      {founding}
      <Box name="box_info" at={[0, 0, 720, 1280]}>
        <Box name="box_0" at={[0, 168, 720, 76]}>
          <Label
            night={[14, 8, 540, 60]}
            name="label_name"
            fontSize={28}
            at={[30, 8, 320, 58]}
            sample="Lv.3 星夜乐团"
          />
          <Genres at={[354, 16]} />
          <Button name="btn_change_name" skin={`${folder}/btn_gm.png`} stateNum={3} at={[560, 2, 72, 72]} />
          <Button name="image_desc_tip" skin="help" at={[638, 0]} />
        </Box>
        {band}
        {trainees}
        {level}
        <Box at={[150, 246, 560, 210]} mouseThrough>
          <Box
            name="box_desc_tip"
            sample={{ visible: false }}
            at={[0, 0, 560, 196]}
            anchorX={0.92}
            anchorY={0}
          >
            <Image skin="ui/tongyong/card.png" at={[0, 0, 560, 196]} />
            <Label
              fontSize={24}
              wordWrap
              valign="top"
              leading={8}
              text="同一团体的两位以上艺人一起录歌，就有羁绊加成；正式成员加成全额，练习生减半。团体总能力等于全体成员的能力，再加上练习生能力的一半。"
              at={[26, 22, 508, 156]}
            />
          </Box>
        </Box>
      </Box>
    </Body>
  </Screen>
);
