import { Box, Button, Card, Image, Label, Popup, View } from '../kit';

/** One of the artists whose contracts are aimed at. */
const favourite = (i: number) => (
  <View name={`view_star${i}`} at={[17 + 108 * i, 66, 104, 150]}>
    <Image skin="ui/tongyong/inset.png" at={[0, 8, 104, 130]} />
    <Image name="img_add" skin="ui/tongyong/tu_jia1.png" at={[20, 40, 64, 64]} />
    <Image name="img_head" skin={`ui/icon/star_${15 + i}.png`} at={[4, 22, 96, 96]} visible={i < 2} />
    <Box name="box_view" at={[0, 0, 104, 150]} visible={false} />
    <Box name="box_up" at={[0, 0, 104, 150]} visible={false} />
    <Image name="img_type" skin="ui/tongyong/tu_sf_1.png" at={[2, 2, 40, 40]} visible={false} />
  </View>
);

/** What the server aims at when it plays for the player. */
export default (
  <Popup title="快速挑战" width={640}>
    <Card height={232} flow="stack">
      <Label text="选择5位心仪艺人，优先获得TA们的资料" align="center" at={[14, 12, 544, 50]} />
      {[0, 1, 2, 3, 4].map(favourite)}
    </Card>
    <Card height={124} flow="stack">
      <Image skin="ui/icon/wp_bomb.png" at={[30, 26, 72, 72]} />
      <Label name="label_bullet" look="heading" fontSize={32} at={[112, 30, 250, 64]} sample="炮弹数：40" />
      <Button name="btn_less" skin="less" at={[380, 24]} />
      <Button name="btn_add" skin="add" at={[472, 24]} />
    </Card>
    <Box height={100}>
      <Button name="btn_start" label="开始挑战" at={[146, 0, 280, 96]} />
      <Box name="box_buy" at={[20, 0, 540, 100]} mouseThrough visible={false}>
        <Image skin="ui/tongyong/night.png" at={[30, 22, 170, 50]} />
        <Image name="image_cost" skin="ui/icon/item_1.png" at={[10, 18, 58, 58]} />
        <Label name="label_cost" look="white" align="center" at={[70, 22, 124, 50]} sample="20" />
        <Button name="btn_buy" label="购买并开始" at={[236, 0, 290, 96]} />
      </Box>
    </Box>
  </Popup>
);
