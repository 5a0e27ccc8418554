/*
 * Draws a chapter of five stages as a path climbing the screen, with an income strip above and the
 * chest and main buttons below. The index into `places` drives everything about a stage: its
 * position, its name view_round_0 to view_round_4, its picture and its number, so reordering the
 * positions reorders the stages. The arrow animated by `rise` belongs to the income strip and
 * starts hidden.
 */
import { Body, Box, Button, Counter, Image, ItemCell, Label, Screen, View } from '../kit';

/** The way leads from one side to the other, up to the arch. */
const places = [
  [44, 608],
  [428, 524],
  [92, 384],
  [452, 290],
  [180, 160],
] as const;
/**
 * Shared by the card, the lock box and the selection frame, but the picture, mask and labels in
 * Round carry literal numbers fitted to it, such as 8 + 224 + 8 = 240. Change them together. The
 * lowest stage ends at 608 + 206 = 814, within the 860 of box_round.
 */
const SIZE = { width: 240, height: 206 };

/**
 * The samples show each state once or more: stages 0 and 1 done, 2 current, 3 and 4 locked. Titles
 * count from one while the lock text uses the plain index, because it names the stage before: for
 * i = 3 the title is 3-4 and the lock asks for 3-3. Inner names repeat in all five, so a part is
 * identified by its view_round_ parent as well. The selection frame reaches 6 beyond the card on
 * each side.
 */
const Round = ({ i }: { i: number }) => (
  <View name={`view_round_${i}`} at={[...places[i], SIZE.width, SIZE.height]} mouseEnabled>
    <Image skin="ui/tongyong/card.png" at={[0, 0, SIZE.width, SIZE.height]} />
    <Image name="image_pic" skin={`ui/xingguangdadao/tu_gk${i + 1}.jpg`} at={[8, 8, 224, 140]} />
    <Label
      name="txt_num"
      look="heading"
      fontSize={32}
      align="center"
      at={[12, 150, 216, 46]}
      sample={`3-${i + 1}`}
    />
    <Label name="txt_name" look="white" fontSize={24} align="center" at={[12, 112, 216, 34]} />
    <Image
      name="image_mask"
      skin="ui/tongyong/veil.png"
      at={[4, 4, 232, 194]}
      alpha={0.5}
      sample={{ visible: i > 2 }}
    />
    <Image name="image_done" skin="ui/xingguangdadao/tu_tg.png" at={[45, 100]} sample={{ visible: i < 2 }} />
    <Box name="box_lock" at={[0, 0, SIZE.width, 150]} sample={{ visible: i > 2 }}>
      <Image skin="ui/tongyong/tu_suo.png" at={[92, 22, 56, 56]} />
      <Label
        name="txt_lock"
        look="white"
        fontSize={24}
        align="center"
        at={[10, 86, 220, 42]}
        sample={`通关3-${i}后解锁`}
      />
    </Box>
    <Box name="image_sel" at={[-6, -6, SIZE.width + 12, SIZE.height + 12]} sample={{ visible: i === 2 }}>
      <Image skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, SIZE.width + 12, SIZE.height + 12]} />
      <Image skin="ui/xingguangdadao/tu_dq.png" at={[51, -20]} />
    </Box>
  </View>
);

/**
 * Lasts 20 frames at 30 per second, about 0.67 seconds. The arrow travels from 8 to -8 by frame 12
 * and holds there while it fades. Alpha is 0 at both ends, which hides the jump back to the start
 * if it repeats. No track touches visibility, so the arrow must be made visible separately.
 */
const rise = {
  fps: 30,
  tracks: {
    'image_up.dy': { 0: 8, 12: [-8, 'sineOut'], 20: -8 },
    'image_up.alpha': { 0: 0, 6: 1, 14: 1, 20: 0 },
  },
} as const;

/** Five stages of a chapter of the star avenue, and the chest behind them. */
export default (
  <Screen
    money={[
      <Counter name="box_xhb" icon="ui/icon/item_14.png" label="label_xhb" add at={[16, 12]} sample="860" />,
      <Counter name="box_diamond" icon="ui/icon/item_1.png" label="label_diamond" add at={[226, 12]} />,
      <Button name="image_tip" skin="help" at={[436, 2]} />,
      <Image name="image_attr" skin="ui/tongyong/item_1.png" at={[66, 84, 64, 64]} />,
    ]}
    title={<Label name="txt_title" look="title" align="center" width={260} height={64} sample="第3关" />}
    background="ui/xingguangdadao/bg_avenue.jpg"
    animations={{ ani_up: rise }}
  >
    <Box name="box_round" at={[0, 128, 720, 860]} mouseThrough>
      {places.map((_, i) => (
        <Round i={i} />
      ))}
    </Box>
    <Body>
      <Box name="box_income" at={[14, 184, 692, 76]} mouseThrough>
        <Image skin="ui/tongyong/night.png" at={[0, 6, 400, 64]} />
        <Image skin="ui/icon/item_14.png" at={[8, 10, 56, 56]} />
        <Label
          name="txt_income"
          look="white"
          color="#ffe27a"
          fontSize={32}
          align="right"
          at={[60, 12, 118, 52]}
          sample="1250"
        />
        <Label name="txt_unit" look="white" text="/小时" at={[186, 12, 80, 52]} />
        <Image name="image_up" skin="ui/icon/wp_up-arrow.png" at={[278, 16, 42, 42]} visible={false} />
        <Button name="image_hint" skin="help" at={[322, 2]} />
        <Button name="btn_add" label="通告加成" skin="small_green" width={170} at={[520, 2]} />
      </Box>
      <Box name="box_desc" at={[130, 262, 460, 130]} visible={false}>
        <Label
          night={[0, 0, 460, 130]}
          fontSize={24}
          text="星辉币每小时自动积累，进入星光大道时领取，最多积累12小时。通过的关卡越多，积累得越快。"
          wordWrap
          leading={6}
          at={[20, 8, 420, 112]}
        />
      </Box>
    </Body>
    <Box name="box_bottom" at={[0, 976, 720, 304]} mouseThrough>
      <Box at={[14, 0, 692, 172]}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 172]} />
        <Image name="image_box" skin="ui/icon/box_3.png" at={[20, 20, 130, 130]} />
        <Label name="txt_box" look="heading" fontSize={28} at={[170, 8, 490, 46]} sample="3-5通关宝箱" />
        <Box name="box_item" at={[170, 56, 500, 104]} mouseThrough>
          {[0, 1, 2, 3].map((i) => (
            <ItemCell name={`view_item${i}`} size={100} at={[122 * i, 0]} />
          ))}
        </Box>
      </Box>
      <Button name="btn_lineup" label="上阵艺人" skin="green" width={216} at={[20, 192]} />
      <Button name="btn_rank" label="排行榜" skin="secondary" width={216} at={[252, 192]} />
      <Button name="btn_shop" label="星辉商店" width={216} at={[484, 192]} />
    </Box>
  </Screen>
);
