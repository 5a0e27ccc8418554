import { Box, Button, Icon, Image, Label, List, Window } from '../kit';

/** Whom of the staff to choose. */
export default (
  <Window title="选 择 员 工" height={930} close="backdrop">
    <Box height={810}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 690]} />
      <List
        name="list"
        cell="component.ZhenRongT_YGUI"
        columns={1}
        gap={8}
        at={[10, 10, 600, 670]}
        hideScrollBar
        sample={4}
      />
      <Box name="box_empty" at={[60, 200, 500, 260]} visible={false}>
        <Icon picture="office-worker" at={[180, 0]} size={140} />
        <Label look="soft" text="暂无可选员工" align="center" at={[0, 160, 500, 60]} />
      </Box>
      <Button name="btn_use" label="确 定" labelSize={36} at={[190, 710, 240, 96]} />
    </Box>
  </Window>
);
