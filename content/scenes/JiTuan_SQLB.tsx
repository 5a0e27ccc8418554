import { Box, Button, CheckBox, Image, Label, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/** Who would like to join the guild. */
export default (
  <Window title="申请列表" height={1060}>
    <Box height={920}>
      <Image skin="ui/tongyong/inset.png" at={[-10, 0, 640, 700]} />
      <Empty title="当前没有需要处理的请求" at={[0, 200, 620, 280]} />
      <List
        name="list"
        cell="component.JiTuanT_SQLBUI"
        columns={1}
        gap={8}
        at={[0, 10, 620, 680]}
        sample={3}
      />
      <Label look="soft" text="加入方式" at={[0, 712, 130, 60]} />
      <CheckBox name="check_0" label="直接加入" at={[136, 710]} />
      <CheckBox name="check_1" label="需要审批" selected at={[380, 710]} />
      <Button name="btn_refuse" label="全部拒绝" skin="secondary" at={[60, 810]} />
      <Button name="btn_agree" label="全部同意" skin="green" at={[340, 810]} />
    </Box>
  </Window>
);
