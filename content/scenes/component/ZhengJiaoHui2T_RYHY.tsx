import { Label } from '../../kit';
import { RankRow } from '../../kit/rankings';

/** A listed company, and how much more its place lets it gain. */
export default (
  <RankRow>
    <Label name="label_name" fontSize={28} at={[212, 36, 196, 54]} sample="橙子娱乐" />
    <Label
      name="label_val"
      look="price"
      fontSize={32}
      align="center"
      at={[408, 36, 150, 54]}
      sample="42.6万"
    />
    <Label name="label_add" look="good" fontSize={30} align="center" at={[566, 36, 116, 54]} sample="12%" />
  </RankRow>
);
