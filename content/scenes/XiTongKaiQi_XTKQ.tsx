/*
 * Tells the player that a part of the game opens soon, with its picture, name, description and the
 * condition for opening it.
 */
import { Card, Image, Label, Popup } from '../kit';

/**
 * Glow and picture share the centre 276, 160, so resizing either means moving it too.
 */
export default (
  <Popup title="即 将 开 启" close="beside">
    <Card flow="stack" height={320}>
      <Image skin="ui/tongyong/glow.png" at={[116, 0, 320, 320]} />
      <Image name="image_ava" skin="ui/xitongkaiqi/tu_trophy.png" at={[146, 30, 260, 260]} />
    </Card>
    <Label name="lab_name" look="heading" fontSize={36} align="center" height={50} sample="全民选秀" />
    <Label
      name="lab_des_1"
      align="center"
      wordWrap
      height={76}
      sample="和其他公司的艺人同台比拼，赢取名声与奖励"
    />
    <Label
      name="lab_des_2"
      look="price"
      fontSize={26}
      align="center"
      wordWrap
      overflow="shrink"
      height={76}
      sample="完成主线任务:企业达到12级"
    />
  </Popup>
);
