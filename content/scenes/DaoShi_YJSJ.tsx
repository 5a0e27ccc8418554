import { Box, Button, Image, Label, List, Window } from '../kit';

/** What the player's materials can do for all tutors at once. */
export default (
  <Window title="一 键 提 升">
    <Box width={620} height={958}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 640]} />
      <List
        name="list_tutor"
        cell="component.DaoShiT_YJSJUI"
        columns={1}
        gap={8}
        at={[4, 8, 612, 624]}
        sample={3}
      />
      <Label look="heading" fontSize={28} text="消耗材料" at={[6, 652, 200, 44]} />
      <List
        name="list_cost"
        cell="component.T_wpk2UI"
        direction="horizontal"
        rows={1}
        gap={20}
        at={[10, 706, 600, 90]}
        sample={3}
      />
      <Button name="btn_sure" label="确 定" middle at={[180, 836, 260, 96]} />
    </Box>
  </Window>
);
