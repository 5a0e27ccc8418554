import { Box, Image, Label, View } from '../../kit';

/** An artist whom a tutor could guide. */
export default (
  <View width={612} height={168}>
    <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 612, 168]} />
    <Image name="image_star" skin="ui/icon/star_15.png" at={[22, 18, 128, 128]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[16, 12, 140, 140]} />
    <Label name="txt_name" look="heading" fontSize={30} at={[174, 12, 236, 44]} sample="洛依依" />
    <Label name="txt_ability" look="price" fontSize={28} at={[174, 56, 236, 42]} sample="能力:12850" />
    {[0, 1].map((i) => (
      <Image
        name={`image_genre${i}`}
        skin={`ui/tongyong/tu_bqqb${i + 1}.png`}
        at={[172 + 96 * i, 106, 84, 44]}
      />
    ))}
    <Box name="image_limit" at={[414, 16, 182, 80]}>
      <Label night={[0, 0, 182, 80]} fontSize={24} text="已有导师" align="center" at={[4, 0, 174, 40]} />
      <Label
        name="txt_tutor"
        look="white"
        color="#ffe27a"
        fontSize={24}
        align="center"
        at={[4, 36, 174, 40]}
        sample="姜大师"
      />
    </Box>
    <Image name="image_select" skin="ui/tongyong/tu_gou.png" at={[532, 98, 60, 60]} visible={false} />
  </View>
);
