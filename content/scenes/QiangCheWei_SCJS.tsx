import { Box, Image, Label, Popup, ProgressBar, RichText } from '../kit';
import { Division } from '../kit/racing';

/** How a race has ended. */
export default (
  <Popup title="比 赛 结 果" close="beside">
    <Box height={340} mouseEnabled={false}>
      <Image skin="ui/tongyong/inset.png" at={[6, 0, 540, 340]} />
      <Image skin="ui/tongyong/glow.png" at={[76, -10, 400, 340]} alpha={0.8} />
      <Image name="image_car" skin="ui/chezi/car_1.png" at={[30, 90, 320, 229]} />
      <Box name="image_ava" at={[426, 326, 1, 1]} />
      <Label
        name="label_place"
        look="title"
        fontSize={54}
        align="center"
        at={[26, 12, 300, 76]}
        sample="第1名"
      />
    </Box>
    <Box height={130}>
      <Division size={120} at={[10, 4]} />
      <RichText name="label_add" look="price" fontSize={30} at={[146, 4, 330, 46]} sample="180(+70)" />
      <Image name="image_up" skin="ui/dingliuzhizhan/tu_up.png" at={[490, 4, 40, 40]} />
      <ProgressBar name="pro" at={[146, 60, 390, 44]} value={0.6} />
      <Label name="label_points" look="white" align="center" at={[146, 58, 390, 42]} sample="180/300" />
    </Box>
  </Popup>
);
