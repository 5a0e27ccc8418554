import { Image, Label, View } from '../../kit';

const spot = { x: 25, y: 0, width: 120, height: 120 } as const;

export default (
  <View width={170} height={200}>
    <Image name="img_quality" skin="ui/tongyong/pzk_1.png" {...spot} />
    <Image name="image_item" skin="ui/icon/item_1.png" x={38} y={12} width={94} height={94} />
    <View name="view_cp" {...spot} visible={false}>
      <Image name="img_head" skin="ui/icon/cp_1.jpg" x={12} y={12} width={96} height={96} />
    </View>
    <Image name="image_style" skin="ui/tongyong/tu_bq1.png" x={27} y={4} width={56} height={38} visible={false} />
    <Image name="img_black" skin="ui/tongyong/black.png" {...spot} alpha={0.45} visible={false} />
    <Image name="image_add" skin="ui/tongyong/plus.png" x={118} y={-4} width={40} height={40} visible={false} />
    <Label name="label_count" look="number" x={25} y={88} width={112} height={30} visible={false} sample="1" />
    <Label name="txt_name" look="white" fontSize={24} align="center" x={0} y={124} width={170} height={36} sample="名曲碎片" />
    <Label name="txt_num" look="white" color="#ffe27a" align="center" x={0} y={160} width={170} height={36} sample="x30" />
  </View>
);
