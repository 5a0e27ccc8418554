/*
 * Lays out the sheet for finding friends, with suggestions under the first tab and requests under
 * the second. box_tj and box_sq cover the same area and the second starts hidden, so they are
 * meant to be swapped, not shown together. Both lists use the same cell and end at y 1056, but
 * list_tj starts lower to leave room for the search row and its heading.
 */
import { Badge, Box, Button, Icon, Image, Label, List, TabButton, Tabs } from '../kit';
import { Empty } from '../kit/empty';
import { TallSheet } from '../kit/social';

/**
 * Sample rows for list_tj; list_sq is given none.
 */
const people = ['小糖果', '晚风', '阿哲唱片', '南瓜', '小满'].map((txt_name, i) => ({
  txt_name,
  img_head: `ui/q_head/head_${i + 2}.jpg`,
}));

/**
 * The search row only looks like an input: box_find holds a picture, an icon and a label with
 * fixed text, so nothing can be typed into it here.
 */
export default (
  <TallSheet title="添加好友">
    <Tabs name="btn_tab" at={[150, 188, 420, 76]}>
      <TabButton name="item0" label="找好友" at={[0, 0, 206, 76]} />
      <TabButton name="item1" label="好友申请" at={[214, 0, 206, 76]} />
    </Tabs>
    <Badge name="image_red" at={[540, 182]} visible={false} />
    <Image skin="ui/tongyong/inset.png" at={[24, 270, 672, 800]} />
    <Empty title="没有找到好友" at={[80, 560, 560, 300]} />
    <Box name="box_tj" at={[0, 0, 720, 1280]} mouseThrough>
      <Box name="box_find" at={[36, 284, 648, 76]}>
        <Image skin="ui/tongyong/input.png" at={[0, 0, 648, 76]} />
        <Icon picture="magnifying-glass-tilted-left" size={44} at={[20, 16]} />
        <Label name="label_find" look="soft" fontSize={28} text="可输入昵称或#id搜索" at={[80, 4, 540, 68]} />
      </Box>
      <Label name="label_title" look="heading" fontSize={30} text="推荐好友" at={[44, 368, 400, 48]} />
      <List
        name="list_tj"
        cell="component.HaoYouT_TJHYUI"
        columns={1}
        gap={6}
        at={[30, 420, 660, 636]}
        sample={people}
      />
      <Button name="btn_change" label="换一批" x={250} y={1088} />
    </Box>
    <Box name="box_sq" at={[0, 0, 720, 1280]} mouseThrough visible={false}>
      <List name="list_sq" cell="component.HaoYouT_TJHYUI" columns={1} gap={6} at={[30, 284, 660, 772]} />
      <Button name="btn_tg" label="全部同意" skin="green" x={250} y={1088} />
    </Box>
  </TallSheet>
);
