import { Box, Image, Label, View } from '../../kit';

const whole = { x: 0, y: 0, width: 80, height: 80 } as const;

/** The item cell: what it is, its rank, how many, and the marks that some items carry. */
export default (
  <View width={80} height={80}>
    <Box name="box_root" {...whole}>
      <Image name="img_quality" skin="ui/tongyong/pzk_1.png" {...whole} />
      <Image name="image_item" skin="ui/icon/item_1.png" x={8} y={7} width={64} height={64} />
      <View name="view_cp" {...whole} visible={false}>
        <Image name="img_head" skin="ui/icon/cp_1.jpg" x={8} y={8} width={64} height={64} />
        <Image name="image_sui" skin="ui/icon/item_1.png" x={34} y={34} width={42} height={42} />
      </View>
      <Box name="box_eff" {...whole} />
      <Image name="image_style" skin="ui/tongyong/tu_bq1.png" x={2} y={2} width={40} height={26} visible={false} />
      <Image name="image_identify" skin="ui/tongyong/tu_sff1.png" x={-4} y={-4} width={34} height={34} visible={false} />
      <Image name="image_time" skin="ui/tongyong/tu_sj1.png" x={-4} y={-6} width={38} height={38} visible={false} />
      <Label name="label_count" look="number" fontSize={22} sample="99" x={0} y={52} width={76} height={28} />
      <Image name="img_black" skin="ui/tongyong/black.png" {...whole} alpha={0.45} visible={false} />
      <Image name="img_add" skin="ui/tongyong/tu_jia1.png" x={14} y={14} width={52} height={52} visible={false} />
      <Image name="image_add" skin="ui/tongyong/plus.png" x={52} y={-6} width={34} height={34} visible={false} />
    </Box>
  </View>
);
