/*
 * Fills the shared layout of sources for equipment, with stars as its rank and an extra line for
 * the effect on the wearer.
 */
import { ArtistStars, Label } from '../kit';
import { WearableSources } from '../kit/sources';

export default (
  <WearableSources
    icon="image_equip"
    wearerBox="box_equip_list"
    wearerList="equip_list"
    rank={<ArtistStars name="view_equip_star" scale={0.68} at={[2, 124]} />}
    effect={
      <Label
        name="txt_equip_desc"
        look="price"
        fontSize={24}
        at={[0, 104, 410, 34]}
        sample="舞蹈艺人穿戴时额外+10%"
      />
    }
    tip="您暂无可穿戴该装备的艺人"
  />
);
