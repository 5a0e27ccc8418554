import { Box, Image } from './boxes';
import { Button, CheckBox } from './buttons';
import { Label } from './texts';

/** The box that lets the server play a game of the park, and the bubble that explains it, above the lower edge. */
export const QuickChallenge = ({ bottom }: { bottom: number }) => [
  <Box name="box_quick" width={330} height={76} x={195} bottom={bottom} mouseThrough>
    <Image skin="ui/tongyong/night.png" at={[0, 2, 250, 72]} />
    <Box name="box_check" at={[0, 0, 250, 76]}>
      <CheckBox name="btn_check" at={[12, 12]} />
      <Label look="white" fontSize={28} text="快速挑战" at={[78, 12, 160, 52]} />
    </Box>
    <Button name="image_ks_tip" skin="help" at={[256, 0]} />
  </Box>,
  <Box
    name="box_ks_tip"
    width={600}
    height={150}
    x={60}
    bottom={bottom + 82}
    anchorX={0.76}
    anchorY={1}
    mouseEnabled={false}
  >
    <Image skin="ui/tongyong/card.png" at={[0, 0, 600, 150]} />
    <Label
      name="label_ks_tip"
      fontSize={24}
      wordWrap
      leading={6}
      at={[24, 10, 552, 130]}
      sample="1、快速挑战需达到起步音乐社后才可使用"
    />
  </Box>,
];
