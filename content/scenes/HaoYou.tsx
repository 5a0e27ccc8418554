/*
 * Lays out the friends sheet: a row of tabs above panels that share the same space. It opens on
 * box_friend, with box_gift and view_yr hidden, so a change of tab has to hide one panel as it
 * shows another. The panels span the full 720 by 1280, tabs included, and are therefore marked
 * mouseThrough. The empty notice comes before them and lies beneath their lists.
 */
import { Badge, Box, Button, Counter, Image, Label, List, TabButton, Tabs, View } from '../kit';
import { Empty } from '../kit/empty';
import { TallSheet } from '../kit/social';

/**
 * The index gives a tab its name, item0 to item2, and its place. The third one is built but starts
 * hidden, because visible is i < 2.
 */
const tabs = ['好 友', '礼 物', '艺 人'];
/**
 * In the same order as tabs: a dot at 146 + 148 * i sits near the right end of tab i, so the step
 * of 148 must change in both places.
 */
const dots = ['image_friendRed', 'image_red1', 'image_red2'];
const people = ['小糖果', '晚风', '阿哲唱片', '南瓜', '小满'].map((txt_name, i) => ({
  txt_name,
  img_head: `ui/q_head/head_${i + 2}.jpg`,
}));

/**
 * view_get, the notice of coins received, comes last so that it is drawn over whichever panel is
 * open.
 */
export default (
  <TallSheet
    background="ui/tongyong/bg_violet.jpg"
    title={<Image name="image_title" skin="ui/haoyou/bt_wdhy.png" width={240} height={62} />}
  >
    <Tabs name="btn_tab" at={[30, 188, 450, 76]}>
      {tabs.map((label, i) => (
        <TabButton name={`item${i}`} label={label} at={[148 * i, 0, 142, 76]} visible={i < 2} />
      ))}
    </Tabs>
    {dots.map((name, i) => (
      <Badge name={name} at={[146 + 148 * i, 182]} visible={false} />
    ))}
    <Counter icon="ui/icon/item_11.png" label="label_friend" sample="360" at={[490, 200]} />
    <Image skin="ui/tongyong/inset.png" at={[24, 270, 672, 800]} />
    <Empty title="没有好友" hint="朋友送的礼物会出现在这里" link="前往添加>>>" at={[80, 480, 560, 300]} />
    <Box name="box_friend" at={[0, 0, 720, 1280]} mouseThrough>
      <List
        name="list_haoyou"
        cell="component.HaoYouT_1UI"
        columns={1}
        gap={6}
        at={[30, 284, 660, 772]}
        sample={people}
      />
      <Button name="btn_add" label="添加好友" skin="secondary" x={110} y={1088} />
      <Badge name="image_red" at={[308, 1080]} visible={false} />
      <Button name="btn_zengsong" label="一键赠送" x={390} y={1088} />
    </Box>
    <Box name="box_gift" at={[0, 0, 720, 1280]} mouseThrough visible={false}>
      <List name="list_lingqu" cell="component.HaoYouT_1UI" columns={1} gap={6} at={[30, 284, 660, 772]} />
      <Button name="btn_lingqu_add" label="添加好友" skin="secondary" x={110} y={1088} />
      <Badge name="image_red_lingqu" at={[308, 1080]} visible={false} />
      <Button name="btn_lingqu" label="一键领取" skin="green" x={390} y={1088} />
    </Box>
    <View name="view_yr" view="kit.ArtistFriendsUI" at={[0, 0, 720, 1280]} mouseThrough visible={false} />
    <View name="view_get" at={[95, 560, 530, 110]} visible={false}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 530, 110]} />
      <Image skin="ui/icon/item_11.png" at={[70, 20, 70, 70]} />
      <Label look="white" fontSize={32} text="获得友情币" at={[156, 20, 180, 70]} />
      <Label name="label_count" look="white" fontSize={38} at={[344, 20, 160, 70]} sample="20" />
    </View>
  </TallSheet>
);
