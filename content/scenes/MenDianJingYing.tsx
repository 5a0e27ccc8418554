/*
 * Draws a store as layers on a tall background, with the room in the middle and the bars for the
 * city and the menu above it. Inside the room the order is the depth: the first three shelves, a
 * sprite layer, the other three shelves, a second sprite layer, then the flying bill. Things put
 * into the first layer therefore pass behind the second row of shelves. Both sprite layers have
 * the mouse turned off, so that the shelves beneath them still get presses. Several boxes share a
 * place and start hidden, such as box_1 over box_0, so showing one means hiding its partner.
 */
import {
  Badge,
  Box,
  Button,
  CheckBox,
  CloseButton,
  Icon,
  Image,
  Label,
  MoneyBar,
  Page,
  ProgressBar,
  RichText,
  Sprite,
  View,
} from '../kit';

/**
 * Ends with a slash because the file names are appended to it directly.
 */
const folder = 'ui/mendianjingying/';
/**
 * The light panel behind the lock notice and both progress boxes, stretched from one picture to
 * 600 by 430 and to 606 by 98.
 */
const card = 'ui/tongyong/card.png';
/**
 * The dark strip that keeps white text readable. It is stretched to each place, from 96 by 40
 * under a shelf's level to 330 by 78 under a tip.
 */
const night = 'ui/tongyong/night.png';
/** Where the room begins on the page, and where its shelves stand in it. */
const ROOM = 150;
/**
 * Left and top of each shelf inside the room, with indexes from 0. Add ROOM for the page: the
 * first row, at 262, stands at 412. The rows leave 262 + 208 = 470 up to 504 free, because the
 * sales strip sticks out 30 above its shelf and so reaches up to 474. The index also picks the
 * state a shelf is drawn in, with 4 as the empty one and 5 as the locked one. A seventh entry
 * would not appear by itself, since the page lists the indexes 0 to 2 and 3 to 5 by hand.
 */
const shelves = [
  [7, 262],
  [262, 262],
  [518, 262],
  [7, 504],
  [262, 504],
  [518, 504],
] as const;

/**
 * Lifts the hint by 10 up to frame 10 and sets it down again by frame 20. It ends on the value it
 * began with, so a repeat joins without a jump. The track finds its target by name, so renaming
 * image_hint in the shelf means renaming it here too. Every shelf gets this animation, though only
 * the first is drawn with its hint visible.
 */
const bounce = {
  auto: true,
  tracks: { 'image_hint.dy': { 0: 0, 10: [-10, 'sineOut'], 20: [0, 'sineIn'] } },
} as const;

/** A shelf: what it sells, or what it takes to use it. */
const Shelf = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[...shelves[i], 196, 208]} animations={{ ani1: bounce }}>
    <Image name="image_di" skin={`${folder}tu_hj1.png`} at={[0, 0, 196, 208]} />
    <Image name="image_cp" skin={`ui/icon/cp_${i + 3}.jpg`} at={[51, 32, 94, 94]} visible={i < 4} />
    <Image name="image_add" skin={`${folder}btn_tj.png`} at={[46, 28, 104, 104]} visible={i === 4} />
    <Image name="image_label" skin="ui/tongyong/tu_bq4.png" at={[12, 106, 84, 42]} visible={i === 2} />
    <Box name="box_star" at={[14, 118, 168, 32]} visible={i === 1}>
      {[0, 1, 2, 3, 4, 5].map((star) => (
        <Image name={`star${star}`} skin="ui/tongyong/xing1_1.png" at={[28 * star, 0, 30, 30]} />
      ))}
    </Box>
    <Box name="box_info" at={[0, 148, 196, 50]} visible={i < 4}>
      <Image skin={night} at={[18, 4, 96, 40]} />
      <Label name="txt_lv" look="white" fontSize={24} align="center" at={[18, 4, 96, 38]} sample="LV.3" />
      <Image name="image_up" skin={`${folder}tu_sj.png`} at={[122, 0, 48, 48]} visible={i === 0} />
    </Box>
    <Box name="box_sale" at={[-6, -30, 208, 42]} visible={i < 4}>
      <Image skin={night} at={[0, 0, 208, 42]} />
      <Label
        name="txt_sale"
        look="white"
        fontSize={24}
        align="center"
        at={[6, 0, 196, 40]}
        sample="总销量：12.8万"
      />
    </Box>
    <Image name="image_min" skin={`${folder}tu_zd.png`} at={[2, 26, 76, 40]} visible={i === 3} />
    <Image name="image_lock" skin={`${folder}tu_hj1_h.png`} at={[0, 0, 196, 208]} visible={i === 5} />
    <Image name="image_chain" skin="ui/tongyong/tu_suo.png" at={[58, 54, 80, 80]} visible={i === 5} />
    <Box name="box_buy" at={[4, 54, 188, 132]} visible={false}>
      <Image skin={`${folder}tu_gm.png`} at={[10, 66, 168, 66]} />
      <Image skin="ui/tongyong/tu_suo.png" at={[64, 0, 60, 60]} />
      <Image name="image_cost" skin="ui/icon/item_19.png" at={[18, 72, 48, 48]} />
      <Label name="txt_cost" look="white" align="center" at={[66, 70, 104, 50]} sample="2000" />
    </Box>
    <Image name="image_hint" skin={`${folder}tu_kgh.png`} at={[128, 18, 72, 72]} visible={i === 0} />
  </View>
);

/** A bill that flies out of the till. */
const cash = {
  fps: 24,
  tracks: {
    'img_cash.dy': { 0: 0, 18: [-110, 'sineOut'] },
    'img_cash.alpha': { 0: 0, 3: 1, 14: 1, 20: 0 },
    'img_cash.scale': { 0: 0.5, 8: [1.1, 'backOut'], 18: 1 },
    'img_plus.dy': { 0: 0, 18: [-110, 'sineOut'] },
    'img_plus.alpha': { 0: 0, 3: 1, 14: 1, 20: 0 },
  },
} as const;

/**
 * Rocks the chest button with swings that shrink from 9 to 7 to 5 degrees and come to rest at
 * frame 20. The second 0, at frame 44, adds 24 still frames, so that a repeat reads as separate
 * shakes and not as constant wobbling. Unlike the hint's animation it is not marked auto. The page
 * registers it as ani_get, and that is the name to play it by.
 */
const ready = {
  tracks: {
    'btn_get.angle': { 0: 0, 4: -9, 8: 9, 12: -7, 16: 5, 20: 0, 44: 0 },
  },
} as const;

/**
 * A note that stays hidden until its box is made visible. The same text is used in two ways: with
 * a label name it is only the sample for a text to be set later, and without one it is the fixed
 * text of the note. The text is inset by 14 on both sides, 14 + 302 + 14 = 330, and wraps within
 * that width.
 */
const Tip = ({
  name,
  label,
  at,
  text,
}: {
  /**
   * Name of the whole box, which is the part to show or hide.
   */
  name: string;
  /**
   * Give it only when the text changes while the page is open, as for the two buffs. Leaving it
   * out makes the text fixed and the label nameless.
   */
  label?: string;
  /**
   * Left and top only, as the size is the same for every tip. The pair is spread in front of 330
   * and 78, so a longer tuple would push the size out of place.
   */
  at: [number, number];
  /**
   * Keep it to what two lines can hold, since the label is 76 high with a font size of 24.
   */
  text: string;
}) => (
  <Box name={name} at={[...at, 330, 78]} visible={false}>
    <Image skin={night} at={[0, 0, 330, 78]} />
    <Label
      name={label}
      look="white"
      fontSize={24}
      align="center"
      wordWrap
      at={[14, 0, 302, 76]}
      {...(label ? { sample: text } : { text })}
    />
  </Box>
);

/** A record store with its customers, and what the city asks of all stores. */
export default (
  <Page animations={{ ani_get: ready }}>
    <Image name="image_bg" skin={`${folder}bg_md1.jpg`} at={[0, -160, 720, 1600]} />
    <Box name="box_floor" at={[0, ROOM, 720, 940]} mouseThrough>
      <Box name="box_slots" at={[0, 0, 720, 940]} mouseThrough>
        {[0, 1, 2].map((i) => (
          <Shelf i={i} />
        ))}
      </Box>
      <Sprite name="bottom_sp" at={[0, 0, 720, 940]} mouseEnabled={false} mouseThrough />
      <Box name="box_slots1" at={[0, 0, 720, 940]} mouseThrough>
        {[3, 4, 5].map((i) => (
          <Shelf i={i} />
        ))}
      </Box>
      <Sprite name="top_sp" at={[0, 0, 720, 940]} mouseEnabled={false} mouseThrough />
      <View name="view_money" at={[310, 700, 100, 90]} animations={{ ani1: cash }} visible={false}>
        <Image name="img_cash" skin="ui/icon/item_19.png" at={[0, 10, 70, 70]} middle />
        <Label
          name="img_plus"
          look="good"
          fontSize={36}
          text="+"
          stroke={4}
          strokeColor="#fff"
          at={[72, 20, 30, 50]}
        />
      </View>
    </Box>
    <Box name="box_shop" at={[0, ROOM, 720, 180]} mouseThrough>
      <Image name="image_sign" skin={`${folder}tu_zp1.png`} at={[12, 30, 330, 90]} />
      <Label
        name="txt_name"
        look="white"
        fontSize={32}
        stroke={5}
        align="center"
        at={[64, 44, 226, 58]}
        sample="街角唱片铺"
      />
      <Image skin={night} at={[26, 120, 236, 50]} />
      <Image skin="ui/icon/item_19.png" at={[14, 118, 54, 54]} />
      <Label name="txt_xiaoyi" look="white" align="center" at={[68, 122, 188, 46]} sample="1800/小时" />
      <Button name="btn_add" skin="help" at={[258, 108]} scale={0.95} />
      <Image name="img_buff0" skin={`${folder}tu_yk.png`} at={[648, 36, 64, 64]} mouseEnabled />
      <Image name="img_buff1" skin={`${folder}tu_vip.png`} at={[648, 110, 64, 64]} mouseEnabled />
    </Box>
    <Box name="box_lock" at={[60, 440, 600, 430]} visible={false}>
      <Image skin={card} at={[0, 0, 600, 430]} />
      <Icon picture="locked" size={130} at={[235, 26]} />
      <Label name="txt_lock_name" look="heading" align="center" at={[30, 158, 540, 54]} sample="民谣小馆" />
      <RichText name="txt_lock" align="center" at={[30, 216, 540, 44]} sample="开启浙江后可解锁" />
      <RichText name="txt_lock_add" align="center" at={[30, 262, 540, 44]} sample="基础效益+7200/小时" />
      <Label
        name="txt_far"
        look="soft"
        text="走遍更多省份，就能开更大的唱片店！"
        align="center"
        at={[30, 332, 540, 50]}
        visible={false}
      />
      <Box name="box_cost" at={[90, 320, 420, 90]}>
        <Image skin={night} at={[10, 20, 170, 48]} />
        <Image skin="ui/icon/item_1.png" at={[0, 16, 54, 54]} />
        <Label name="txt_cost" look="white" align="center" at={[56, 20, 120, 46]} sample="300" />
        <Button name="btn_buy" label="开 店" skin="green" at={[200, 0]} />
      </Box>
    </Box>
    <Button name="btn_pre" skin="prev" at={[12, 936]} />
    <Badge name="img_red_pre" at={[64, 926]} visible={false} />
    <Button name="btn_next" skin="next" at={[632, 936]} />
    <Badge name="img_red_next" at={[686, 926]} visible={false} />
    <Tip name="box_tip" at={[40, 330]} text="艺人宣传、月卡与VIP都能提升门店效益" />
    <Tip name="box_buff0" label="txt_buff0" at={[376, 254]} text="门店效益+30%" />
    <Tip name="box_buff1" label="txt_buff1" at={[376, 330]} text="门店效益+10%" />
    <Box name="box_fans" at={[0, 330, 720, 84]} mouseThrough />
    <Box name="box_top" at={[0, 0, 720, 176]} mouseThrough>
      <MoneyBar at={[16, 12]} />
      <Box name="box_0" at={[14, 76, 606, 98]}>
        <Image skin={card} at={[0, 0, 606, 98]} />
        <Label name="txt_province" look="heading" fontSize={30} at={[26, 8, 170, 42]} sample="浙江" />
        <Label look="soft" text="进度" at={[204, 10, 56, 40]} />
        <Label name="txt_pro" look="price" at={[262, 8, 90, 42]} sample="33%" />
        <ProgressBar name="pro" at={[22, 50, 468, 38]} sample={0.6} />
        <Label
          name="txt_sale"
          look="white"
          fontSize={24}
          align="center"
          at={[28, 50, 456, 36]}
          sample="总销量：1.2万/2.2万"
        />
        <Button name="btn_get" skin="ui/baoxiang/tu_bx3.png" at={[504, 2, 92, 92]} middle />
        <Box name="box_boss" at={[498, -2, 104, 100]} mouseEnabled visible={false}>
          <Image skin="ui/tongyong/rays.png" at={[-8, -8, 118, 118]} />
          <Image name="image_boss" skin="ui/icon/star_8.png" at={[10, 0, 84, 84]} />
          <Label
            name="txt_boss"
            look="white"
            fontSize={24}
            align="center"
            at={[-20, 66, 144, 34]}
            sample="街头唱片商"
          />
        </Box>
      </Box>
      <Box name="box_1" at={[14, 76, 606, 98]} visible={false}>
        <Image skin={card} at={[0, 0, 606, 98]} />
        <Icon picture="trophy" size={72} at={[30, 12]} />
        <Label look="heading" align="center" text="我们的唱片传遍全国！" at={[108, 0, 470, 94]} />
      </Box>
      <CloseButton at={[632, 76]} />
    </Box>
    <Box name="box_bottom" at={[0, 1092, 720, 188]} mouseThrough>
      <Box at={[8, -2, 250, 56]}>
        <Image skin={night} at={[0, 0, 210, 52]} />
        <CheckBox name="check_sale" label="显示销量" labelColors="#ffffff,#ffffff,#ffffff" at={[10, 4]} />
      </Box>
      <Button name="image_doubt" skin="help" at={[640, -20]} />
      <Button name="btn_yl" skin={`${folder}btn_yl.png`} at={[14, 54]} />
      <Button name="btn_mrtz" skin={`${folder}btn_mrtz.png`} at={[156, 54]} />
      <Button name="btn_xc" skin={`${folder}btn_xc.png`} at={[298, 54]} />
      <Button name="btn_yrgl" skin={`${folder}btn_yrgl.png`} at={[440, 54]} />
      <Button name="btn_rank" skin={`${folder}btn_phb.png`} at={[582, 54]} />
    </Box>
  </Page>
);
