import { ArtistStars, Image, ItemCell, Label, RecordIcon, View } from '../../kit';

/** What an artist brings at a star. */
export default (
  <View width={592} height={140}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 140]} />
    <ArtistStars name="view_star" at={[20, 50]} />
    <ItemCell name="view_item0" size={100} at={[214, 18]} />
    <ItemCell name="view_item1" size={100} at={[330, 18]} />
    <RecordIcon name="view_cp" visible={false} size={104} at={[214, 16]} />
    <Label
      name="txt_desc"
      visible={false}
      look="soft"
      wordWrap
      at={[210, 28, 250, 80]}
      sample="奖励：解锁限定皮肤购买资格"
    />
    <Image name="image_complete" skin="ui/tongyong/tu_gou.png" at={[500, 40, 60, 60]} />
  </View>
);
