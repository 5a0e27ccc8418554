import { Box, Image, Label, RecordIcon, View } from '../../kit';

const glow = { fps: 30, tracks: { 'image_my.alpha': { 0: 0.5, 20: 1, 40: 0.5 } } } as const;

/** A place in a ranking. */
export default (
  <View width={692} height={126} animations={{ ani1: glow }}>
    <Image name="image_bg" skin="ui/tongyong/di_6_4.png" at={[0, 0, 692, 126]} />
    <Image name="image_my" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 692, 126]} visible={false} />
    <Image name="image_top" skin="ui/tongyong/tu_top1.png" at={[16, 30, 64, 64]} />
    <Label name="txt_rank" look="heading" fontSize={34} align="center" at={[8, 36, 82, 54]} />
    <Image skin="ui/tongyong/head.png" at={[94, 10, 106, 106]} />
    <Image name="img_head" skin="ui/q_head/head_3.jpg" at={[103, 18, 88, 88]} />
    <Label name="txt_name" fontSize={28} at={[212, 18, 240, 44]} sample="橙子娱乐" />
    <Label name="txt_val" look="price" fontSize={26} at={[212, 64, 240, 44]} sample="销量:42.6万" />
    <Label name="txt_members" look="soft" at={[470, 40, 200, 44]} visible={false} sample="成员:15" />
    <Box name="box_record" at={[448, 8, 236, 110]}>
      <RecordIcon name="view_cp" size={96} at={[0, 6]} />
      <Label name="txt_record" fontSize={24} wordWrap at={[104, 12, 130, 84]} sample="夏天的风" />
    </Box>
    <Box name="box_person" at={[448, 8, 236, 110]} visible={false}>
      <Image name="image_head" skin="ui/icon/star_15.png" at={[0, 6, 96, 96]} />
      <Label name="txt_person" fontSize={24} wordWrap at={[104, 12, 130, 84]} sample="洛依依" />
    </Box>
  </View>
);
