import { Box, Button, Label, RichText, View } from '../../kit';

/** A company policy that helps here; a tap tells what it does. */
export default (
  <View width={72} height={72}>
    <Button name="btn_zc" skin="ui/tongyong/tu_zhengce.png" at={[0, 0, 72, 72]} />
    <Box name="box_tips" at={[26, -96, 330, 96]} visible={false}>
      <Label
        glass={[0, 0, 330, 96]}
        name="txt_name"
        color="#ffe27a"
        fontSize={24}
        at={[18, 8, 294, 38]}
        sample="专辑热卖"
      />
      <RichText name="txt_desc" look="white" fontSize={24} at={[18, 48, 294, 38]} sample="唱片销量+10%" />
    </Box>
  </View>
);
