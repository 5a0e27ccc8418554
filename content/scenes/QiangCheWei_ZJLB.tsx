import { Box, Button, CheckBox, Inset, Label, List, Popup } from '../kit';
import { Empty } from '../kit/empty';

/** Chooses the car that an artist drives. */
export default (
  <Popup title="座 驾 列 表" width={700} height={1060}>
    <Box name="box_check" height={56}>
      <CheckBox name="checkBox" at={[160, 4]} />
      <Label name="label_check" at={[220, 4, 320, 46]} sample="隐藏已配备的座驾" />
    </Box>
    <Inset grow padding={6}>
      <List name="list" cell="component.YiRenT_ZJLBUI" columns={1} gap={10} sample={4} />
      <Empty name="view_empty" title="尚无座驾" hint="还没有可以选择的座驾哦~" at={[0, 200, 620, 260]} />
    </Inset>
    <Box height={92}>
      <Button name="btn_sure" label="装 备" width={260} at={[186, 0]} />
    </Box>
  </Popup>
);
