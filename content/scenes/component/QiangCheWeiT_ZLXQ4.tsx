import { Box, Button, Image, Label, View } from '../../kit';
import { CarCard } from '../../kit/cars';

/** The cars in a hall, and what each earns. */
export default (
  <View width={608} height={690}>
    <Label
      name="txt_name"
      look="good"
      fontSize={28}
      align="center"
      at={[60, 10, 440, 50]}
      sample="座驾展览收益倍率：120%"
    />
    <Button name="image_tip" skin="help" at={[512, 0, 72, 72]} />
    {[0, 1, 2, 3].map((i) => (
      <View name={`view${i}`} at={[306 * (i % 2), 80 + 302 * Math.floor(i / 2), 302, 296]}>
        <Image name="image_quality" skin="ui/tongyong/pzk_3.png" at={[0, 0, 302, 296]} />
        <Box name="box_empty" at={[0, 0, 302, 296]} visible={false}>
          <Image skin="ui/icon/wp_p-button.png" at={[96, 62, 110, 110]} alpha={0.5} />
          <Label look="soft" align="center" text="暂无座驾展出" at={[10, 190, 282, 44]} />
        </Box>
        <Box name="box_car" at={[0, 0, 302, 296]}>
          {CarCard({ picture: [51, 14, 200, 143], name: [16, 158, 270, 44] })}
          <Label
            name="label_force"
            look="soft"
            align="center"
            at={[16, 202, 270, 38]}
            sample="座驾能力：1200"
          />
          <Image name="image_icon" skin="ui/icon/item_30.png" at={[64, 242, 42, 42]} />
          <Label name="label_profit" look="price" at={[114, 242, 170, 42]} sample="60/时" />
        </Box>
      </View>
    ))}
    <Box name="box_tip" at={[64, 72, 520, 84]} anchorX={1} anchorY={0} visible={false}>
      <Label
        night={[0, 0, 520, 84]}
        name="label_tip"
        fontSize={24}
        align="center"
        at={[8, 18, 504, 48]}
        sample="最终展览收益=座驾基础收益*展厅收益倍率"
      />
    </Box>
  </View>
);
