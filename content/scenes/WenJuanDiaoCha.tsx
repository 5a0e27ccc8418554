/*
 * Shows a survey one question at a time, with progress above, back and next buttons below, and
 * rewards at the foot. The answer area has two forms on the same rectangle: box_type0 with
 * tappable options, and box_type1, hidden at first, with a large text field. box_input is a
 * sibling of both, so hiding box_type0 does not hide it. The empty btn_tab box only reserves a
 * place for the question tabs.
 */
import {
  Body,
  Box,
  Button,
  CheckBox,
  Icon,
  Image,
  Input,
  ItemCell,
  Label,
  MoneyBar,
  ProgressBar,
  Screen,
  TextArea,
  View,
} from '../kit';

/**
 * The number of entries sets how many option rows exist, and each index gives the row's letter,
 * name and height: the third is C, box_click3, at y 342. The fifth row spans 534 to 614, and the
 * field in box_input, at 544 to 604, lies on top of it, beside the answer for "other". A sixth
 * entry would find no letter in ABCDE and would start at 630, running past the 660 high box.
 */
const options = ['每天都玩', '每周几次', '偶尔打开', '第一次来', '其他'];

/** An option of a question: all of it can be tapped. */
const Option = ({ i }: { i: number }) => (
  <View name={`box_click${i + 1}`} at={[24, 150 + 96 * i, 626, 80]} mouseEnabled>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 626, 80]} />
    <CheckBox name="check" at={[18, 14]} />
    <Label name="txt_answer" at={[90, 12, 490, 54]} sample={`${'ABCDE'[i]}.${options[i]}`} />
  </View>
);

/** Asks the player what he thinks. */
export default (
  <Screen title="问卷调查" money={<MoneyBar at={[16, 12]} />}>
    <Body>
      <Image
        name="image_sel"
        skin="ui/wenjuandiaocha/tu_xuanzhong.png"
        at={[20, 178, 122, 126]}
        visible={false}
      />
      <Box name="btn_tab" at={[35, 194, 660, 100]} mouseThrough />
      <Image skin="ui/tongyong/window.png" at={[14, 300, 692, 830]} />
      <Icon picture="clipboard" size={56} at={[44, 326]} />
      <ProgressBar name="pro" tone="green" sample={0.4} at={[116, 336, 460, 36]} />
      <Label name="label_bar" look="price" at={[590, 334, 90, 40]} sample="40%" />
      <Box name="box_info" at={[23, 388, 674, 660]}>
        <Label
          name="label_problem"
          look="heading"
          fontSize={28}
          wordWrap
          valign="top"
          leading={6}
          at={[28, 10, 618, 130]}
          sample="01.您多久玩一次我们的游戏？"
        />
        <Box name="box_type0" at={[0, 0, 674, 660]}>
          {options.map((_, i) => (
            <Option i={i} />
          ))}
        </Box>
        <Box name="box_input" at={[68, 574, 560, 76]}>
          <Input name="txt_input" maxChars={80} prompt="请填写" at={[130, -30, 320, 60]} />
          <Label name="label_count" look="soft" at={[458, -26, 92, 50]} sample="0/80" />
        </Box>
        <Box name="box_type1" at={[0, 0, 674, 660]} visible={false}>
          <TextArea name="txt_input1" maxChars={300} prompt="说说您的想法吧~" at={[24, 150, 626, 400]} />
          <Label name="label_count1" look="soft" align="right" at={[450, 556, 200, 44]} sample="0/300" />
        </Box>
      </Box>
      <Button name="btn_pre" label="上一题" skin="secondary" at={[120, 1016]} />
      <Button name="btn_nex" label="下一题" at={[380, 1016]} />
      <Image
        name="image_over"
        skin="ui/wenjuandiaocha/tu_wancheng.png"
        at={[270, 1010, 180, 120]}
        visible={false}
      />
      <Box at={[206, 1146, 307, 112]}>
        <Image skin="ui/tongyong/glass.png" at={[-16, 0, 339, 112]} />
        <Box name="box_reward" at={[0, 11, 307, 90]}>
          {[0, 1, 2].map((i) => (
            <ItemCell name={`item${i}`} size={90} at={[109 * i, 0]} />
          ))}
        </Box>
      </Box>
    </Body>
  </Screen>
);
