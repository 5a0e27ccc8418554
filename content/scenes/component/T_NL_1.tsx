import { Box, Image, Label, View } from '../../kit';

/** The company earns more an hour. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Box name="box_view" at={[0, 234, 720, 84]}>
      <Image skin="ui/tongyong/night.png" at={[110, 0, 500, 84]} />
      <Image skin="ui/icon/item_19.png" at={[210, 12, 60, 60]} />
      <Label
        name="txt_xy"
        look="white"
        fontSize={38}
        color="#ffe27a"
        at={[284, 0, 300, 84]}
        sample="12.3万/时"
      />
    </Box>
  </View>
);
