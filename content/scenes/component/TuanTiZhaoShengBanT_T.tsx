import { Box, Image, Label, View } from '../../kit';
import { Genres, TraineeHead } from '../../kit/band';

/** A kind of group on its poster. */
export default (
  <View width={680} height={212}>
    <Box name="box_view" at={[0, 0, 680, 212]} middle mouseEnabled>
      <Image name="image_icon" skin="ui/tuantizhaoshengban/tu_tt1.jpg" at={[6, 6, 668, 200]} />
      <Image skin="ui/tuantizhaoshengban/tu_frame.png" at={[0, 0, 680, 212]} />
      <Genres at={[24, 22]} size={104} />
      <TraineeHead name="view_head" size={96} at={[28, 94]} />
      <Image
        name="image_flag"
        skin="ui/tuantizhaoshengban/tu_tuijian.png"
        at={[560, 10, 112, 50]}
        visible={false}
      />
      <Box name="box_lock" at={[6, 6, 668, 200]} visible={false}>
        <Image skin="ui/tongyong/veil.png" at={[0, 0, 668, 200]} alpha={0.6} />
        <Label look="title" fontSize={40} align="center" text="已 成 立" at={[0, 60, 668, 80]} />
      </Box>
    </Box>
  </View>
);
