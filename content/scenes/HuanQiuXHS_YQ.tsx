/*
 * Builds a window with two views in one place, the invitations shown and the received ones hidden.
 * Both are put together from People and Nobody, so names such as list and box_jj_empty occur
 * twice; look them up from view_invite or view_return, not from the window. The button at the foot
 * lies outside both views and serves whichever is shown.
 */
import { Badge, Box, Button, Icon, Image, Label, List, Tabs, View, Window } from '../kit';

/**
 * Starts hidden and stands after People in both views, so it lies over the list area once shown.
 * Its y counts from the view: 400 sits within the shorter list of invitations, 230 within the
 * full-height one. The width of 500 at x 60 centres it in 620.
 */
const Nobody = ({ title, hint, y }: { title: string; hint: string; y: number }) => (
  <Box name="box_jj_empty" at={[60, y, 500, 260]} visible={false} mouseEnabled={false}>
    <Icon picture="love-letter" size={130} at={[185, 0]} alpha={0.8} />
    <Label look="heading" text={title} align="center" at={[0, 140, 500, 50]} />
    <Label look="soft" text={hint} align="center" at={[0, 194, 500, 42]} />
  </Box>
);

/**
 * Returns the frame and the list without a box around them, so both are direct children of the
 * view and y counts from its top. The list keeps 14 free on each side: y 306 and height 438 give a
 * list from 320 to 730 in a frame that ends at 744, the height of the view. Height must be more
 * than 28.
 */
const People = ({ y, height }: { y: number; height: number }) => (
  <>
    <Image skin="ui/tongyong/inset.png" at={[0, y, 620, height]} />
    <List
      name="list"
      cell="component.HuanQiuXHST_HYYQUI"
      columns={1}
      gap={8}
      at={[14, y + 14, 592, height - 28]}
      hideScrollBar
      sample={6}
    />
  </>
);

/** Friends bless the music boxes of a company, and it blesses theirs. */
export default (
  <Window title="好友祝福" height={1064} y={10}>
    <Box width={620} height={930}>
      <Tabs name="btn_tab" labels={['邀请祝福', '祝福好友']} at={[0, 0, 420, 74]} />
      <Badge name="img_red_0" at={[178, -8]} visible={false} mouseEnabled={false} />
      <Badge name="img_red_1" at={[392, -8]} visible={false} mouseEnabled={false} />
      <Box name="box_tab" at={[0, 86, 620, 744]} mouseThrough>
        <View name="view_invite" at={[0, 0, 620, 744]}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 218]} />
          {[0, 1, 2, 3].map((i) => (
            <View name={`view_man_${i}`} at={[36 + 146 * i, 14, 110, 146]}>
              <Image skin="ui/tongyong/head.png" at={[0, 0, 110, 110]} />
              <Image name="img_head" skin={`ui/q_head/head_${i + 3}.jpg`} at={[9, 8, 92, 92]} />
              <Label
                name="label_name"
                align="center"
                fontSize={24}
                at={[-16, 110, 142, 36]}
                sample="小糖果"
              />
            </View>
          ))}
          <Label
            name="lab_add"
            look="good"
            align="center"
            at={[20, 164, 580, 40]}
            sample="额外获得一件相同装备的概率+20%"
          />
          <Tabs name="btn_tab0" labels={['好友', '商会成员']} at={[0, 228, 340, 72]} />
          <People y={306} height={438} />
          <Nobody title="没有可以邀请的好友" hint="认识新的朋友，请他们来祝福吧" y={400} />
        </View>
        <View name="view_return" at={[0, 0, 620, 744]} visible={false}>
          <People y={0} height={744} />
          <Nobody title="还没有收到邀请" hint="好友的邀请会出现在这里" y={230} />
        </View>
      </Box>
      <Button name="btn_sure" label="一键邀请" width={260} at={[180, 838]} />
    </Box>
  </Window>
);
