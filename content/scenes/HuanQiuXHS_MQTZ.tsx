/*
 * Builds the song challenge screen: a panel with strength and score, a list of songs below it, and
 * a bar of controls at the foot, outside Body. The list box has a height of 732 as well as top 344
 * and bottom 204; at a page height of 1280 both give an end at 1076, so change them together. In
 * the bottom bar, btn_receive and box_tool take the same place, and box_tool starts hidden;
 * showing one calls for hiding the other. The hint box_bx is hidden too and comes after the list,
 * because it overlaps the list's first rows.
 */
import {
  Badge,
  Body,
  Box,
  Button,
  Icon,
  Image,
  Label,
  List,
  MoneyBar,
  MusicBox,
  ProgressBar,
  Screen,
} from '../kit';

/**
 * Lies behind the score panel, 146 high, and the bottom bar, 180 high. Both are 692 wide and start
 * at x 14, in line with the list between them. In each box it is the first child, so that the
 * labels and buttons that follow stay visible on it.
 */
const card = 'ui/tongyong/card.png';

/** The songs that the whole world knows, for companies to sing. */
export default (
  <Screen
    title="名曲挑战"
    money={[<MoneyBar at={[16, 12]} />, <Button name="image_tip" skin="help" at={[24, 82]} />]}
    background="ui/huanqiuxunhuisai_mq/bg_planet.jpg"
  >
    <Body>
      <Box at={[14, 184, 692, 146]}>
        <Image skin={card} at={[0, 0, 692, 146]} />
        <Icon picture="flexed-biceps" size={44} at={[26, 18]} />
        <Label look="soft" fontSize={26} text="总能力" at={[78, 18, 90, 44]} />
        <Label name="lab_force" look="price" fontSize={32} at={[170, 16, 190, 46]} sample="12.8万" />
        <Button name="btn_tips" label="奖励加成" skin="small_green" width={160} at={[376, 6]} />
        <ProgressBar name="pro" tone="pink" value={0.4} at={[26, 84, 510, 42]} />
        <Label name="lab_exp" look="white" align="center" at={[26, 82, 510, 42]} sample="挑战分数:12/30" />
        <MusicBox name="view_reward" size={124} at={[554, 6]} mouseEnabled />
      </Box>
      <Box name="box_list" at={[14, 344, 692, 732]} top={344} bottom={204}>
        <List
          name="list"
          cell="component.HuanQiuXHST_MQTZUI"
          columns={1}
          gap={8}
          at={[0, 0, 692, 732]}
          hideScrollBar
          sample={4}
        />
      </Box>
      <Box name="box_bx" at={[150, 326, 540, 76]} visible={false} mouseEnabled={false}>
        <Label
          night={[0, 0, 540, 76]}
          name="lab_des"
          align="center"
          at={[14, 0, 512, 74]}
          sample="挑战分达到30，即可获得青铜音盒"
        />
      </Box>
    </Body>
    <Box name="box_bottom" at={[0, 1084, 720, 196]} mouseThrough>
      <Image skin={card} at={[14, 4, 692, 180]} />
      <Box name="btn_reward_yl" at={[28, 20, 140, 150]} mouseEnabled>
        <Icon picture="wrapped-gift" size={100} at={[20, 2]} />
        <Label fontSize={24} text="奖励预览" align="center" at={[0, 106, 140, 36]} />
      </Box>
      <Label
        night={[220, 14, 280, 46]}
        name="lab_times"
        align="center"
        at={[180, 16, 360, 44]}
        sample="还可挑战5/5次"
      />
      <Button name="btn_receive" label="挑 战" width={280} at={[220, 72]} />
      <Box name="box_tool" at={[180, 66, 360, 104]} mouseThrough visible={false}>
        <Image skin="ui/tongyong/night.png" at={[20, 28, 130, 48]} />
        <Icon picture="musical-note" size={56} at={[-4, 24]} />
        <Label name="lab_tool" look="white" align="center" at={[50, 28, 94, 46]} sample="1/3" />
        <Button name="btn_tool" label="挑 战" skin="green" width={190} at={[172, 6]} />
      </Box>
      <Box name="view_bx_place" at={[560, 8, 140, 164]} mouseThrough>
        <MusicBox name="view_bx" size={124} at={[8, 0]} mouseEnabled />
        <Image skin="ui/tongyong/night.png" at={[10, 116, 120, 42]} mouseEnabled={false} />
        <Label
          name="lab_box_num"
          look="white"
          align="center"
          at={[10, 116, 120, 40]}
          mouseEnabled={false}
          sample="3"
        />
        <Badge name="image_box_red" at={[104, 0]} visible={false} />
      </Box>
    </Box>
  </Screen>
);
