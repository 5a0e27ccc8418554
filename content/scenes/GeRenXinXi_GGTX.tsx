/*
 * Shows the chosen portrait and the player's current head above a field of heads to pick from. The
 * scrolling panel holds only the three headings; the list of heads is a separate, hidden node, and
 * the sample makes it visible with 15 entries. Five columns give each heading one row: entries 0
 * to 4, 5 to 9 and 10 to 14. The row gap of 100 px leaves room for the next heading of 50.
 */
import { Box, Button, Image, Label, List, Panel, Tabs, View, Window } from '../kit';

/**
 * The line fills the last 4 px of the box, from 46 to 50, so whatever belongs to the heading can
 * start right below it.
 */
const heading = (name: string, text: string, y: number) => (
  <Box name={name} at={[0, y, 620, 50]}>
    <Image skin="ui/tongyong/line.png" at={[20, 46, 580, 4]} />
    <Label look="heading" fontSize={28} text={text} at={[30, 0, 400, 44]} />
  </Box>
);

/** The game lays out a row of heads below each heading. */
const heads = {
  visible: true,
  x: 30,
  y: 76,
  height: 500,
  repeatX: 5,
  spaceX: 20,
  spaceY: 100,
  array: Array.from({ length: 15 }, (_, i) => ({
    img_head: `ui/q_head/${i < 5 ? 'lead' : i < 10 ? 'head' : 'star'}_${1 + (i % 5)}.jpg`,
    img_select: { visible: i === 0 },
  })),
};

/**
 * The suffixes don't follow the order on screen: box_2 is on top, then box_0 and box_1, 196 px
 * apart. Code that finds them by name must not take the number for a position.
 */
export default (
  <Window title="更 换 头 像" height={1080}>
    <Box height={956}>
      <Tabs name="btn_tab" labels={['头像']} at={[0, 0, 200, 70]} visible={false} />
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 300]} />
      <Image skin="ui/tongyong/glow.png" at={[20, 10, 280, 280]} alpha={0.7} />
      <Image name="image_ava" skin="ui/icon/lead_1.png" at={[80, 62, 160, 160]} />
      <View name="view_player" at={[385, 24, 110, 146]}>
        <Image name="img_head" skin="ui/q_head/lead_1.jpg" at={[9, 9, 92, 92]} />
        <Image name="img_frame" skin="ui/touxiangxiugai/tu_txk1.png" at={[0, 0, 110, 110]} />
        <Label name="label_name" align="center" fontSize={24} at={[-20, 110, 150, 36]} />
      </View>
      <Label look="soft" text="当前头像" align="center" at={[340, 142, 200, 40]} />
      <Button name="btn_use" label="使 用" at={[330, 196]} />
      <Box name="box_tab" at={[0, 316, 620, 640]} sample={{ list_kuang: heads }}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 640]} />
        <Panel name="panel_list" direction="vertical" at={[0, 12, 620, 616]}>
          <Box name="box_list" at={[0, 0, 620, 616]}>
            {heading('box_2', '典藏服装', 0)}
            {heading('box_0', '企业形象', 196)}
            {heading('box_1', '签约艺人', 392)}
          </Box>
        </Panel>
        <List name="list_kuang" cell="component.GeRenXinXiT_GGTXUI" at={[0, 0, 620, 640]} visible={false} />
      </Box>
    </Box>
  </Window>
);
