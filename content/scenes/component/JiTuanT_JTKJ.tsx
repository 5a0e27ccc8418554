import { Badge, Box, Button, Image, Label, View } from '../../kit';
import { StepPrice } from '../../kit/guild';

/** A skill of the player, with what its next level takes. */
export default (
  <View width={660} height={160}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 660, 160]} />
    <Image name="image_icon" skin="ui/jituan/tu_jn1.png" at={[10, 10, 136, 136]} />
    <Image
      name="image_black"
      skin="ui/jituan/tu_jn0.png"
      at={[10, 10, 136, 136]}
      alpha={0.45}
      visible={false}
    />
    <Label
      night={[48, 112, 60, 38]}
      name="label_lv"
      fontSize={26}
      align="center"
      at={[48, 111, 60, 38]}
      sample="2"
    />
    <Label name="label_name" look="heading" fontSize={28} at={[156, 20, 314, 48]} sample="发声训练  2/3" />
    <Label name="label_desc" look="soft" at={[156, 86, 316, 44]} sample="全体艺人的声线提升" />
    <Box name="box_add" at={[374, 86, 100, 44]}>
      <Image name="image_attr" skin="ui/tongyong/item_3.png" at={[0, 3, 38, 38]} />
      <Label name="label_add" look="price" fontSize={24} at={[42, 0, 60, 44]} sample="+60" />
    </Box>
    <StepPrice icon="ui/icon/item_10.png" at={[476, 8]} sample="300" />
    <Button name="btn_study" label="研 习" skin="small" width={156} at={[484, 68]} />
    <Badge name="image_red" at={[614, 60]} visible={false} />
    <Image name="image_max" skin="ui/jituan/tu_ymj.png" at={[484, 34, 160, 94]} visible={false} />
    <Box name="box_need" at={[472, 28, 180, 104]} visible={false}>
      <Label name="label_need" look="bad" fontSize={24} align="center" wordWrap at={[0, 0, 180, 104]} />
    </Box>
  </View>
);
