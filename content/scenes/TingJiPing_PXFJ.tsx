import { Box, Button, Inset, Label, List, Popup } from '../kit';
import { Empty } from '../kit/empty';

/** Chooses the plane for a flight. */
export default (
  <Popup title="选 择 飞 机" width={700} height={1060}>
    <Box height={56}>
      <Label look="soft" fontSize={26} text="可派遣飞机：" at={[14, 6, 170, 44]} />
      <Label
        name="txt_planes"
        look="price"
        fontSize={26}
        at={[184, 6, 436, 44]}
        sample="游隼号、金雕号、白鹤号"
      />
    </Box>
    <Inset grow padding={6}>
      <List name="list" cell="component.TingJiPingT_PXFJUI" columns={1} gap={8} sample={4} />
      <Empty
        name="view_empty"
        title="没有空闲的飞机"
        hint="等飞机返航，或者去商店看看吧~"
        at={[0, 200, 620, 260]}
      />
    </Inset>
    <Box height={92}>
      <Button name="btn_sure" label="确 定" width={260} at={[186, 0]} />
    </Box>
  </Popup>
);
