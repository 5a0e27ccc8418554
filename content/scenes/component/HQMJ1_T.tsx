/*
 * Lays out a card with the item and its amount at the left, texts in the middle, and a price above
 * a button at the right. Two buttons and two hidden background pictures share the node tree, so
 * filling the card means choosing what is shown.
 */
import { Box, Button, Icon, Image, Label, View } from '../../kit';

/**
 * Both buttons take this one place and both start visible, so one must be hidden or the two
 * overlap. The x and width match the price box, which ends at y 64 and so leaves 8 above the
 * button.
 */
const button = { x: 440, y: 72, width: 136 } as const;

/** A way to banknotes. What the game draws behind it is hidden: the card says enough. */
export default (
  <View width={588} height={164}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 588, 164]} />
    <Image name="image_bg_1" skin="ui/huoquchaopiao/tu_3.png" at={[0, 0, 588, 164]} visible={false} />
    <Image name="image_title" skin="ui/huoquchaopiao/tu_jx1_1.png" at={[0, 0, 240, 48]} visible={false} />
    <Image skin="ui/tongyong/inset.png" at={[16, 18, 116, 124]} />
    <Image name="image_cost" skin="ui/icon/item_19.png" at={[34, 24, 80, 80]} />
    <Label
      name="txt_num"
      look="price"
      fontSize={24}
      align="center"
      at={[16, 102, 116, 36]}
      sample="X12.8万"
    />
    <Label name="txt_title" look="heading" fontSize={28} at={[148, 14, 250, 40]} sample="钞票兑换" />
    <Label
      name="txt_desc"
      look="soft"
      wordWrap
      valign="top"
      at={[148, 56, 290, 44]}
      sample="获取4小时的企业效益钞票"
    />
    <Label
      night={[148, 104, 190, 38]}
      name="txt_have"
      fontSize={24}
      align="center"
      at={[148, 103, 190, 38]}
      sample="限购：1/3"
    />
    <Box name="box_cost" at={[440, 16, 136, 48]}>
      <Image skin="ui/tongyong/night.png" at={[16, 2, 120, 44]} />
      <Icon picture="gem-stone" size={44} at={[0, 2]} />
      <Label name="txt_cost" look="white" align="center" at={[46, 2, 86, 44]} sample="120" />
    </Box>
    <Button name="btn_buy" label="兑 换" skin="small" {...button} />
    <Button name="btn_use" label="使 用" skin="small_green" {...button} />
    <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 588, 164]} visible={false} />
  </View>
);
