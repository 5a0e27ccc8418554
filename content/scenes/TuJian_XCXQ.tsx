/*
 * Shows one photo in a framed window with its name, and a line about its effect below. box_info
 * and box_limit begin at the same point, and box_limit starts hidden, so showing it calls for
 * hiding box_info. The boxes are closed to the mouse, which leaves taps to the CloseArea behind
 * them.
 */
import { Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';
import { PhotoCovers } from '../kit/photos';

/**
 * Used for the photo and for the covers, which have to match it exactly. The quality frame has its
 * own numbers, 10 wider on each side: x 34 - 10 = 24, width 570 + 20 = 590. Change both together.
 */
const PICTURE = [34, 32, 570, 380] as const;

/** A photo of the album in large, and what its pieces help. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[0, 220, 720, 720]} alpha={0.7} mouseEnabled={false} />
    <Box name="box_view" at={[41, 320, 638, 520]} middle mouseEnabled={false}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 638, 520]} />
      <Image name="img_pic" skin="ui/xiangpian/tu_xp1.jpg" at={PICTURE} />
      <PhotoCovers at={PICTURE} />
      <Image name="img_quality" skin="ui/tongyong/pzk_yr4.png" at={[24, 22, 590, 400]} />
      <Image name="img_badge" skin="ui/xiangpian/tu_cc4.png" at={[36, 436, 92, 58]} />
      <Label
        name="lab_name"
        look="heading"
        fontSize={40}
        align="center"
        at={[136, 430, 366, 66]}
        sample="江上日出"
      />
      <Image name="image_new" skin="ui/laobanshi/tu_xin.png" at={[8, 6]} visible={false} />
    </Box>
    <Box name="box_info" at={[60, 866, 600, 84]} mouseEnabled={false}>
      <Image name="img_desc" skin="ui/tongyong/night.png" at={[0, 0, 600, 64]} />
      <Label
        name="lab_desc"
        look="white"
        fontSize={30}
        align="center"
        valign="top"
        at={[20, 8, 560, 48]}
        sample="全部艺人舞蹈属性+120"
      />
    </Box>
    <Box name="box_limit" at={[60, 866, 600, 64]} visible={false} mouseEnabled={false}>
      <Label night={[0, 0, 600, 64]} text="收集碎片后即可提升艺人属性" align="center" at={[20, 0, 560, 60]} />
    </Box>
    <CloseHint />
  </Page>
);
