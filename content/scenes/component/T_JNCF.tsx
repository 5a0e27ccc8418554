import { ArtistLine, Box, Button, CloseHint, Image, Label, View } from '../../kit';

const appear = { fps: 30, tracks: { 'box_all.alpha': [[0, 0], [8, 1]], 'box_all.dx': [[0, -300], [10, 0, 'backOut']] } } as const;
const leave = { fps: 30, tracks: { 'box_all.alpha': [[0, 1], [8, 0]], 'box_all.dx': [[0, 0], [8, 300, 'sineIn']] } } as const;

/** An artist whose skill helps now: two beside each other, the fifth alone. */
const slot = (index: number) => {
  const [x, y] = [index % 2 ? 372 : 24, 42 + 78 * Math.floor(index / 2)];
  return [
    <ArtistLine name={`view_Head${index}`} x={x} y={y} />,
    <Label name={`label_name${index}`} look="white" fontSize={24} color="#ffe27a" x={x + 180} y={y} width={160} height={36} sample="人气爆棚" />,
    <Label name={`label_desc${index}`} look="white" fontSize={24} x={x + 80} y={y + 36} width={256} height={36} sample="预售销量+12%" />,
  ];
};

export default (
  <View width={720} height={1280} mouseThrough animations={{ cx: appear, xs: leave }}>
    <Box name="box_all" x={0} y={420} width={720} height={330}>
      <Image name="image_back" skin="ui/tongyong/reward.png" x={0} y={0} width={720} height={308} />
      {[0, 1, 2, 3, 4].map(slot)}
    </Box>
    <Button name="btn_close" skin="ui/tongyong/clear.png" x={0} y={0} width={720} height={1280} visible={false} />
    <CloseHint visible={false} />
  </View>
);
