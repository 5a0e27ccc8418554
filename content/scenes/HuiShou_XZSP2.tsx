import { Box, Button, Image, Inset, Label, List, Row, Window } from '../kit';
import { gearSamples } from '../kit/gear';

/** Idle pieces to choose from. */
export default (
  <Window title={<Image name="image_title" skin="ui/yiren/bt_xzzb.png" />} height={1040}>
    <Label name="txt_tip" align="center" height={40} sample="请选择要消耗的装备（0/2)" />
    <Inset grow>
      <List name="list" cell="component.HuiShouT_XZSP2UI" columns={1} gap={10} sample={gearSamples} />
      <Box name="box_empty" at={[46, 230, 500, 300]} visible={false}>
        <Image skin="ui/icon/wp_headphone.png" at={[170, 0, 160, 160]} />
        <Label name="label_tips1" look="heading" fontSize={30} align="center" at={[0, 164, 500, 48]} />
        <Label name="label_tips2" look="soft" align="center" at={[0, 206, 500, 40]} />
        <Label
          name="label_chat"
          color="#2f76e0"
          fontSize={28}
          underline
          align="center"
          at={[100, 216, 300, 72]}
          text="前往获取>>>"
        />
      </Box>
    </Inset>
    <Row justify="center">
      <Button name="btn_sure" label="确 定" />
    </Row>
  </Window>
);
