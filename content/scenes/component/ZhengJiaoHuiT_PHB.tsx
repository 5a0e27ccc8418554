import { Label } from '../../kit';
import { RankRow } from '../../kit/rankings';

/** An artist whom everybody knows, and whose company he belongs to. */
export default (
  <RankRow picture="star_4">
    <Label name="label_star" fontSize={28} at={[212, 18, 250, 48]} sample="苏糖糖" />
    <Label name="label_name" look="soft" at={[212, 66, 250, 40]} sample="橙子娱乐" />
    <Label
      name="label_val"
      look="price"
      fontSize={32}
      align="center"
      at={[468, 36, 210, 54]}
      sample="42.6万"
    />
  </RankRow>
);
