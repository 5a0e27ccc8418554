import { Box, Button, CheckBox, Inset, Label, List, Popup } from '../kit';
import { Empty } from '../kit/empty';

/** The player's cars, to send one into the showroom or into a race. */
export default (
  <Popup title="我 的 座 驾" width={700} height={1060}>
    <Box name="box_check" height={72}>
      <CheckBox name="checkBox" at={[160, 12]} />
      <Label at={[220, 12, 320, 46]} text="隐藏已展出的座驾" />
    </Box>
    <Inset grow padding={6}>
      <List name="list" cell="component.QiangCheWeiT_WDZJUI" columns={1} gap={10} sample={4} />
      <Empty
        name="view_empty"
        title="暂无座驾"
        hint=" "
        link="去4S商城中购买一辆吧>>"
        at={[0, 200, 620, 260]}
      />
    </Inset>
    <Box height={92}>
      <Button name="btn_sure" label="确 定" width={260} at={[186, 0]} />
    </Box>
  </Popup>
);
