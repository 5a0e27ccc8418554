/*
 * Lays out one row, 680 by 212: the record icon at the left, name, stars, type and sales in the
 * middle, quality mark and select button at the right. The remaining time is shown twice, as words
 * in txt_time and as a bar in pro_time right below.
 */
import { Button, Image, ItemStars, Label, ProgressBar, RecordIcon, View } from '../../kit';

/**
 * Tints just the fixed sales caption; the figure beside it has its own yellow. The caption ends at
 * x 292 + 56 = 348, two short of txt_sale at 350, so it has no room to grow.
 */
const pale = '#bff4ff';

/** A record that waits to be mixed, and how much longer it does. */
export default (
  <View width={680} height={212}>
    <Image skin="ui/hechengqi/glass.png" at={[0, 0, 680, 208]} />
    <RecordIcon name="view_cp" size={156} at={[20, 22]} />
    <Label name="txt_name" look="white" fontSize={30} at={[194, 16, 190, 46]} sample="千山雪" />
    <ItemStars name="view_star" scale={0.7} at={[330, 28]} />
    <Image name="image_type" skin="ui/tongyong/tu_bq8.png" at={[194, 68, 84, 42]} />
    <Label look="white" color={pale} fontSize={24} text="销量" at={[292, 68, 56, 42]} />
    <Label
      name="txt_sale"
      look="white"
      color="#ffe27a"
      fontSize={28}
      at={[350, 68, 140, 42]}
      sample="12.8万"
    />
    <ProgressBar name="pro_time" tone="green" at={[194, 158, 290, 28]} value={0.7} />
    <Label
      name="txt_time"
      look="white"
      fontSize={24}
      at={[194, 116, 320, 40]}
      sample="存储时间：16时48分8秒"
    />
    <Image name="image_quality" skin="ui/tongyong/item_pingduan4.png" at={[540, 26, 116, 58]} />
    <Button name="btn_select" label="选 择" skin="small" width={150} height={80} at={[516, 108]} />
  </View>
);
