import { Badge, Box, Image, Label, View } from '../../kit';
import { Genres, Portrait, Stars } from '../../kit/tutor';

/** One of the player's tutors, with the artist whom he guides. */
export default (
  <View width={692} height={208}>
    <Image name="image_bg" skin="ui/daoshi/tu_pz5.png" at={[0, 0, 692, 208]} />
    <Portrait size={164} at={[20, 14]} />
    <Image name="image_attr" skin="ui/tongyong/item_3.png" at={[14, 8, 46, 46]} />
    <Stars scale={0.9} at={[26, 164]} />
    <Label name="txt_name" look="heading" fontSize={28} at={[202, 18, 300, 44]} sample="LV.36 姜大师" />
    <Label name="txt_ability" look="price" fontSize={26} at={[202, 64, 300, 40]} sample="能力：12850" />
    <Genres at={[198, 126]} />
    <Image skin="ui/tongyong/inset.png" at={[506, 16, 166, 170]} />
    <Box name="box_star" at={[506, 16, 166, 170]}>
      <Image skin="ui/tongyong/wpk_3.png" at={[29, 8, 108, 108]} />
      <Image name="image_head" skin="ui/icon/star_15.png" at={[35, 14, 96, 96]} />
      <Image name="image_state" skin="ui/daoshi/tu_gou1.png" at={[104, 80, 44, 44]} />
      <Label
        name="txt_guide"
        fontSize={24}
        align="center"
        overflow="shrink"
        at={[4, 120, 158, 40]}
        sample="指导艺人"
      />
    </Box>
    <Badge name="image_red" at={[656, -2]} />
  </View>
);
