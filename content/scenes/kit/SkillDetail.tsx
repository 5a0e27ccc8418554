import { Box, Image, Label, TutorSkill, View } from '../../kit';

/** What a skill does at its next levels. */
export default (
  <View width={620} height={290} mouseEnabled={false}>
    <Box name="box_skill_detail" at={[0, 0, 620, 290]} middle>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 620, 290]} />
      <TutorSkill name="view_spell_detail" size={80} at={[20, 16]} />
      <Label
        name="txt_skill_name"
        look="white"
        fontSize={28}
        at={[118, 10, 340, 42]}
        sample="灵感指导 Lv.3"
      />
      <Box name="box_skill_unlock" at={[460, 10, 140, 42]} visible={false} />
      <Label
        name="txt_spell_desc"
        color="#d9ccff"
        fontSize={24}
        wordWrap
        valign="top"
        at={[118, 50, 480, 60]}
        sample="导师阶段连线得分提升10%"
      />
      {[0, 1, 2, 3].map((i) => (
        <Label
          name={`txt_spell_detail_desc_${i}`}
          color={i ? '#bea8ff' : '#ecaa1b'}
          fontSize={24}
          wordWrap
          valign="top"
          x={28}
          y={112 + 44 * i}
          width={570}
          sample={`导师阶段连线得分提升${10 + 2 * i}%`}
        />
      ))}
    </Box>
  </View>
);
