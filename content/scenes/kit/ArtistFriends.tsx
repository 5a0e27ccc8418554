/*
 * Lays out a phone screen whose four pages, box_main, box_xx, box_pyq and box_dh, lie over one
 * another, with only the first shown at the start. The strip box_publish is placed on its own near
 * the foot and starts hidden too. The reply sheet is not hidden but parked at y 1320, below the
 * 1280 high view, so it has to be moved up to be seen, while the dark layer listed before it waits
 * with visible off.
 */
import { Box, Button, Image, Label, List, Panel, View } from '../../kit';
import { FriendHead } from '../../kit/phone';

/**
 * Shared top of the four pages, 26 below the upper edge of the phone picture at y 266. Change it
 * here and the pages move together, but box_publish at y 1030 has its own fixed place and would
 * stay behind.
 */
const TOP = 292;
/**
 * Sample rows for the contact list only. Each name is wrapped in an object keyed txt_name, so six
 * names give six rows.
 */
const contacts = ['林小满', '陈默', '苏糖糖', '江野', '白鹭', '季晴'].map((txt_name) => ({ txt_name }));

/** The phone on which the player's artists write to him. It reaches to the foot of the screen. */
export default (
  <View width={720} height={1280}>
    <Image name="image_phone" skin="ui/haoyou_pyq/phone.png" at={[14, 266, 692, 1064]} mouseEnabled />
    <Box name="box_main" at={[0, TOP, 720, 911]} mouseThrough>
      <List
        name="list"
        cell="component.HaoYouT_YRHYUI"
        columns={1}
        gap={4}
        at={[40, 0, 640, 911]}
        sample={contacts}
      />
    </Box>
    <Box name="box_xx" at={[0, TOP, 720, 925]} mouseThrough visible={false}>
      <Panel name="panel_xx" at={[40, 0, 640, 925]}>
        <Box name="box_lines" at={[0, 0, 640, 925]} />
      </Panel>
    </Box>
    <Box name="box_pyq" at={[0, TOP, 720, 911]} mouseThrough visible={false}>
      <Image skin="ui/haoyou_pyq/cover.png" at={[40, 0, 640, 92]} />
      <FriendHead size={84} at={[584, 4]} />
      <Label
        name="txt_name"
        look="white"
        fontSize={30}
        align="right"
        at={[256, 38, 314, 46]}
        sample="小糖果"
      />
      <Panel name="panel_pyq" at={[40, 98, 640, 814]}>
        <Box name="box_posts" at={[0, 0, 640, 814]} />
      </Panel>
    </Box>
    <View name="box_publish" at={[40, 1030, 640, 176]} visible={false}>
      <Image skin="ui/haoyou_pyq/keys.png" at={[0, 46, 640, 130]} mouseEnabled />
      <Label
        name="txt_publish"
        wordWrap
        at={[28, 60, 400, 102]}
        sample="今天的办公室，有咖啡，有音乐，有你们。"
      />
      <Button name="btn_publish" label="发 布" skin="green" width={180} at={[444, 70]} />
      <Box name="image_red" at={[602, 34, 40, 40]}>
        <Image skin="ui/haoyou_pyq/new.png" at={[0, 0, 40, 40]} />
        <Label name="txt_red" look="white" fontSize={24} align="center" at={[0, 0, 40, 38]} sample="1" />
      </Box>
    </View>
    <Box name="box_dh" at={[0, TOP, 720, 923]} mouseThrough visible={false}>
      <Panel name="panel_dh" at={[40, 0, 640, 923]}>
        <Box name="box_calls" at={[0, 0, 640, 923]} />
      </Panel>
    </Box>
    <Image
      name="box_black"
      skin="ui/tongyong/black.png"
      at={[0, -160, 720, 1600]}
      alpha={0.45}
      visible={false}
      mouseEnabled
    />
    <View name="view_reply" at={[0, 1320, 720, 330]}>
      <Image skin="ui/haoyou_pyq/keys.png" at={[0, -14, 720, 380]} mouseEnabled />
      <Box name="box_bar" at={[16, -8, 540, 72]} mouseEnabled>
        <Image skin="ui/tongyong/inset.png" at={[0, 4, 540, 62]} />
        <Label
          name="txt_prompt"
          look="soft"
          fontSize={26}
          overflow="ellipsis"
          at={[26, 4, 490, 60]}
          sample="点击选择回复内容..."
        />
      </Box>
      <Button name="btn_send" label="发 送" skin="small_green" width={136} at={[568, -8]} />
      {[0, 1, 2].map((i) => (
        <View name={`box_${i}`} at={[24, 74 + 80 * i, 672, 74]} mouseEnabled>
          <Image skin="ui/haoyou_pyq/choice.png" at={[0, 0, 672, 72]} />
          <Label name="txt_reply" align="center" at={[20, 2, 632, 66]} sample="快发来听听！" />
        </View>
      ))}
    </View>
  </View>
);
