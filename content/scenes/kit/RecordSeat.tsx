/*
 * Shows a framed portrait with stars across its lower edge and a text below. The question mark
 * covers the same square as the frame, and it starts hidden like the lock and the two marks at the
 * upper corners.
 */
import { ArtistStars, Box, Image, Label, Panel, View } from '../../kit';

/**
 * Leaves a margin of 4 on each side of the 124 wide view, as 4 + 116 + 4 = 124.
 */
const frame = [4, 4, 116, 116] as const;

/** One place in the line-up of a record: whom it needs, or who is there. */
export default (
  <View width={124} height={176}>
    <Image skin="ui/tongyong/night.png" at={[0, 0, 124, 172]} />
    <Image skin="ui/tongyong/pzk_yr4.png" at={frame} />
    <Panel name="panel_star" at={[10, 10, 104, 104]}>
      <Image name="image_star" skin="ui/icon/star_4.png" at={[0, 0, 104, 104]} />
    </Panel>
    <Box name="box_wenhao" at={frame} visible={false}>
      <Label look="white" color="#c8a8ff" text="?" fontSize={64} align="center" at={[0, 0, 116, 112]} />
    </Box>
    <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[34, 34]} visible={false} />
    <ArtistStars name="view_star" scale={0.6} at={[11, 100]} />
    <Image name="image_zs" skin="ui/tongyong/tu_zs.png" at={[62, -6]} visible={false} />
    <Image name="image_style" skin="ui/tongyong/tu_bqqb4.png" at={[-4, -8, 70, 38]} visible={false} />
    <Label name="txt_name" look="white" fontSize={24} align="center" at={[4, 126, 116, 40]} sample="Lv.36" />
  </View>
);
