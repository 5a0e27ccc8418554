import { Image, Label, RichText, View } from '../../kit';

/** A challenge as it has ended. */
export default (
  <View width={600} height={136}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 600, 136]} />
    <Image name="image_result" skin="ui/jingjichang/tu_shengli1.png" at={[18, 40, 120, 56]} />
    <RichText name="label_desc" fontSize={28} at={[156, 14, 424, 42]} sample="您攻击了橙子娱乐" />
    <RichText name="label_rank" look="price" fontSize={26} at={[156, 54, 424, 38]} sample="排名上升至85名" />
    <Label name="label_time" look="soft" at={[156, 90, 424, 36]} sample="2026-12-31 17:20:05" />
  </View>
);
