/*
 * Fills the shared layout of sources with the names, rank image and tip for collectibles.
 */
import { Image } from '../kit';
import { WearableSources } from '../kit/sources';

export default (
  <WearableSources
    icon="image_icon"
    wearerBox="box_cp_list"
    wearerList="cp_list"
    rank={<Image name="image_stage" skin="ui/tongyong/tag.png" at={[30, 116]} />}
    tip="您暂无可佩戴该藏品的导师"
  />
);
