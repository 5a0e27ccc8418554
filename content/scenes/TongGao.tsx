/*
 * Builds the screen of the daily gigs from two parts in one Body: the opening window, which starts
 * hidden, and the board with the score card and the list. The two cover much of the same area, and
 * the board comes later and so lies on top. Whoever shows box_open therefore has to hide box_task,
 * or the list would cover the window and its button.
 */
import {
  Body,
  Box,
  Button,
  Image,
  ItemCell,
  Label,
  List,
  MoneyBar,
  ProgressBar,
  Screen,
  shaking,
  View,
} from '../kit';

const card = 'ui/tongyong/card.png';

/** Before the first gig of the day. */
const opening = (
  <Box name="box_open" at={[30, 260, 660, 850]} visible={false}>
    <Image skin="ui/tongyong/window.png" at={[0, 0, 660, 850]} />
    <Image skin="ui/tonggao/tu_kq.jpg" at={[14, 14, 632, 420]} />
    <Label look="heading" text="新的一天，新的舞台！" align="center" at={[30, 446, 600, 54]} />
    <Label
      look="soft"
      text="派出导师和三位艺人，完成今天的通告，可能获得："
      align="center"
      at={[30, 500, 600, 44]}
    />
    <Image skin="ui/tongyong/inset.png" at={[30, 556, 600, 128]} />
    {[0, 1, 2, 3, 4].map((i) => (
      <ItemCell name={`view_reward${i}`} size={92} at={[54 + 115 * i, 574]} />
    ))}
    <Button name="btn_open" label="开启通告" labelSize={36} at={[190, 712, 280, 104]} />
  </Box>
);

/** The score of the day, and the chests that it opens. */
const score = (
  <Box at={[24, 0, 672, 172]}>
    <Image skin={card} at={[0, 0, 672, 172]} />
    <View
      name="view_reward"
      at={[14, 18, 130, 130]}
      mouseEnabled
      animations={{
        wei: shaking('image_icon'),
      }}
    >
      <Image name="image_icon" skin="ui/baoxiang/tu_bx2.png" at={[0, 0, 130, 130]} middle />
    </View>
    <ProgressBar name="progressBar" tone="pink" value={0.6} at={[156, 24, 492, 44]} />
    <Label
      name="label_progressBar"
      look="white"
      align="center"
      at={[156, 23, 492, 42]}
      sample="通告评分：1.28万/3万"
    />
    <Label name="label_force" fontSize={24} at={[160, 84, 256, 64]} wordWrap sample="通告能力评分：2.2万" />
    <Button name="image_force_tip" skin="help" at={[416, 80]} />
    <Button name="btn_reward_yl" skin="small_blue" label="奖励预览" width={156} at={[496, 82]} />
  </Box>
);

/**
 * The order of the children matters. The list starts at y 186, just below the 172-high score card,
 * while the reward preview (y 166 to 290) and the tip (y 160 to 284) reach over its top, so both
 * have to come after it. They also share the range x 196 to 364 and would overlap if shown
 * together. The reset window comes last to lie above all of them, and its background takes the
 * mouse. Preview cells stand at 18, 124 and 230, and the last ends at 322, which leaves 18 on the
 * right as on the left.
 */
const gigs = (
  <Box name="box_task" at={[0, 196, 720, 1084]} mouseThrough>
    {score}
    <List
      name="list"
      cell="component.TongGaoT_2UI"
      columns={1}
      rows={5}
      gap={9}
      at={[40, 186, 640, 866]}
      sample={5}
    />
    <View name="view_reward_yl" at={[24, 166, 340, 124]} visible={false}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 340, 124]} />
      {[0, 1, 2].map((i) => (
        <ItemCell name={`view${i}`} size={92} at={[18 + 106 * i, 16]} />
      ))}
    </View>
    <Box name="box_tip" at={[196, 160, 490, 124]} visible={false}>
      <Label
        night={[0, 0, 490, 124]}
        fontSize={24}
        wordWrap
        leading={6}
        text={'导师的能力越高，艺人的通告加成越多，通告能力评分就越高。'}
        at={[26, 14, 440, 96]}
      />
    </Box>
    <Box name="box_reset" at={[60, 410, 600, 360]} visible={false}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 600, 360]} mouseEnabled />
      <Image name="image_reset" skin="ui/tonggao/tu_qbwc.png" at={[40, 34, 520, 130]} middle />
      <Label look="soft" text="重置后可以接取新的通告" align="center" at={[40, 170, 520, 44]} />
      <Button name="btn_reset" label="重置通告" width={260} at={[170, 228]} />
    </Box>
  </Box>
);

/** The gigs of a day: five places, the score that they bring together, and its chests. */
export default (
  <Screen
    title="艺人通告"
    money={[
      <MoneyBar at={[16, 12]} />,
      <Button name="image_tq" skin="ui/tonggao/tu_tqyjh2.png" at={[8, 80, 82, 82]} />,
      <Button name="image_tip" skin="help" at={[92, 84]} />,
      <Button name="btn_tips" skin="small_green" label="加成" width={88} at={[542, 84]} />,
    ]}
    background="ui/tonggao/bg_tv.jpg"
  >
    <Body>
      {opening}
      {gigs}
    </Body>
  </Screen>
);
