/*
 * Lays out a weekly card as it looks before it is bought: the card with its price, two groups of
 * rewards, a note and a button. What belongs to the later state is already there but starts
 * hidden, in or across the place of its counterpart: btn_get on btn_buy, txt_day_count on
 * txt_buy_tip, and box_day across the two headings. Showing one of these therefore means hiding
 * the other, or they overlap. image_bg_0 and image_bg_1 have the same rectangle and differ in
 * order only, one before the card's picture and one after it.
 */
import { Box, Button, Digits, Image, ItemCell, Label, RichText, View } from '../../kit';
import { priceSheet } from '../../kit/look/funds';

/**
 * Puts two cells side by side and adds _0 and _1 to the name, so item_gift gives item_gift_0 and
 * item_gift_1. A step of 126 leaves 18 between cells of 108, and the pair ends at 126 + 108 = 234,
 * which is the width of both boxes that hold it. Places count from the enclosing box, so the two
 * uses can leave x at 0.
 */
const Cells = ({ name, x = 0 }: { name: string; x?: number }) => (
  <>
    {[0, 1].map((i) => (
      <ItemCell name={`${name}_${i}`} size={108} at={[x + 126 * i, 0]} />
    ))}
  </>
);

/** A card that pays on each day of the week. */
export default (
  <View width={720} height={980}>
    <Box at={[0, 0, 720, 980]} centerY={0} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[24, 64, 672, 880]} />
      <Image skin="ui/tongyong/rays.png" at={[120, 30, 480, 480]} alpha={0.6} />
      <Box name="image_bg_0" at={[140, 110, 440, 260]} mouseEnabled={false} />
      <Image skin="ui/qirizhuli/tu_zhouka.png" at={[150, 120]} />
      <Box name="image_bg_1" at={[140, 110, 440, 260]} mouseEnabled={false} />
      <Image skin="ui/tongyong/night.png" at={[396, 294, 156, 56]} />
      <Digits
        name="font_cost"
        skin="ui/yirenjijin/font_jg.png"
        sheet={priceSheet}
        align="center"
        at={[396, 291, 156, 62]}
        sample="¥28"
      />
      <Label
        name="txt_desc"
        align="center"
        wordWrap
        at={[60, 396, 600, 76]}
        sample="购买后立得大礼，七天内每日再领一份奖励！"
      />
      <Box at={[54, 484, 612, 236]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 612, 236]} />
        <Box name="box_rewards" at={[30, 76, 552, 130]}>
          <Box name="box_gift" at={[0, 0, 234, 108]}>
            <Cells name="item_gift" />
          </Box>
          <Box name="box_day_item" at={[300, 0, 234, 108]}>
            <Cells name="item_day" />
          </Box>
        </Box>
        <Label name="image_bag_tip" look="heading" text="购买立得" align="center" at={[30, 16, 234, 48]} />
        <Label name="txt_day_tip" look="heading" text="每日可领" align="center" at={[330, 16, 234, 48]} />
        <Box name="box_day" at={[206, 16, 200, 48]} visible={false}>
          <Label look="heading" text="第" align="right" at={[0, 0, 70, 48]} />
          <Digits name="image_day" align="center" value="1" at={[74, 0, 52, 38]} />
          <Label look="heading" text="天" at={[130, 0, 70, 48]} />
        </Box>
      </Box>
      <Box name="box_note" at={[120, 734, 480, 50]}>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 480, 50]} />
        <RichText
          name="txt_buy_tip"
          look="white"
          align="center"
          wordWrap={false}
          at={[20, 2, 440, 44]}
          sample="当前购买可一次性领取<span style='color:#98ff6f'>3天奖励</span>"
        />
        <Label
          name="txt_day_count"
          look="white"
          align="center"
          at={[20, 2, 440, 46]}
          sample="每日领取（2/7）"
          visible={false}
        />
      </Box>
      <Button name="btn_buy" label="购 买" width={300} at={[210, 806]} />
      <Button name="btn_get" skin="ui/tongyong_huodong/btn_lq.png" at={[210, 806]} visible={false} />
      <Label
        name="txt_time"
        look="white"
        fontSize={24}
        align="left"
        at={[24, 20, 340, 40]}
        sample="剩余时间：5天03时"
      />
    </Box>
  </View>
);
