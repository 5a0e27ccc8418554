/*
 * Offers three layouts on one card, of which box_skillInfo2 is shown at first; switching means
 * hiding one box and showing another. In the two-row layout the rows are 94 apart, so the icons
 * start at y 12 and 106. In the picture layout the selection frame starts at x 46, around the
 * first of four icons, and has to move to mark another.
 */
import { Box, Image, Label, RichText, TutorSkill, View } from '../../kit';

/**
 * Gives the three layouts the same area, so that each takes the place of the other without
 * shifting the card.
 */
const whole = { at: [0, 0, 712, 204] } as const;

/** The skills of a tutor: one or two with their texts, more of them as pictures. */
export default (
  <View width={712} height={204}>
    <Image skin="ui/tongyong/card.png" at={[24, 0, 664, 204]} />
    <Box name="box_skillInfo1" {...whole} visible={false}>
      <TutorSkill name="view_skill" size={110} at={[52, 46]} />
      <Label name="label_skill" look="heading" fontSize={28} at={[184, 30, 480, 44]} sample="灵感指导 Lv.3" />
      <RichText
        name="label_skillDesc"
        look="soft"
        at={[184, 80, 484, 100]}
        sample="导师阶段连线得分提升10%，完美加成4%"
      />
    </Box>
    <Box name="box_skillInfo2" {...whole}>
      {[1, 2].map((i) => [
        <TutorSkill name={`view_skill${i}`} size={80} at={[44, 12 + 94 * (i - 1)]} />,
        <Label
          name={`label_skill${i}`}
          look="heading"
          fontSize={26}
          at={[140, 8 + 94 * (i - 1), 520, 36]}
          sample="灵感指导 Lv.3"
        />,
        <RichText
          name={`label_desc${i}`}
          look="soft"
          at={[140, 44 + 94 * (i - 1), 532, 52]}
          sample="导师阶段连线得分提升10%，完美加成4%"
        />,
      ])}
    </Box>
    <Box name="box_skillInfo3" {...whole} visible={false}>
      <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[46, 57, 90, 90]} />
      {[46, 223, 399, 576].map((x, i) => (
        <TutorSkill name={`view_skill3_${i + 1}`} at={[x, 57]} />
      ))}
    </Box>
  </View>
);
