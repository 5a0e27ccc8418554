/*
 * Lists friends' trees, with one button to water and one to pick them all; a hidden text lies over
 * the list for when it is empty.
 */
import { Box, Button, Inset, Label, List, Row, Window } from '../kit';

/**
 * Sample rows that show both pictures: odd indexes get the drop, even ones tu_caiz1.
 */
const friends = ['小糖果', '阿哲', '夜莺'].map((lab_name, i) => ({
  lab_name,
  image_state: { skin: `ui/qiyezhisen/${i % 2 ? 'tu_shuidi1' : 'tu_caiz1'}.png` },
}));

export default (
  <Window title="商 会 之 树" height={1060}>
    <Label name="txt_water_times" align="center" sample="今日已采摘3/10次" />
    <Inset grow>
      <List name="list" cell="component.QiYeZhiSenT_QYZSJTUI" columns={1} gap={8} sample={friends} />
      <Box name="box_jj_empty" at={[0, 300, 620, 80]} visible={false}>
        <Label look="soft" fontSize={28} text="还没有好友种树哟~" align="center" width={620} height={80} />
      </Box>
    </Inset>
    <Row justify="center" gap={36}>
      <Button name="btn_water" label="一键浇水" skin="secondary" />
      <Button name="btn_pick" label="一键采摘" />
    </Row>
  </Window>
);
