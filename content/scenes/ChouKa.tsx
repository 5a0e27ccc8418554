/*
 * Builds the draw hall: two pool posters, a strip with tips, the progress towards cumulative
 * rewards, two draw buttons and shortcuts to the shops. Pool and Draw take an index that goes into
 * their node names. Animation tracks address nodes by those names as plain strings, so renaming a
 * node means changing its track as well. In you2, pool 0 shrinks to 0.94 over 10 frames while pool
 * 1 grows to 1. The boxes box_super and box_ways overlap at the top, and both let touches through
 * where they are empty, so the later one does not block what lies beneath.
 */
import {
  Box,
  Button,
  Counter,
  Digits,
  Image,
  ItemCell,
  Label,
  MoneyBar,
  ProgressBar,
  Screen,
  shaking,
  View,
} from '../kit';

/**
 * Skin of the cumulative reward box only; the tip strip above it uses a dark one. In blink, below,
 * the sparks start 9 frames apart: spark 0 peaks at frame 16, spark 1 at 25 and spark 2 at 34. All
 * are invisible again by frame 60, which hides the jump of the angle from 180 back to 0 when the
 * animation repeats.
 */
const card = 'ui/tongyong/card.png';

/** Stars that blink on a poster. */
const blink = {
  fps: 24,
  tracks: Object.fromEntries(
    [0, 1, 2].flatMap((i) => [
      [`img_spark${i}.alpha`, { 0: 0, [8 + i * 9]: 0, [16 + i * 9]: 1, [28 + i * 9]: 0, 60: 0 }],
      [`img_spark${i}.angle`, { 0: 0, 60: 180 }],
    ]),
  ),
};

/**
 * The index of a pool is its identity: it picks the pictures btn_chi and btn_ren and ends the
 * names box_type and view_type, so swapping the entries moves titles and places but not the art.
 * Posters are 336 wide, so the first ends at 352, the second starts 16 later at 368 and ends at
 * 704, which leaves a margin of 16 on the 720 wide screen. Pool 0 counts as chosen at first, as
 * its frame img_kuang is the visible one; the frame sticks out by 6 on each side.
 */
const pools = [
  { title: '艺人招募', x: 16, themed: false },
  { title: '主题招募', x: 368, themed: true },
];

/** A pool as a poster that can be chosen. */
const Pool = ({ i }: { i: number }) => (
  // Taps make the poster itself spring; what turns from one pool to the other is its place.
  <Box name={`box_type_${i}`} at={[pools[i].x, 262, 336, 436]} middle>
    <View name={`view_type_${i}`} at={[0, 0, 336, 436]} animations={{ ani1: blink }}>
      <Button
        name="btn_bg"
        skin={`ui/chouka/btn_chi${i}.png`}
        stateNum={3}
        lastLook="selected"
        at={[0, 0, 336, 436]}
      />
      <Button
        name="btn_girl"
        skin={`ui/chouka/btn_ren${i}.png`}
        stateNum={3}
        lastLook="selected"
        at={[8, 26, 320, 370]}
        mouseEnabled={false}
      />
      {[
        [34, 40, 46],
        [262, 84, 58],
        [60, 224, 38],
      ].map(([x, y, size], spark) => (
        <Image
          name={`img_spark${spark}`}
          skin="ui/icon/wp_sparkles.png"
          at={[x, y, size, size]}
          middle
          alpha={0}
        />
      ))}
      <Label
        night={[30, 364, 276, 58]}
        fontSize={32}
        align="center"
        text={pools[i].title}
        at={[30, 364, 276, 56]}
      />
      {[0, 1].map((state) => (
        <Box name={`image_type_bg_${state}`} at={[48, 14, 240, 70]} visible={false}>
          <Image
            name={`image_type_${state}`}
            skin="ui/chouka/tu_fg1.png"
            at={[0, 0, 240, 66]}
            alpha={state ? 1 : 0.7}
          />
        </Box>
      ))}
      <Image name="img_kuang" skin="ui/chouka/tu_kuang.png" at={[-6, -6, 348, 448]} visible={i === 0} />
    </View>
  </Box>
);

/** What a draw costs, over its button. */
const Draw = ({ i }: { i: 0 | 1 }) => (
  <Box at={[i ? 376 : 36, 1016, 308, 190]}>
    <Button
      name={i ? 'btn_ten' : 'btn_one'}
      label={i ? '招募十次' : '招募一次'}
      skin={i ? 'primary' : 'secondary'}
      width={300}
      at={[4, 60]}
    />
    <Counter
      image={`img_cost_${i}`}
      icon="ui/icon/wp_ticket.png"
      label={`lab_cost_${i}`}
      colored
      at={[56, 4]}
      sample={i ? '14/10' : '免费'}
    />
    <Box name={`box_discount_${i}`} at={[232, 36, 80, 60]} visible={false} mouseEnabled={false}>
      <Image skin="ui/chouka/tu_zhe.png" at={[0, 0, 80, 60]} />
      <Digits name={`font_dis_${i}`} value="9" at={[6, 16, 40, 30]} />
    </Box>
  </Box>
);

/**
 * A small button with a picture on its left, for the row above the posters. The name goes to the
 * button and not to the box around it, so that is the node to look up. The picture lies over the
 * button and ignores the mouse, otherwise it would catch taps meant for the button, and the
 * padding of 52 keeps room for it beside the text. At x 352 and 532 the two shortcuts leave a gap
 * of 8 and end at 704, in line with the right poster; they end at 254, just above the posters at
 * 262.
 */
const Shortcut = ({
  name,
  text,
  picture,
  x,
}: Record<'name' | 'text' | 'picture', string> & { x: number }) => (
  <Box at={[x, 178, 172, 76]}>
    <Button name={name} skin="small_green" label={text} labelSize={22} labelPadding="0,4,8,52" width={172} />
    <Image skin={`ui/icon/wp_${picture}.png`} at={[4, 6, 54, 54]} mouseEnabled={false} />
  </Box>
);

/** The hall where artists are drawn. */
export default (
  <Screen
    title="艺人招募"
    money={<MoneyBar at={[16, 12]} />}
    background="ui/chouka/bg_foyer.jpg"
    animations={{
      deng: {
        fps: 24,
        tracks: { 'img_lamps.alpha': { 0: 0.35, 20: [0.95, 'sineInOut'], 40: [0.35, 'sineInOut'] } },
      },
      you1: { fps: 24, tracks: { 'img_lamps.scaleX': { 0: 1, 20: 1.04, 40: 1 } } },
      you2: {
        fps: 30,
        tracks: {
          'box_type_0.scale': { 0: 1, 10: [0.94, 'sineInOut'] },
          'box_type_1.scale': { 0: 0.94, 10: [1, 'backOut'] },
        },
      },
    }}
  >
    <Image
      name="img_lamps"
      skin="ui/tongyong/rays.png"
      at={[-40, 60, 800, 800]}
      middle
      alpha={0.5}
      blendMode="add"
    />
    <Box name="box_super" at={[0, 0, 720, 1280]} mouseThrough>
      {[0, 1].map((i) => (
        <Pool i={i} />
      ))}
      <Box at={[16, 712, 688, 104]}>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 688, 104]} />
        <Box name="box_normal_tip" at={[0, 0, 500, 104]}>
          <Label
            look="white"
            wordWrap
            text={'首次招募与每次十连招募\n必得SR或以上艺人'}
            at={[28, 8, 470, 88]}
            fontSize={26}
          />
        </Box>
        <Box name="box_activity_tip" at={[0, 0, 360, 104]} visible={false}>
          <Label
            name="txt_activity_title"
            look="white"
            color="#ffe27a"
            fontSize={30}
            at={[28, 8, 330, 44]}
            sample="国风幻想"
          />
          <Label
            name="txt_activity_end"
            look="white"
            fontSize={24}
            at={[28, 54, 330, 40]}
            sample="下次刷新：05:30:12"
          />
        </Box>
        <Box name="box_activity" at={[356, 14, 156, 76]} visible={false}>
          <Button name="box_up" label="换主题" skin="small_green" width={150} at={[0, 4]} />
        </Box>
        <Button name="box_reward" label="奖励预览" skin="small_blue" width={160} at={[514, 18]} />
      </Box>
      <Box at={[16, 828, 688, 150]}>
        <Image skin={card} at={[0, 0, 688, 150]} />
        <View
          name="view_lj"
          at={[20, 14, 120, 120]}
          mouseEnabled
          animations={{
            wei: shaking('image_icon'),
          }}
        >
          <Image name="image_icon" skin="ui/baoxiang/tu_bx1.png" at={[0, 0, 120, 120]} middle />
        </View>
        <Label look="heading" fontSize={28} text="累计招募奖励" at={[160, 20, 320, 48]} />
        <ProgressBar name="progressBar_jd" tone="pink" value={0.4} at={[160, 80, 490, 40]} />
        <Label
          name="lab_lj_jd"
          look="white"
          fontSize={24}
          align="center"
          at={[160, 78, 490, 40]}
          sample="4/10"
        />
      </Box>
      <Box name="box_fl" at={[36, 982, 308, 40]} mouseThrough>
        <Label
          name="lab_time"
          look="white"
          fontSize={24}
          align="center"
          at={[0, 0, 308, 38]}
          sample="05:30:12后免费"
        />
      </Box>
      <Box name="box_normal" at={[36, 982, 308, 40]} mouseThrough />
      <Draw i={0} />
      <Draw i={1} />
      <Button name="btn_pre" skin="prev" at={[0, 440]} visible={false} />
      <Button name="btn_next" skin="next" at={[640, 440]} visible={false} />
      <Box name="box_reward_pre" at={[120, 716, 230, 116]} visible={false}>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 230, 116]} />
        <ItemCell name="item_pre_0" size={84} at={[20, 16]} />
        <ItemCell name="item_pre_1" size={84} at={[124, 16]} />
      </Box>
    </Box>
    <Box name="box_ways" at={[0, 0, 720, 260]} mouseThrough>
      <Box name="box_chouka" at={[16, 184, 236, 60]} mouseEnabled>
        <Counter icon="ui/icon/item_37.png" label="lab_dollar" add at={[0, 4]} sample="1280" />
      </Box>
      <Shortcut name="btn_shop1" text="积分商店" picture="shopping-bags" x={352} />
      <Shortcut name="btn_shop" text="资料商店" picture="scroll" x={532} />
    </Box>
  </Screen>
);
