import { Box, Button, Counter, Image, ItemCell, Label, Page, Ribbon, Sheet } from '../kit';

/** A chest on offer: what is in it, for how much and how long. */
export default (
  <Page>
    <Image skin="ui/tongyong/rays.png" at={[60, 120, 600, 600]} />
    <Box at={[50, 560, 620, 460]}>
      <Sheet />
    </Box>
    <Image name="image_title" skin="ui/beibao_thbx/tu_bx1.png" at={[220, 250, 280, 280]} />
    <Ribbon title="特 惠 宝 箱" at={[180, 526, 360, 96]} />
    <Label
      name="label_time"
      look="price"
      fontSize={26}
      align="center"
      at={[160, 640, 400, 44]}
      sample="12:30:59后消失"
    />
    <Box name="box_item" at={[156, 710, 408, 81]}>
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`view${i}`} size={81} at={[109 * i, 0]} />
      ))}
    </Box>
    <Counter
      colored
      icon="ui/icon/item_1.png"
      image="image_cost"
      label="label_cost"
      at={[262, 824]}
      sample="120"
    />
    <Button name="btn_close_1" label="放 弃" skin="secondary" at={[120, 900]} />
    <Button name="btn_buy" label="打 开" at={[380, 900]} />
  </Page>
);
