/*
 * Lays out three skill cards to pick from, with a hint above them and buttons below to go back or
 * start recording. Every card starts unselected, and the page holds no selection logic of its own.
 */
import { Box, Button, CheckBox, Foot, Image, Label, Page, RichText, TutorSkill, View } from '../kit';

/**
 * A chosen card has two signs, the image_select frame and the tick in check_select, which have to
 * be changed together. The checkbox takes no mouse input, so its tick must be set from code. With
 * a step of 235 the cards start at 16, 251 and 486, and the last ends at 704, leaving the same
 * margin of 16 on both sides. Only the outer view moves with i.
 */
const Card = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[16 + 235 * (i - 1), 380, 218, 560]}>
    <Box name="box_root" at={[0, 0, 218, 560]}>
      <Image skin="ui/luzhi_dszd/card.png" at={[0, 0, 218, 560]} />
      <Image name="image_select" skin="ui/luzhi_dszd/card_on.png" at={[0, 0, 218, 560]} visible={false} />
      <Image name="image_icon" skin={`ui/icon/daoshi_${i}.png`} at={[27, 24, 164, 164]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[19, 16, 180, 180]} />
      <TutorSkill name="view_skill" size={84} at={[67, 168]} />
      <Label
        name="label_skillName"
        look="white"
        color="#ffe27a"
        fontSize={28}
        align="center"
        at={[8, 266, 202, 44]}
        sample="点石成金"
      />
      <RichText
        name="label_desc"
        look="white"
        fontSize={24}
        align="center"
        valign="top"
        at={[16, 318, 186, 160]}
        sample="副歌阶段分数提升12%"
      />
      <CheckBox name="check_select" at={[83, 488]} mouseEnabled={false} />
    </Box>
  </View>
);

/** Which tutors help with this record. */
export default (
  <Page background="ui/luzhi/bg_studio.jpg">
    <Box name="box_top" at={[0, 0, 720, 160]} mouseThrough>
      <Image skin="ui/tongyong/band.png" at={[0, 62, 720, 84]} />
      <Label look="title" text="导 师 指 导" align="center" at={[0, 66, 720, 72]} />
    </Box>
    <Box name="box_tips" at={[160, 268, 400, 64]}>
      <Image skin="ui/luzhi/speech.png" at={[0, 0, 400, 64]} />
      <Label name="label_tips" fontSize={28} align="center" at={[0, 0, 400, 58]} sample="还可选择一个技能" />
    </Box>
    {[1, 2, 3].map((i) => (
      <Card i={i} />
    ))}
    <Foot height={170}>
      <Button name="btn_back" skin="secondary" label="返回选人" at={[80, 42, 250, 90]} />
      <Button name="btn_next" label="开始录制" at={[390, 42, 250, 90]} />
    </Foot>
  </Page>
);
