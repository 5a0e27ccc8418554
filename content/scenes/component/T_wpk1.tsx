/*
 * Lays out a portrait card: a framed head of 132 by 132, stars across its lower edge and a name
 * beneath. The question mark, plus, lock, type mark and both arrows start hidden, so the plain
 * card shows just the portrait, stars and name.
 */
import { ArtistStars, Box, Image, Label, View } from '../../kit';

/**
 * view_up and view_down take the same place, so showing both would lay one arrow over the other.
 * Each holds a child named img_arrow, so that name alone does not tell them apart; go through the
 * parent.
 */
export default (
  <View width={132} height={172}>
    <Box name="box_view" at={[0, 0, 132, 172]}>
      <Image name="image_frame" skin="ui/tongyong/wpk_1_1.png" at={[0, 0, 132, 132]} />
      <Image name="image_head" skin="ui/icon/lead_1.png" at={[9, 9, 114, 114]} />
      <Box name="box_wenhao" at={[0, 0, 132, 132]} visible={false}>
        <Label look="white" text="?" fontSize={72} align="center" at={[0, 0, 132, 128]} />
      </Box>
      <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[26, 26]} visible={false} />
      <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[38, 36]} visible={false} />
      <Image name="image_type" skin="ui/tongyong/item_1.png" at={[-4, -4, 44, 44]} visible={false} />
      <ArtistStars name="view_stars" scale={0.7} at={[6, 106]} />
      <Label name="lab_name" align="center" fontSize={24} at={[-8, 134, 148, 36]} sample="林小夏" />
      <View name="view_up" at={[98, 6, 36, 36]} visible={false}>
        <Image name="img_arrow" skin="ui/tongyong/tu_shang.png" at={[0, 0]} />
      </View>
      <View name="view_down" at={[98, 6, 36, 36]} visible={false}>
        <Image name="img_arrow" skin="ui/tongyong/tu_xia.png" at={[0, 0]} />
      </View>
    </Box>
  </View>
);
