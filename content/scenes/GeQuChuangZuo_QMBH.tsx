/*
 * Offers three lengths of protection side by side, with one price row below them for whichever is
 * chosen.
 */
import { Box, Image, Label, Popup, Purchase, View } from '../kit';

/**
 * The index drives place, picture and hours together: i = 2 stands at x 368, shows tu_hd_3 and
 * reads 24 hours. The selection frame reaches 6 px past the card, down to 256, which is why the
 * row is 256 high and not 250.
 */
const Option = ({ i }: { i: number }) => (
  <View name={`view${i}`} at={[184 * i, 0, 174, 250]}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 174, 250]} />
    <Image skin="ui/tongyong/glow.png" at={[2, 10, 170, 170]} alpha={0.8} />
    <Image name="image_bg" skin={`ui/gequchuangzuo/tu_hd_${i + 1}.png`} at={[22, 26, 130, 130]} />
    <Label
      name="txt_time"
      fontSize={26}
      align="center"
      at={[6, 180, 162, 48]}
      sample={`${[4, 8, 24][i]}小时保护`}
    />
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-6, -6, 186, 262]} visible={i === 0} />
  </View>
);

/** Nobody can rob a place of the music box for some hours. */
export default (
  <Popup title="全 面 保 护">
    <Label text="保护期间，其他玩家无法争夺这里的碎片" look="soft" align="center" height={40} />
    <Box height={256}>
      {[0, 1, 2].map((i) => (
        <Option i={i} />
      ))}
    </Box>
    <Purchase label="txt_cost" sample="20" />
  </Popup>
);
