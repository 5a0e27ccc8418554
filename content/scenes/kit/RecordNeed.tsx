import { ArtistStars, Box, Image, Label, Panel, View } from '../../kit';

const frame = [0, 0, 96, 96] as const;

/** A place in the line-up as the catalogue shows it: whom it needs, beside the head of who would stand there. */
export default (
  <View width={220} height={96}>
    <Image skin="ui/tongyong/night.png" at={frame} />
    <Panel name="panel_star" at={[5, 5, 86, 86]}>
      <Image name="image_star" skin="ui/icon/star_4.png" at={[0, 0, 86, 86]} />
    </Panel>
    <Box name="box_wenhao" at={frame} visible={false}>
      <Label look="white" color="#c8a8ff" text="?" fontSize={54} align="center" at={frame} />
    </Box>
    <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[20, 20]} visible={false} />
    <Image skin="ui/tongyong/pzk_yr4.png" at={frame} />
    <ArtistStars name="view_star" scale={0.5} at={[5, 78]} />
    <Image name="image_zs" skin="ui/tongyong/tu_zs.png" at={[-8, -8, 60, 34]} visible={false} />
    <Image name="image_style" skin="ui/tongyong/tu_bqqb4.png" at={[-6, -6, 62, 34]} visible={false} />
    <Label name="txt_name" look="white" fontSize={26} at={[106, 2, 114, 40]} sample="演唱" />
  </View>
);
