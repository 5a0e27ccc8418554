/*
 * Lays out a full-screen view whose one moving part, box_all, carries a banner and five slots. The
 * two timelines move and fade that box as a whole, so the slots need no motion of their own.
 */
import { ArtistLine, Box, Button, CloseHint, Image, Label, RichText, View } from '../../kit';

/**
 * Opacity is full at frame 8, while the slide from 300 to the left settles at frame 10.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_all.alpha': { 0: 0, 8: 1 },
    'box_all.dx': { 0: -300, 10: [0, 'backOut'] },
  },
} as const;
/**
 * Goes on to the right instead of turning back, and both tracks end together at frame 8.
 */
const leave = {
  fps: 30,
  tracks: {
    'box_all.alpha': { 0: 1, 8: 0 },
    'box_all.dx': { 0: 0, 8: [300, 'sineIn'] },
  },
} as const;

/** An artist whose skill helps now: two beside each other, the fifth alone. */
const slot = (index: number) => {
  // Even indexes go left and odd ones right, a row for each pair: index 3 gives x = 372, y = 42 +
  // 78 = 120, and index 4 gives 24, 198.
  const [x, y] = [index % 2 ? 372 : 24, 42 + 78 * Math.floor(index / 2)];
  return [
    <ArtistLine name={`view_Head${index}`} at={[x, y]} />,
    <Label
      name={`label_name${index}`}
      look="white"
      fontSize={24}
      color="#ffe27a"
      at={[x + 180, y, 160, 36]}
      sample="人气爆棚"
    />,
    <RichText
      name={`label_desc${index}`}
      look="white"
      fontSize={24}
      at={[x + 80, y + 36, 256, 36]}
      sample="预售销量+12%"
    />,
  ];
};

export default (
  <View width={720} height={1280} mouseThrough animations={{ cx: appear, xs: leave }}>
    <Box name="box_all" at={[0, 420, 720, 330]}>
      <Image name="image_back" skin="ui/tongyong/reward.png" at={[0, 0, 720, 308]} />
      {[0, 1, 2, 3, 4].map(slot)}
    </Box>
    <Button name="btn_close" skin="ui/tongyong/clear.png" at={[0, 0, 720, 1280]} visible={false} />
    <CloseHint visible={false} />
  </View>
);
