import { Image, Label, List, View } from '../../kit';

/** Packs with tickets for wishes. */
export default (
  <View width={720} height={1280}>
    <Image name="image_banner" skin="ui/xinyuanzhaomu/tu_banner.png" at={[14, 227]} />
    <Label
      name="txt_time"
      look="white"
      fontSize={24}
      align="center"
      at={[30, 397, 390, 40]}
      sample="活动剩余时间：6天05时"
    />
    <List
      name="list"
      cell="activity.activity_c.XinYuanZhaoMuT_XYLBUI"
      columns={1}
      gap={10}
      at={[14, 447, 692, 826]}
      hideScrollBar
      sample={5}
    />
  </View>
);
