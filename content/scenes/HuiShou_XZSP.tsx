import { Box, Button, Icon, Inset, Label, List, Row, Window } from '../kit';

/** How much of which contract to recycle. */
export default (
  <Window title="选 择 资 料" height={1040}>
    <Label name="txt_tip" align="center" height={40} sample="一次只能回收5种不同的资料（2/5)" />
    <Inset grow>
      <List name="list" cell="component.HuiShouT_XZSPUI" columns={1} gap={10} sample={5} />
      <Box name="box_empty" at={[46, 230, 500, 300]} visible={false}>
        <Icon picture="open-file-folder" size={150} at={[175, 0]} alpha={0.8} />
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
