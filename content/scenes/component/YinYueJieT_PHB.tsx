import { Label } from '../../kit';
import { RankRow } from '../../kit/rankings';

/** A company in a ranking, and how far it has come. */
export default (
  <RankRow head="image_head">
    <Label name="txt_name" fontSize={28} at={[212, 36, 250, 54]} sample="橙子娱乐" />
    <Label name="txt_value" look="price" fontSize={32} align="center" at={[468, 36, 210, 54]} sample="4-7" />
  </RankRow>
);
