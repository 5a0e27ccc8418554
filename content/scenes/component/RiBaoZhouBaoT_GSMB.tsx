/*
 * Lays out a row of 596 by 132 with a picture at the left, a description, and an item icon with
 * its count at the right. The badge, the trophy and the rank overlap at the left, and of these
 * only the badge starts visible. The stamp and image_sel start hidden too.
 */
import { Image, Label, RichText, View } from '../../kit';

/**
 * Dims image_sel to 0.45 at frame 15 and restores it at frame 30, one second at 30 fps; equal ends
 * let a repeat run without a jump. Only alpha changes, so the glow shows nothing while image_sel
 * is invisible.
 */
const glow = { fps: 30, tracks: { 'image_sel.alpha': { 0: 1, 15: 0.45, 30: 1 } } } as const;

/** Something that the company could reach within a week. */
export default (
  <View width={596} height={132} animations={{ ani_sel: glow }}>
    <Image name="image_bg" skin="ui/ribaozhoubao_ty/tu_mb.png" at={[0, 0, 596, 132]} />
    <Image name="image_rank_bg" skin="ui/tongyong/inset.png" at={[14, 12, 116, 104]} visible={false} />
    <Image name="image_badge" skin="ui/tongyong/item_pingduan3.png" at={[26, 40, 92, 46]} />
    <Image name="image_trophy" skin="ui/ribaozhoubao_ty/tu_jb2.png" at={[36, 14, 72, 72]} visible={false} />
    <Label
      name="txt_rank"
      fontSize={24}
      align="center"
      at={[16, 80, 112, 36]}
      visible={false}
      sample="八强"
    />
    <RichText name="txt_desc" fontSize={26} at={[142, 16, 334, 80]} sample="录制3张传唱以上的唱片" />
    <Image name="image_icon" skin="ui/icon/item_1.png" at={[486, 14, 88, 88]} />
    <Label name="txt_count" look="number" at={[476, 74, 98, 40]} sample="50" />
    <Image name="image_stamp" skin="ui/ribaozhoubao_ty/tu_wdc.png" at={[380, 80, 92, 46]} visible={false} />
    <Image name="image_sel" skin="ui/ribaozhoubao_ty/tu_xz.png" at={[0, 0, 596, 132]} visible={false} />
  </View>
);
