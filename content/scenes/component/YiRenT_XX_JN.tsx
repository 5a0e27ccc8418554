import { ArtistStars, Box, Image, Label, RichText, TutorSkill, View } from '../../kit';

/** What a skill does at each of its levels. */
export default (
  <View width={620} height={420}>
    <Box name="box_skill_detail" at={[0, 0, 620, 420]} middle>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 620, 420]} mouseEnabled />
      <TutorSkill name="view_spell" at={[24, 24]} />
      <Label name="txt_skill_name" look="white" fontSize={28} at={[132, 20]} sample="高音炸裂" />
      <Box name="box_skill_unlock" at={[262, 20, 260, 44]}>
        <Label look="white" fontSize={24} text="(" at={[0, 0, 12, 42]} />
        <ArtistStars name="view_spell_detail_star" scale={0.7} at={[13, 8]} />
        <Label name="txt_unlock" look="white" fontSize={24} at={[134, 0, 100, 42]} sample="升级)" />
      </Box>
      <Label
        name="txt_spell_desc"
        color="#d9ccff"
        fontSize={24}
        wordWrap
        valign="top"
        at={[132, 66, 464, 66]}
        sample="她一开口，全场都安静下来。"
      />
      {[0, 1, 2, 3].map((i) => (
        <RichText
          name={`txt_spell_detail_desc_${i}`}
          color={i ? '#7a94cc' : '#ecaa1b'}
          fontSize={24}
          at={[28, 146 + 66 * i, 564, 62]}
          sample={`录制唱片时，歌曲评分提升${4 + 2 * i}%`}
        />
      ))}
    </Box>
  </View>
);
