/*
 * Stacks the steps of a draw as layers on one page. The hall in box_eff shows from the start,
 * while the cards in box_item_1, the tap hint and the artist in box_star_1 begin hidden. The page
 * owns the motions shou and shuaguang, and box_star_1 carries its own jinchang. Tracks find their
 * targets by name, so renaming img_hand or img_shine means changing the tracks as well. The card
 * and hall layers begin at y -160, and their inner boxes at y 160 cancel that shift, so their
 * contents use page coordinates.
 */
import { Box, Button, Counter, Digits, Image, Label, Page, View } from '../kit';
import { entrance, Reveal } from '../kit/reveal';

/** Ten cards in three rows; two more would lie below. */
const places = [3, 4, 3, 2].flatMap((count, row) =>
  Array.from({ length: count }, (_, i) => [322 + (i - (count - 1) / 2) * 172, 262 + row * 232]),
);
/**
 * Entry i goes to card i of places, whose rows are centred on x 322: the row of four stands at 64,
 * 236, 408 and 580. Ten numbers serve twelve places, so the hidden cards 10 and 11 fall back to
 * star_4.png.
 */
const samples = [15, 4, 9, 20, 7, 12, 6, 16, 8, 10];
/**
 * One number picks both the backdrop and the rate image, which keeps them matched: card 3 gets
 * tu_ckdi6.png and pzk_yr6.png. Past the end both use 3.
 */
const qualities = [5, 3, 4, 6, 3, 4, 3, 5, 3, 4];

/**
 * The first and last keys are equal, so the 20 frames, two thirds of a second, can repeat without
 * a jump. At frame 10 the hand reaches its laid-out place and is smallest, which reads as a press.
 */
const tap = {
  fps: 30,
  tracks: {
    'img_hand.dx': { 0: 16, 10: [0, 'sineOut'], 20: [16, 'sineIn'] },
    'img_hand.dy': { 0: 20, 10: [0, 'sineOut'], 20: [20, 'sineIn'] },
    'img_hand.scale': { 0: 1.08, 10: 0.94, 20: 1.08 },
  },
} as const;

/** Light that runs over the artist. */
const shine = {
  fps: 30,
  tracks: {
    'img_shine.x': { 0: -420, 22: [900, 'sineInOut'] },
    'img_shine.alpha': { 0: 0, 3: 0.9, 18: 0.9, 22: 0, 40: 0 },
  },
} as const;

/** A draw: the doors of the hall, whoever comes out of them, and at last all that was drawn. */
export default (
  <Page background="ui/chouka/bg_draw.jpg" animations={{ shou: tap, shuaguang: shine }}>
    <Box name="box_item_1" at={[0, -160, 720, 1600]} mouseEnabled visible={false}>
      <Box name="box_cells" at={[0, 160, 720, 1280]} mouseThrough>
        {places.map(([x, y], i) => (
          <View
            name={`view_item_${i}`}
            view="kit.DrawCardUI"
            at={[x, y]}
            visible={i < 10}
            sample={{
              image_ava: `ui/icon/star_${samples[i] ?? 4}.png`,
              image_star_bg: `ui/chouka/tu_ckdi${qualities[i] ?? 3}.png`,
              image_rate: `ui/tongyong/pzk_yr${qualities[i] ?? 3}.png`,
            }}
          />
        ))}
      </Box>
    </Box>
    <Box name="box_eff" at={[0, -160, 720, 1600]} mouseEnabled>
      <Box name="box_hall" at={[0, 160, 720, 1280]} mouseThrough />
    </Box>
    <Box name="box_click_tip" at={[150, 860, 420, 170]} visible={false} mouseEnabled={false}>
      <Label
        night={[30, 0, 360, 56]}
        fontSize={28}
        align="center"
        text="点击撕开招募券"
        at={[30, 0, 360, 54]}
      />
      <Image name="img_hand" skin="ui/tongyong/shou.png" at={[190, 50]} />
    </Box>
    <View
      name="box_star_1"
      at={[0, 0, 720, 1280]}
      animations={{ jinchang: entrance }}
      visible={false}
      mouseEnabled
    >
      <Image skin="ui/chouka/tu_bj.jpg" at={[0, -160, 720, 1600]} mouseEnabled />
      <Reveal />
    </View>
    <Image
      name="img_shine"
      skin="ui/chouka/tu_guang.png"
      at={[-420, -160, 360, 1600]}
      alpha={0}
      blendMode="add"
      mouseEnabled={false}
    />
    <Box name="box_bottom" at={[0, 1090, 720, 170]} mouseThrough>
      <Button name="btn_sure" label="确 定" skin="secondary" width={250} at={[70, 60]} />
      <Button name="btn_once" label="再来一次" width={280} at={[376, 60]} />
      <Counter
        name="box_cost"
        image="img_type"
        icon="ui/icon/wp_ticket.png"
        label="lab_cost"
        colored
        at={[418, 4]}
        sample="14/10"
      />
      <Box name="box_discount_0" at={[614, 24, 80, 60]} visible={false}>
        <Image skin="ui/chouka/tu_zhe.png" at={[0, 0, 80, 60]} />
        <Digits name="font_dis" value="9" at={[6, 16, 40, 30]} />
      </Box>
    </Box>
    <Box name="box_top" at={[0, 0, 720, 110]} mouseThrough>
      <Button name="btn_skip" label="跳 过" skin="small_blue" width={140} at={[556, 20]} />
    </Box>
  </Page>
);
