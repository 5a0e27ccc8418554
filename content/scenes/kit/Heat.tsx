import { Image, View } from '../../kit';

/** How popular the company is in a market: six flames. */
export default (
  <View width={222} height={36}>
    {[0, 1, 2, 3, 4, 5].map((i) => (
      <Image
        name={`image${i}`}
        skin={`ui/faxinghaiwai/tu_rq${[1, 1, 1, 3, 2, 2][i]}.png`}
        at={[37 * i, 0, 36, 36]}
      />
    ))}
  </View>
);
