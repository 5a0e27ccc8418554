import { Body, Box, Button, Counter, Image, Label, List, Screen } from '../kit';

/** Whom a fragment can be robbed of. */
export default (
  <Screen title="创 意 争 夺" background="ui/gequchuangzuo/bg_stage.jpg">
    <Body>
      <List
        name="player_list"
        cell="component.GeQuChuangZuoT_CYZDUI"
        columns={1}
        gap={14}
        top={190}
        bottom={176}
        left={14}
        width={692}
        hideScrollBar
        sample={4}
      />
    </Body>
    <Box name="box_bottom" at={[0, 1116, 720, 164]} mouseThrough>
      <Image skin="ui/tongyong/card.png" at={[14, 0, 692, 150]} />
      <Label name="txt_count" at={[40, 14, 340, 50]} sample="今日剩余次数：4/5" />
      <Button name="btn_add_count" skin="add" at={[376, 4]} />
      <Counter
        name="box_zd"
        image="image_zd"
        icon="ui/icon/item_654.png"
        label="txt_zd"
        add
        at={[36, 80]}
        sample="3"
      />
      <Button name="btn_change" label="换一批" skin="secondary" width={200} at={[482, 28]} />
    </Box>
  </Screen>
);
