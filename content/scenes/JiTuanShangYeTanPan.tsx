/*
 * Lays out a game of three hands with the rewards gathered so far above them. Rewards and hands
 * are both built by index, so their names and places follow from their position. The start and end
 * buttons share one place, and the finish picture covers it too, so just one of the three should
 * be visible at a time; at first it is the end button.
 */
import { Box, Button, Image, Label, MoneyBar, Screen, View } from '../kit';

/**
 * The order sets which icon lands in view_reward_0 to view_reward_2. Three slots of 140 fill the
 * 420 of box_type exactly, so a fourth would stick out.
 */
const rewards = ['item_10', 'item_2', 'item_1'];

/** What the ladder has brought so far, one of three things. */
const Reward = ({ i }: { i: number }) => (
  <View name={`view_reward_${i}`} at={[140 * i, 0, 140, 118]}>
    <Image skin="ui/tongyong/inset.png" at={[14, 0, 112, 112]} />
    <Image name="image_icon" skin={`ui/icon/${rewards[i]}.png`} at={[30, 10, 80, 80]} />
    <Image name="img_di" skin="ui/tongyong/night.png" at={[16, 76, 108, 36]} />
    <Label name="label_count" look="white" fontSize={24} align="center" at={[20, 76, 100, 34]} sample="720" />
  </View>
);

/**
 * The view itself takes the mouse, as there is no button inside. Hands start at 36, 260 and 484,
 * which leaves gaps of 24 and an equal margin of 36 at both ends. The img_no picture has the size
 * of the hand, so it covers it whole once shown.
 */
const Hand = ({ i }: { i: number }) => (
  <View name={`view_hand_${i}`} at={[36 + 224 * i, 0, 200, 200]} mouseEnabled>
    <Image name="image_icon" skin={`ui/jituan_tp/tu_qt${i}_1.png`} at={[0, 0, 200, 200]} />
    <Image name="img_no" skin="ui/jituan_tp/tu_zhezhao.png" at={[0, 0, 200, 200]} visible={false} />
  </View>
);

/** Rock, scissors, paper against another company. */
export default (
  <Screen title="商业谈判" money={<MoneyBar at={[16, 12]} />} background="ui/jituan_tp/bg_tanpan.jpg">
    <Image skin="ui/jituan_tp/tu_duishou.png" at={[170, 172, 380, 380]} />
    <Image skin="ui/jituan_tp/tu_zhuozi.png" at={[0, 536, 720, 30]} />
    <Box name="box_des" at={[430, 186, 280, 116]}>
      <Image skin="ui/luzhi/speech.png" at={[0, 0, 280, 116]} />
      <Label fontSize={25} align="center" wordWrap text="出拳吧！看谁的运气更好～" at={[24, 10, 232, 84]} />
    </Box>
    <Box name="box_reward" at={[54, 560, 612, 200]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 612, 200]} />
      <Label look="heading" fontSize={30} align="center" text="累计奖励" at={[206, 14, 200, 44]} />
      <Box name="box_type" at={[96, 66, 420, 118]}>
        {rewards.map((_, i) => (
          <Reward i={i} />
        ))}
      </Box>
      <Box name="img_rate" at={[488, -46, 150, 150]}>
        <Image skin="ui/jituan_tp/tu_beilv.png" at={[0, 0, 150, 150]} />
        <Label look="white" fontSize={24} align="center" text="收益" at={[25, 30, 100, 34]} />
        <Label
          name="lab_rate"
          look="white"
          color="#fff3a0"
          fontSize={36}
          align="center"
          middle
          at={[20, 62, 110, 48]}
          sample="400%"
        />
      </Box>
    </Box>
    <Box name="box_tips" at={[60, 762, 600, 44]}>
      <Label
        night={[0, 0, 600, 44]}
        fontSize={24}
        align="center"
        text="每胜一局奖励升一级，随时可以结束并领取"
        at={[10, 0, 580, 42]}
      />
    </Box>
    <Box name="box_hand" at={[0, 812, 720, 200]}>
      {[0, 1, 2].map((i) => (
        <Hand i={i} />
      ))}
    </Box>
    <Box name="box_btn" at={[0, 1006, 720, 160]}>
      <Button name="btn_go" label="开始谈判" skin="green" width={280} at={[220, 40]} visible={false} />
      <Button name="btn_end" label="结束谈判" width={280} at={[220, 40]} />
      <Image name="img_finish" skin="ui/jituan_tp/tu_jrjs.png" at={[160, 30, 400, 110]} visible={false} />
    </Box>
  </Screen>
);
