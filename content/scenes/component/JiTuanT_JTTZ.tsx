/*
 * Lays out an investment card: artwork at the left, two gain rows in the middle, price and button
 * at the right. Each gain yields three elements without a box around them, so their positions
 * count from the card's own corner.
 */
import { Button, Image, RichText, View } from '../../kit';
import { StepPrice } from '../../kit/guild';

/**
 * The name becomes the suffix of image_ and label_, so it is part of how a row is found. The y is
 * the top of the icon; the row background starts 4 higher and is 58 high, giving 78 to 136 and 142
 * to 200.
 */
const gains = [
  { name: 'guild', icon: 'item_71', y: 82, sample: '+1500' },
  { name: 'own', icon: 'item_10', y: 146, sample: '+300' },
] as const;

/** A way to invest, with what it brings to the guild and to the player. */
export default (
  <View width={680} height={258}>
    <Image name="image_tz1" skin="ui/jituan/tu_tz1_1.png" at={[0, 0, 680, 258]} />
    <Image name="image_tz" skin="ui/jituan/tu_tz1.png" at={[16, 50, 200, 178]} />
    <Image name="image_tz2" skin="ui/jituan/tu_tz1_2.png" at={[16, 8, 210, 58]} />
    {gains.map(({ name, icon, y, sample }) => [
      <Image skin="ui/tongyong/card.png" at={[226, y - 4, 256, 58]} />,
      <Image name={`image_${name}`} skin={`ui/icon/${icon}.png`} at={[234, y, 48, 48]} />,
      <RichText
        name={`label_${name}`}
        look="price"
        fontSize={26}
        at={[290, y + 5, 190, 40]}
        sample={sample}
      />,
    ])}
    <StepPrice icon="ui/icon/item_1.png" at={[492, 74]} sample="50" />
    <Button name="btn_go" label="投 资" skin="small" width={160} at={[498, 136]} />
  </View>
);
