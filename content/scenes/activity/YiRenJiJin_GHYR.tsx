import { Box, Button, Icon, Image, Label, List, Window } from '../../kit';

/** Whom a star fund is for: somebody else of its grade can be chosen. */
export default (
  <Window title="更 换 对 象" height={640}>
    <Box height={520}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 390]} />
      <List
        name="list"
        cell="component.ZhenRongT_YRUI"
        columns={3}
        gap={20}
        at={[50, 14, 520, 362]}
        hideScrollBar
        sample={2}
      />
      <List
        name="yg_list"
        cell="component.ZhenRongT_YGUI"
        columns={1}
        gap={8}
        at={[10, 10, 600, 370]}
        hideScrollBar
        visible={false}
      />
      <List
        name="ds_list"
        cell="component.ZhenRongT_DSUI"
        columns={3}
        gap={20}
        at={[71, 14, 478, 362]}
        hideScrollBar
        visible={false}
      />
      <Box name="box_empty" at={[60, 70, 500, 260]} visible={false}>
        <Icon picture="glowing-star" at={[180, 0]} size={140} />
        <Label look="soft" text="没有其他可以更换的对象" align="center" at={[0, 160, 500, 60]} />
      </Box>
      <Button name="btn_xq" label="查看详情" skin="secondary" width={250} at={[40, 416]} />
      <Button name="btn_sure" label="确 定" width={250} at={[330, 416]} />
    </Box>
  </Window>
);
