import { Box, Image, View } from './boxes';

/** As many stars as fit; the game shows those that count and moves the box to the middle. */
export const Stars = ({ count }: { count: number }) => (
  <View width={34 * count} height={34}>
    <Box name="box_stars" x={0} y={0} width={34 * count} height={34}>
      {Array.from({ length: count }, (_, i) => (
        <Image name={`star${i}`} skin="ui/tongyong/xing1_1.png" x={34 * i} y={0} />
      ))}
    </Box>
  </View>
);
