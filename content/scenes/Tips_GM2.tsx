/*
 * Lays out a purchase that is confirmed with a warning first: a wrapped question, what the player
 * gets for it, and the price row at the bottom.
 */
import { Card, Image, Label, Popup, Purchase } from '../kit';

/**
 * The reset line starts hidden, and its text is fixed here rather than a sample.
 */
export default (
  <Popup title="购 买">
    <Label
      name="label_tip"
      align="center"
      leading={8}
      wordWrap
      height={170}
      sample="您已经拥有该导师，确认要重复购买吗？重复的导师将根据品质转化为导师深化材料"
    />
    <Card flow="row" align="center" justify="center" gap={14} height={120}>
      <Label text="可获得" />
      <Image name="image_icon" skin="ui/icon/item_2.png" width={72} height={72} />
      <Label name="label_num" look="price" fontSize={34} width={150} sample="X20" />
    </Card>
    <Label name="label_limit" look="soft" align="center" text="每日 00:00 重置" visible={false} />
    <Purchase image="image_cost" label="label_price" sample="1200" />
  </Popup>
);
