import { Box, Image, Label, View } from '../../kit';

/** A venue on its map, and who performs there. */
export default (
  <View width={236} height={198}>
    <Image name="image_icon" skin="ui/shangyeyanchu1/cg1.png" at={[28, -8, 180, 166]} />
    <Image name="image_state" skin="ui/shangyeyanchu1/tu_yc2.png" at={[4, 10, 92, 40]} />
    <Box name="box_add" at={[152, 6, 80, 44]} visible={false}>
      <Image skin="ui/shangyeyanchu1/tu_jc.png" at={[0, 0, 80, 44]} />
      <Label name="txt_add" look="white" fontSize={24} align="center" at={[2, 0, 76, 40]} sample="+10%" />
    </Box>
    <Label
      night={[8, 130, 220, 38]}
      name="txt_name"
      fontSize={24}
      align="center"
      at={[14, 130, 208, 36]}
      sample="星河唱片"
    />
    <Label
      name="txt_group"
      look="white"
      color="#ffe27a"
      fontSize={24}
      stroke={7}
      align="center"
      at={[8, 166, 220, 32]}
      sample="星河商会"
    />
  </View>
);
