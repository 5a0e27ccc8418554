import { Box, Button, Image, View } from '../../kit';
import { CarCard } from '../../kit/cars';

/** A car that can be made. */
export default (
  <View width={216} height={200}>
    <Box name="box_root" at={[0, 0, 216, 200]}>
      <Image name="image_quality" skin="ui/tongyong/pzk_3.png" at={[0, 0, 216, 200]} />
      {CarCard({ picture: [24, 16, 168, 120], name: [8, 146, 200, 42] })}
      <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 224, 208]} visible={false} />
      <Image name="image_red" skin="ui/hud/tu_tips1.png" at={[-6, -6]} visible={false} />
    </Box>
    <Button name="image_tip" skin="help" at={[154, 4, 60, 60]} />
  </View>
);
