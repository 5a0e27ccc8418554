/*
 * Holds two faces on one card: box_base with an artist's portrait, name and four attributes, and
 * box_go with an invitation to recruit. Only box_base is visible at first; switching means showing
 * one and hiding the other, as they fill the same rectangle and would overlap. The badge belongs
 * to box_base and disappears with it. The attributes stand 120 apart from 196, so the last ends at
 * 674, exactly where the inset behind them ends, and their numbers shrink to stay in their 76 wide
 * labels.
 */
import { ArtistStars, Badge, Box, Button, Image, Label, View } from '../../kit';

/**
 * Shared by the card and both faces, and equal to the View's size, so that switching faces moves
 * nothing.
 */
const whole = { at: [0, 0, 692, 188] } as const;

/** One of the player's artists, or the way to another one. */
export default (
  <View width={692} height={188}>
    <Image skin="ui/tongyong/card.png" {...whole} />
    <Box name="box_base" {...whole}>
      <Image name="image_quality" skin="ui/yiren1/tu_tx2_5.png" at={[20, 12, 148, 148]} />
      <Image name="image_head" skin="ui/icon/star_15.png" at={[28, 20, 132, 132]} />
      <Image name="image_rate" skin="ui/tongyong/pzk_yr5.png" at={[18, 10, 152, 152]} />
      <Image name="image_type" skin="ui/tongyong/tu_sf1.png" at={[12, 4, 48, 48]} />
      <ArtistStars name="view_stars" scale={0.82} at={[24, 146]} />
      <Label name="txt_name" look="heading" fontSize={28} at={[190, 14, 440, 44]} sample="Lv.36 洛依依" />
      <Label name="txt_ability" look="price" fontSize={26} at={[190, 56, 440, 40]} sample="能力值:12850" />
      <Image skin="ui/tongyong/inset.png" at={[186, 104, 488, 60]} />
      {[0, 1, 2, 3].map((i) => (
        <Box name={`box_attr${i}`} at={[196 + 120 * i, 112, 118, 44]}>
          <Image name={`img_attr${i}`} skin="ui/tongyong/item_1.png" at={[0, 3, 38, 38]} />
          <Label name={`txt_attr${i}`} fontSize={24} overflow="shrink" at={[42, 0, 76, 44]} sample="3250" />
        </Box>
      ))}
      <Badge name="image_0" at={[654, -4]} />
    </Box>
    <Box name="box_go" {...whole} visible={false}>
      <Image skin="ui/tongyong/wpk_3.png" at={[24, 24, 132, 132]} />
      <Image skin="ui/tongyong/tu_jia1.png" at={[54, 54, 72, 72]} />
      <Label look="heading" fontSize={28} text="更多艺人" at={[190, 38, 260, 44]} />
      <Label look="soft" text="寻找下一位明日之星" at={[190, 88, 280, 40]} />
      <Button name="btn_go" label="去招募" skin="small_green" width={170} at={[498, 54]} />
    </Box>
  </View>
);
