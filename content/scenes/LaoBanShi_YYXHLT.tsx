/*
 * Compares two companies in a popup: portraits with the odds between them, five lines of paired
 * bars, then the price and the button that starts the fight. Both portraits and the five lines
 * come from helper functions, so children share names and are told apart by their parent, such as
 * box_my or view0. Bar lengths here are fixed starting values.
 */
import { Box, Button, Counter, Image, Label, Popup, Row, Stack, View } from '../kit';

/**
 * Length that the two bars of a line share: 330 + 256 = 586. They start at 3, so the track behind
 * them is 592 wide, which is why the box below uses WIDTH + 6.
 */
const WIDTH = 586;

/**
 * Portrait column 210 wide. The calls with x = 0 and x = 382 reach both edges of the 592 wide
 * area. The picture is centred: 59 + 92 / 2 = 105.
 */
const person = (name: string, x: number, look: 'good' | 'bad') => (
  <View name={name} at={[x, 0, 210, 210]}>
    <Image skin="ui/tongyong/head.png" at={[50, 0]} />
    <Image name="image_head" skin="ui/q_head/lead_1.jpg" at={[59, 8, 92, 92]} />
    <Label name="txt_name" align="center" at={[0, 116, 210, 40]} sample="橙子娱乐" />
    <Label name="txt_force" look={look} align="center" at={[0, 156, 210, 40]} sample="12.8万" />
  </View>
);

/** A value of both sides: the longer the bar, the larger it is. */
const line = (i: number) => (
  <View name={`view${i}`} at={[0, 78 * i, 592, 74]}>
    <Image skin="ui/tongyong/inset.png" at={[0, 36, 592, 34]} sizeGrid="14,14,14,14" />
    <Image name="image0" skin="ui/laobanshi/tu_tiao1.png" at={[3, 39, 330, 28]} />
    <Image name="image1" skin="ui/laobanshi/tu_tiao2.png" at={[333, 39, 256, 28]} />
    <Image name="image_guang" skin="ui/laobanshi/tu_guang.png" at={[337, 33, 12, 40]} anchorX={0.5} />
    <Label name="txt_name0" fontSize={24} at={[8, 0, 280, 36]} sample="能力最高艺人" />
    <Label name="txt_name1" fontSize={24} align="right" at={[304, 0, 280, 36]} sample="能力最高艺人" />
  </View>
);

/** The player's company beside the one that it has to beat. */
export default (
  <Popup title="能 力 对 决" width={660}>
    <Stack height={210}>
      {person('box_my', 0, 'good')}
      <Image skin="ui/laobanshi/tu_vs.png" at={[241, 20]} />
      <Label look="soft" text="胜算" align="center" at={[221, 108, 150, 36]} />
      <Label name="txt_rate" look="price" align="center" at={[221, 142, 150, 44]} sample="85%" />
      {person('box_target', 382, 'bad')}
    </Stack>
    <Box height={390} width={WIDTH + 6}>
      {[0, 1, 2, 3, 4].map(line)}
    </Box>
    <Label
      name="txt_attr"
      look="soft"
      align="center"
      height={36}
      sample="五项数值逐一对决，赢下三项即可获胜"
    />
    <Row justify="center" gap={30}>
      <Counter icon="ui/icon/item_1.png" label="txt_num" colored sample="20" />
      <Button name="btn_go" label="挑 战" />
    </Row>
    <Label
      name="label_tip"
      look="soft"
      fontSize={24}
      align="center"
      height={32}
      sample="提升艺人、导师和员工，胜算会更大哦~"
    />
  </Popup>
);
