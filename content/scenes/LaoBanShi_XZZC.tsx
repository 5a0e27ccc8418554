/*
 * Shows a window with a scrolling list of policies, and beneath it the count of chosen ones beside
 * the confirm button.
 */
import { Button, Inset, Label, List, Row, Window } from '../kit';

/**
 * Turns name and effect pairs into list rows. Position decides the rest: the row at index 1 takes
 * icon 2 and the new mark, and only index 0 starts checked, in line with the sample count of 1/1.
 */
const policies = [
  ['练习生计划', '录制时艺人属性提升3%'],
  ['金曲扶持', '唱片销量提升5%'],
  ['全城宣传', '发行时粉丝增长提升4%'],
  ['弹性工作', '企业效益提升2%'],
  ['造星工厂', '录制时艺人属性提升12%'],
].map(([txt_name, txt_desc], i) => ({
  image_icon: `ui/laobanshi/tu_zc${i + 1}.jpg`,
  image_type: `ui/laobanshi/tu_biao${i + 1}.png`,
  image_new: { visible: i === 1 },
  btn_check: { selected: i === 0 },
  txt_name,
  txt_desc,
}));

export default (
  <Window title="政 策" height={1080}>
    <Inset grow>
      <List name="list" cell="component.LaoBanShiT_XZZCUI" columns={1} gap={12} sample={policies} />
    </Inset>
    <Row justify="center" gap={30}>
      <Label name="txt_num" look="soft" width={180} height={44} sample="已选择1/1" />
      <Button name="btn_pick" label="确 定" />
    </Row>
  </Window>
);
