import { Box, Digits, Icon, Image, View } from '../../kit';

/** How long something that was bought will help: a clock rings for it. */
export default (
  <View
    width={240}
    height={240}
    mouseEnabled={false}
    animations={{
      naozhong: {
        fps: 30,
        tracks: {
          'box_Clock.scale': { 0: 0.2, 6: [1.15, 'sineOut'], 10: 1 },
          'box_Clock.angle': { 0: 0, 10: 0, 12: -10, 15: 10, 18: -10, 21: 10, 24: -6, 27: 0 },
        },
      },
    }}
  >
    <Box name="box_Clock" at={[0, 0, 240, 240]} middle>
      <Image skin="ui/tongyong/glow.png" at={[-30, -30, 300, 300]} blendMode="add" />
      <Icon picture="alarm-clock" size={220} at={[10, 10]} />
      <Digits name="clip_PropTime" font="big" align="center" at={[20, 92, 200, 84]} value="10" />
    </Box>
  </View>
);
