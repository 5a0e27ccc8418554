import { Box, Button, Image, Input, ItemCell, List, Tabs, View } from '../kit';
import { CarCard } from '../kit/cars';
import { Empty } from '../kit/empty';

/** The workshop, where better cars are made of others. */
export default (
  <View width={720} height={960}>
    <Tabs name="btn_tab" labels={['R', 'SR', 'SSR', 'SP', 'UR', 'LR']} at={[14, 0, 692, 68]} />
    {[0, 1, 2, 3, 4, 5].map((i) => (
      <Image name={`image_red${i}`} skin="ui/hud/tu_tips1.png" at={[100 + 116 * i, -8]} visible={false} />
    ))}
    <Image skin="ui/tongyong/inset.png" at={[14, 78, 692, 430]} />
    <List
      name="list"
      cell="component.QiangCheWeiT_ZZCJUI"
      columns={3}
      gap={14}
      at={[22, 84, 676, 420]}
      hideScrollBar
      sample={3}
    />
    <Empty name="view_empty" title="尚无座驾" hint="还没有可制造的座驾哦~" at={[80, 150, 560, 260]} />
    <Image skin="ui/tongyong/window.png" at={[14, 516, 692, 436]} />
    <Box name="box_car" at={[34, 540, 300, 270]}>
      {CarCard({ picture: [10, 0, 280, 200], name: [0, 208, 300, 48], fontSize: 32 })}
    </Box>
    {[0, 1, 2].map((i) => (
      <ItemCell name={`view_cost${i}`} size={96} at={[356 + 108 * i, 560]} />
    ))}
    <Button name="btn_less" skin="less" at={[372, 700]} />
    <Image skin="ui/tongyong/input.png" at={[452, 704, 140, 64]} />
    <Input name="input_num" align="center" fontSize={30} at={[456, 706, 132, 58]} sample="1" />
    <Button name="btn_add" skin="add" at={[604, 700]} />
    <Button name="btn_oneKey" label="快速制造" skin="secondary" width={250} at={[80, 838]} />
    <Button name="btn_make" label="制 造" width={250} at={[390, 838]} />
  </View>
);
