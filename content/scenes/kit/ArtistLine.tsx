/*
 * Draws a 72 high line with a framed head, stars and a name beside it. The question mark, plus,
 * lock, type mark and arrows start hidden over the head. Both arrows share one spot, so showing
 * the two together would overlap them.
 */
import { ArtistStars, Box, Image, Label, View } from '../../kit';

/**
 * Spread into the frame, the question mark box and its label. The label can reuse it because the
 * box itself starts at 0, 0.
 */
const head = { at: [0, 0, 72, 72] } as const;

export default (
  <View width={210} height={72}>
    <Box name="box_view" at={[0, 0, 210, 72]}>
      <Image name="image_frame" skin="ui/tongyong/pzk_1.png" {...head} />
      <Image name="image_head" skin="ui/icon/lead_1.png" at={[6, 6, 60, 60]} />
      <Box name="box_wenhao" {...head} visible={false}>
        <Label look="white" text="?" fontSize={40} align="center" {...head} />
      </Box>
      <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[12, 12, 48, 48]} visible={false} />
      <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[16, 14, 40, 40]} visible={false} />
      <Image name="image_type" skin="ui/tongyong/item_1.png" at={[-6, -6, 30, 30]} visible={false} />
      <ArtistStars name="view_stars" scale={0.42} at={[0, 58]} />
      <Label name="lab_name" look="white" fontSize={24} at={[80, 0, 130, 36]} sample="林小夏" />
      <View name="view_up" at={[48, 0, 24, 24]} visible={false}>
        <Image name="img_arrow" skin="ui/tongyong/tu_shang.png" at={[0, 0, 24, 24]} />
      </View>
      <View name="view_down" at={[48, 0, 24, 24]} visible={false}>
        <Image name="img_arrow" skin="ui/tongyong/tu_xia.png" at={[0, 0, 24, 24]} />
      </View>
    </Box>
  </View>
);
