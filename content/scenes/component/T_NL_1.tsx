import { Box, Image, Label, View } from '../../kit';

/** The company earns more an hour. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Box name="box_view" x={0} y={234} width={720} height={84}>
      <Image skin="ui/tongyong/band.png" x={0} y={0} />
      <Image skin="ui/icon/item_19.png" x={210} y={12} width={60} height={60} />
      <Label name="txt_xy" look="white" fontSize={38} color="#ffe27a" x={284} y={0} width={300} height={84} sample="12.3万/时" />
    </Box>
  </View>
);
