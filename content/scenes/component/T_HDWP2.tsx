/*
 * Lays out an item of 170 by 200, with a square picture above and two centred lines for name and
 * amount below. The marks over the picture start hidden.
 */
import { Image, Label, View } from '../../kit';

/**
 * Centres a square of 120 in the width of 170, since (170 - 120) / 2 = 25. Frame, view_cp and veil
 * share it and so stay aligned.
 */
const spot = { at: [25, 0, 120, 120] } as const;

/**
 * Once shown, view_cp covers image_item: its head spans 37 to 133 across, the item 38 to 132.
 */
export default (
  <View width={170} height={200}>
    <Image name="img_quality" skin="ui/tongyong/pzk_1.png" {...spot} />
    <Image name="image_item" skin="ui/icon/item_1.png" at={[38, 12, 94, 94]} />
    <View name="view_cp" {...spot} visible={false}>
      <Image name="img_head" skin="ui/icon/cp_1.jpg" at={[12, 12, 96, 96]} />
    </View>
    <Image name="image_style" skin="ui/tongyong/tu_bq1.png" at={[27, 4, 64, 34]} visible={false} />
    <Image name="img_black" skin="ui/tongyong/black.png" {...spot} alpha={0.45} visible={false} />
    <Image name="image_add" skin="ui/tongyong/plus.png" at={[118, -4, 40, 40]} visible={false} />
    <Label name="label_count" look="number" at={[25, 88, 112, 30]} visible={false} sample="1" />
    <Label
      name="txt_name"
      look="white"
      fontSize={24}
      align="center"
      at={[0, 124, 170, 36]}
      sample="名曲碎片"
    />
    <Label name="txt_num" look="white" color="#ffe27a" align="center" at={[0, 160, 170, 36]} sample="x30" />
  </View>
);
