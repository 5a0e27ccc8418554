import { Box, Image, Label, RecordIcon } from '../../kit';
import { RankRow } from '../../kit/rankings';

/** A place in a ranking. */
export default (
  <RankRow>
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
  </RankRow>
);
