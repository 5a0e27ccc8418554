/*
 * Shows a piece of furniture with its picture, effect and price, and keeps three buttons for
 * buying, placing and already placed on one spot. Just the buying one is visible at first. The
 * lock text, hidden too, runs across the price and the buttons, so both need hiding when it
 * appears.
 */
import { Button, Counter, Image, Label, RichText, View } from '../../kit';

/**
 * Shared so that switching buttons moves nothing; the right edge falls at 182 + 144 = 326, 14
 * short of the card's 340.
 */
const button = { x: 182, y: 238, width: 144 } as const;

/** A piece of furniture for sale. */
export default (
  <View width={340} height={320}>
    <Image name="image_bg" skin="ui/zhuangxiu/tu_zxdk1.png" at={[0, 0, 340, 320]} />
    <Label name="label_name" look="heading" fontSize={28} at={[20, 12, 200, 40]} sample="青春绿植角" />
    <Label name="label_type" look="soft" align="right" at={[200, 12, 120, 40]} sample="录制部" />
    <Image name="img_photo" skin="ui/zhuangxiu_jj/f1_2.png" at={[90, 56, 160, 130]} />
    <RichText
      name="label_effect"
      fontSize={24}
      align="center"
      at={[10, 192, 320, 40]}
      sample="购买效益+3600/时"
    />
    <Counter
      name="box_cost"
      icon="ui/icon/item_19.png"
      image="img_cost"
      label="lab_cost"
      scale={0.84}
      at={[12, 250]}
      sample="5.2万"
    />
    <Button name="btn_buy" label="购 买" skin="small" {...button} />
    <Button name="btn_fz" label="放 置" skin="small_green" visible={false} {...button} />
    <Button name="btn_used" label="已放置" skin="small" disabled visible={false} {...button} />
    <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[142, 92]} visible={false} />
    <RichText
      name="label_lock"
      look="white"
      fontSize={24}
      align="center"
      at={[10, 246, 320, 50]}
      visible={false}
      sample="中型企业解锁家具"
    />
  </View>
);
