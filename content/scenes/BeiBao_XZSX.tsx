/*
 * Lays out a popup with a row of five cards, one for each icon, and a selection frame drawn last
 * over the first card. Cards are 104 wide at steps of 116, so card 2 starts at 232 and its frame
 * would start at 228.
 */
import { Box, Image, Label, Popup, View } from '../kit';

const icons = [1, 2, 3, 4, 5].map((i) => `ui/xuanzejiangli/tu_zb${i}.png`);
/**
 * Paired with the icons by index, so both lists need the same length and order.
 */
const names = ['音箱', '八音盒', '作曲本', '耳机', '麦克风'];

/** The values of a property. */
export default (
  <Popup
    title={<Label name="txt_title" look="title" align="center" width={300} height={60} sample="位置选择" />}
    width={640}
    padding={0}
  >
    <Box width={640} height={290}>
      <Image skin="ui/tongyong/inset.png" at={[24, 84, 592, 176]} />
      <Box name="box_view" at={[36, 100, 580, 144]}>
        {icons.map((icon, i) => (
          <View name={`view_${i}`} at={[116 * i, 0, 104, 144]}>
            <Image skin="ui/tongyong/card.png" at={[0, 0, 104, 144]} />
            <Image name="image_icon" skin={icon} at={[18, 18, 68, 68]} />
            <Label name="txt_name" fontSize={24} align="center" at={[0, 94, 104, 40]} sample={names[i]} />
          </View>
        ))}
        <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 112, 152]} />
      </Box>
    </Box>
  </Popup>
);
