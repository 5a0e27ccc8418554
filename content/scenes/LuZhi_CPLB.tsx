import { Box, Button, Icon, Label, List, Window } from '../kit';

/** Which of the records that wait. */
export default (
  <Window title="选 择 唱 片" height={950}>
    <Box height={820}>
      <List
        name="list"
        cell="component.LuZhiT_CPLBUI"
        columns={1}
        gap={8}
        at={[0, 0, 620, 700]}
        hideScrollBar
        sample={4}
      />
      <Box name="box_empty" at={[60, 200, 500, 280]} visible={false}>
        <Icon picture="optical-disk" at={[175, 0]} size={150} />
        <Label look="soft" text="暂时没有可以选择的唱片" align="center" at={[0, 170, 500, 60]} />
      </Box>
      <Button name="btn_sure" label="发行" labelSize={36} at={[190, 720, 240, 96]} />
    </Box>
  </Window>
);
