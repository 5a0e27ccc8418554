import { Badge, Box, HeadAndName, Image, ItemStars, Label, RecordIcon, View } from '../../kit';

/** A song that can be adapted. */
export default (
  <View width={220} height={296}>
    <Box name="box_cp" at={[0, 0, 220, 296]} middle>
      <Image skin="ui/luzhi/panel.png" at={[0, 0, 220, 292]} />
      <RecordIcon name="view_cp" size={164} at={[28, 12]} />
      <ItemStars name="view_star" scale={0.8} at={[28, 179]} />
      <Label
        name="label_sale"
        look="white"
        fontSize={24}
        align="center"
        at={[10, 208, 200, 36]}
        sample="销量：12.6万"
      />
      <Label
        name="label_name"
        look="white"
        color="#ffe27a"
        fontSize={28}
        align="center"
        at={[10, 242, 200, 44]}
        sample="凌晨两点"
      />
      <Box name="box_singer" at={[136, 98, 80, 80]} mouseThrough>
        <HeadAndName name="view_head" size={76} at={[0, 0]} sample={{ label_name: '' }} />
        <Box name="box_whd" at={[0, 0, 76, 76]} visible={false}>
          <Image skin="ui/gequgaibian/tu_whd.png" at={[-8, 26, 92, 50]} />
        </Box>
      </Box>
      <Image name="image_new" skin="ui/tongyong/tishi_4.png" at={[146, 2, 66, 38]} visible={false} />
      <Image name="image_tj" skin="ui/gequgaibian/tu_tj.png" at={[6, 10, 86, 40]} visible={false} />
      <Badge name="image_red" at={[182, -2]} visible={false} />
    </Box>
  </View>
);
