/*
 * Shows one kind of car from top to bottom: its picture and name, its basic attributes, and its
 * parts. CarCard is called as a plain function with the places for picture and name, and its
 * result goes straight into the box beside the glow.
 */
import { Box, Image, Label, Popup, View } from '../kit';
import { CarCard } from '../kit/cars';

/**
 * Drives both rows. Attributes step by 110, so the last ends at 560 of 572; parts step by 117 and
 * the last starts at 468.
 */
const five = [0, 1, 2, 3, 4];

/** What a kind of car brings. */
export default (
  <Popup title="座 驾 详 情" width={640}>
    <Box height={340}>
      <Image skin="ui/tongyong/glow.png" at={[106, 0, 360, 320]} />
      {CarCard({ picture: [96, 0, 380, 272], name: [166, 282, 240, 50], fontSize: 34 })}
    </Box>
    <Box height={150}>
      <Box name="box_0" at={[0, 0, 572, 150]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 572, 150]} />
        <Label text="基础属性" look="heading" fontSize={28} align="center" at={[16, 10, 540, 42]} />
        {five.map((i) => (
          <Box name={`box_attr${i}`} at={[16 + 110 * i, 62, 104, 72]}>
            <Image name={`image_icon${i}`} skin="ui/tongyong/item_1.png" at={[0, 14, 40, 40]} />
            <Label name={`label_add${i}`} look="good" fontSize={24} at={[42, 12, 62, 44]} sample="+50" />
          </Box>
        ))}
      </Box>
    </Box>
    <Box height={160}>
      <Box name="box_1" at={[0, 0, 572, 160]}>
        {five.map((i) => (
          <View name={`view_${i}`} view="component.QiangCheWeiT_GZUI" at={[117 * i, 4]} />
        ))}
      </Box>
    </Box>
  </Popup>
);
