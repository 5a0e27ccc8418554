import { ArtistStars, Box, Button, Icon, Image, Label, View } from '../../kit';

/** One of the staff who can be chosen, or the way to more of them. */
export default (
  <View width={600} height={160}>
    <Box name="box_info" at={[0, 0, 600, 160]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 600, 160]} />
      <Image name="image_bg" skin="ui/tongyong/pzk_5.png" at={[16, 12, 128, 128]} />
      <Image name="image_head" skin="ui/icon/yg_15.png" at={[22, 18, 116, 116]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[12, 8, 136, 136]} />
      <Label name="txt_name" look="heading" fontSize={30} at={[166, 10, 250, 48]} sample="Lv.12杨帆" />
      <Image name="image_effect" skin="ui/zhenrong/tu_xg4.png" at={[488, 14, 92, 44]} />
      <ArtistStars name="view_star" size={150} at={[166, 58]} />
      <Label name="txt_ability" look="price" fontSize={26} at={[330, 56, 250, 44]} sample="能力:3250" />
      {[0, 1, 2, 3, 4].map((i) => (
        <Image
          name={`image_action${i}`}
          skin={`ui/zhenrong/tu_tl${i < 2 ? 1 : 2}.png`}
          at={[166 + 40 * i, 104, 36, 36]}
        />
      ))}
      <Box name="box_busy" at={[388, 102, 190, 44]} visible={false}>
        <Label
          night={[0, 0, 190, 44]}
          name="txt_busy"
          fontSize={24}
          align="center"
          at={[6, 2, 178, 38]}
          sample="正在工作"
        />
      </Box>
      <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 608, 168]} visible={false} />
    </Box>
    <Box name="box_jump" at={[0, 0, 600, 160]} visible={false}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 600, 160]} />
      <Icon picture="office-worker" at={[24, 24]} size={110} />
      <Label name="txt_jump" look="heading" fontSize={30} at={[160, 50, 270, 56]} sample="需要市场部员工" />
      <Button label="招 募" skin="small_green" at={[440, 42]} mouseEnabled={false} />
    </Box>
  </View>
);
