import { Box, Image, View } from '../../kit';
import { ChartSong, WaitingSong } from '../../kit/chart';

const HEIGHT = 111;

/** A row of the wheel: it lies in the dark beside the song in the middle. */
export default (
  <View width={592} height={HEIGHT}>
    <Image skin="ui/luzhi/panel.png" at={[0, 0, 592, HEIGHT]} />
    <ChartSong height={HEIGHT} name="末班地铁" />
    <Box name="box_lock" at={[0, 0, 592, HEIGHT]} mouseEnabled={false}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 592, HEIGHT]} alpha={0.45} />
    </Box>
    <Box name="box_lock1" at={[0, 0, 592, HEIGHT]} visible={false}>
      <WaitingSong height={HEIGHT} />
    </Box>
  </View>
);
