import { Box, Button, Image, Inset, Label, Popup } from '../kit';

/** What the showroom has earned while the player was away. */
export default (
  <Popup title="展 览 收 益" width={600} close="none">
    <Label
      name="label_tip"
      wordWrap
      align="center"
      height={120}
      sample="您好，这是您离开的这段时间里，车辆展览所带来的总收益请查收！"
    />
    <Inset height={150} flow="stack">
      <Image name="image_icon" skin="ui/icon/item_30.png" at={[126, 28, 94, 94]} />
      <Label name="label_num" look="price" fontSize={44} at={[240, 44, 260, 64]} sample="420" />
    </Inset>
    <Box height={92}>
      <Button name="btn_sure" label="确 定" width={250} at={[141, 0]} />
    </Box>
  </Popup>
);
