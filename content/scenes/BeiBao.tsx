/*
 * Lays out the window of the bag: tabs, a scrolling grid five cells wide, and a card with the
 * details of one thing. The samples fill it with example content.
 */
import { Box, Button, Card, Image, Inset, ItemCell, Label, List, ProgressBar, Tabs, Window } from '../kit';

/**
 * Twelve filled cells and 28 empty ones, which carry empty strings for the same fields. Shifting i
 * by one bit halves it, so qualities go in pairs from 7 down to 2, and the counts run from 3 to
 * 80.
 */
const things = Array.from({ length: 40 }, (_, i) =>
  i < 12
    ? {
        img_quality: `ui/tongyong/pzk_${7 - (i >> 1)}.png`,
        image_item: `ui/icon/item_${[1, 2, 4, 8, 11, 12, 14, 16, 18, 27, 28, 29][i]}.png`,
        label_count: `${3 + 7 * i}`,
      }
    : { image_item: '', label_count: '' },
);

/**
 * In the card, box_compose and txt_have share one place, as do btn_use and btn_compose. The bar's
 * 0.6 agrees with the 12/20 written over it.
 */
export default (
  <Window title="背 包" height={1150}>
    <Tabs name="btn_tab" labels={['道 具', '材 料', '合 同', '全 部']} selectedIndex={3} height={78} />
    <Inset grow padding={[12, 0, 12, 0]} align="center">
      <List
        name="list_item"
        cell="component.T_wpk2UI"
        repeatX={5}
        spaceX={2}
        spaceY={2}
        width={584}
        grow
        hideScrollBar
        sample={things}
      />
    </Inset>
    <Card height={232} padding={0}>
      <Box name="box_info" at={[0, 0, 620, 232]}>
        <ItemCell name="view_item" size={116} at={[20, 18]} />
        <Label name="txt_name" look="heading" fontSize={30} at={[154, 10, 446, 44]} sample="招募券碎片" />
        <Image name="image_stamp" skin="ui/beibao/tu_gou.png" at={[320, 10, 44, 44]} />
        <Label
          name="txt_desc"
          look="soft"
          wordWrap
          valign="top"
          at={[154, 54, 446, 76]}
          sample="集齐20个可以合成一张高级招募券。"
        />
        <Box name="box_compose" at={[20, 158, 268, 44]}>
          <ProgressBar name="pro" at={[0, 4, 268, 36]} sample={0.6} />
          <Label
            name="txt_pro"
            look="white"
            fontSize={24}
            align="center"
            at={[0, 2, 268, 36]}
            sample="12/20"
          />
        </Box>
        <Label name="txt_have" look="good" fontSize={24} at={[20, 158, 268, 44]} visible={false} />
        <Button name="btn_preview" label="奖励预览" skin="small_blue" width={146} at={[298, 142]} />
        <Button name="btn_use" label="使 用" skin="small" width={146} at={[454, 142]} />
        <Button name="btn_compose" label="合 成" skin="small_green" width={146} at={[454, 142]} />
      </Box>
    </Card>
  </Window>
);
