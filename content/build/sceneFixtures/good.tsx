/*
 * A scene that should compile, with one example of many cases that are treated differently: layout
 * boxes, an anchor, a centred picture, a nested view, a list. Two controls may share the name
 * img_right because the nested view becomes a scene of its own.
 */
import { Box, Column, Image, Label, List, Row, View } from '../../kit';

/**
 * The anchored box is written at 140,520, the centred picture at 310,1230.
 */
export default (
  <View
    width={720}
    height={1280}
    animations={{
      ani1: {
        tracks: {
          'img_right.dy': { 0: -10, 12: [0, 'backOut'] },
        },
      },
    }}
  >
    <Column padding={20} gap={10} height={400}>
      <Row justify="between" height={100}>
        <Image skin="ui/icon/item_1.png" width={50} height={50} />
        <Image name="img_right" skin="ui/icon/item_2.png" width={50} height={50} />
      </Row>
      <Label name="lab_rest" grow text="公司" />
    </Column>
    <Box name="box_pivot" x={100} y={500} width={80} height={40} anchorX={0.5} anchorY={0.5} />
    <Image skin="ui/icon/item_3.png" width={100} height={20} centerX={0} bottom={30} />
    <View name="view_own" x={10} y={600}>
      <Image name="img_right" skin="ui/tongyong/window.png" width={300} height={200} />
    </View>
    <Box x={30} y={900} width={100} height={40}>
      <Label name="lab_moved" text="公司" x={5} />
    </Box>
    <List name="list" cell="cellUI" columns={3} rows={2} gap={5} sample={6} />
  </View>
);
