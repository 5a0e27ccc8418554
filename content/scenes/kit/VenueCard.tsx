/*
 * Lays out a venue in two parts: its picture over an inset on the left, and from x 250 onward its
 * name above two rows of earnings. Labels with a name carry sample values, while the captions
 * without one hold fixed text.
 */
import { Image, Label, View } from '../../kit';

/**
 * Both earnings rows start with this icon, so the total and the rate look alike.
 */
const stick = 'ui/icon/item_28.png';

/** What a venue is, and what it earns. */
export default (
  <View width={700} height={196}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 700, 196]} />
    <Image skin="ui/tongyong/inset.png" at={[14, 14, 216, 168]} />
    <Image name="image_icon" skin="ui/shangyeyanchu1/cg7.png" at={[30, 10, 184, 170]} />
    <Label
      name="txt_venue"
      look="heading"
      fontSize={30}
      at={[250, 10, 436, 50]}
      sample="星光商圈·钢琴音乐厅 7级"
    />
    <Label look="soft" text="累计收益" at={[250, 64, 110, 44]} />
    <Image name="image_item0" skin={stick} at={[362, 64, 44, 44]} />
    <Label name="txt_total" look="price" at={[412, 64, 270, 44]} sample="860" />
    <Label look="soft" text="演出收益" at={[250, 110, 110, 44]} />
    <Image name="image_item1" skin={stick} at={[362, 110, 44, 44]} />
    <Label name="txt_rate" look="price" at={[412, 110, 110, 44]} sample="5/分钟" />
    <Label look="soft" text="商会加成" at={[526, 110, 104, 44]} />
    <Label name="txt_add" look="good" fontSize={28} at={[630, 110, 64, 44]} sample="+3%" />
  </View>
);
