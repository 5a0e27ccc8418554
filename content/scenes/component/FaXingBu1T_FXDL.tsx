/*
 * Combines a disc half hidden behind a record cover, three item cells, and a strip at the bottom
 * that has two forms. The progress box and the length label occupy the same strip, and the label
 * starts hidden, so whoever fills the card shows one and hides the other.
 */
import {
  Box,
  Button,
  Counter,
  Image,
  ItemCell,
  Label,
  ProgressBar,
  RecordIcon,
  RichText,
  View,
} from '../../kit';

/**
 * A full turn takes 120 frames at 30 fps, which is 4 seconds, and 360 degrees looks like 0, so the
 * loop has no visible seam.
 */
const turn = { auto: true, fps: 30, tracks: { 'image_disc.angle': { 0: 0, 120: 360 } } } as const;

/** A release: the record with what it will bring, how far it is, and the price of its end. */
export default (
  <View width={692} height={208} animations={{ ani_disc: turn }}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 208]} />
    <Box name="image_disc" at={[76, 32, 144, 144]} middle>
      <Image skin="ui/luzhi/disc.png" at={[0, 0, 144, 144]} />
    </Box>
    <RecordIcon name="view_cp" size={152} at={[18, 28]} />
    <RichText name="txt_name" look="heading" fontSize={28} at={[236, 12, 250, 44]} sample="霓虹心跳" />
    <Image name="image_state" skin="ui/tongyong/item_pingduan4.png" at={[12, 8, 88, 48]} />
    {[0, 1, 2].map((i) => (
      <ItemCell name={`grid${i}`} size={76} at={[236 + 84 * i, 58]} />
    ))}
    <Box name="box_xfing" at={[232, 142, 450, 56]}>
      <ProgressBar name="pro" tone="green" at={[0, 8, 262, 36]} sample={0.6} />
      <Label
        name="txt_time"
        look="white"
        fontSize={24}
        align="center"
        at={[0, 6, 262, 36]}
        sample="00:12:35"
      />
    </Box>
    <Label name="txt_len" look="soft" at={[236, 146, 250, 44]} visible={false} sample="时长：20m" />
    <Counter icon="ui/icon/item_1.png" label="txt_num" colored at={[492, 38]} sample="15" />
    <Button name="btn_quick" label="立即完成" skin="small_green" width={164} at={[512, 104]} />
  </View>
);
