/*
 * Draws one card for both sides of a semi-final. Positions are written once for the plain card,
 * and `at` reflects them for the mirrored one, so both stay in line when a number changes.
 */
import { Box, Image, View } from './boxes';
import { RecordIcon } from './game';
import { Label } from './texts';

/** A company of a semi-final with the record that it plays; the one below looks to the other side. */
export const FinalistCard = ({ isMirrored = false }: { isMirrored?: boolean }) => {
  // Reflects a box within the card's width of 433 and keeps its size: the head at 16 with a width
  // of 136 moves to 281. Pictures and texts themselves are not flipped.
  const at = (x: number, y: number, w: number, h: number) => [isMirrored ? 433 - x - w : x, y, w, h] as const;
  // The sign of the result sticks out by 23 at the inner side: it ends at 456, or begins at -23
  // when mirrored.
  return (
    <View width={433} height={210}>
      <Box name="box_info" at={[0, 0, 433, 210]}>
        <Image skin={`ui/pingjiang_tongyong/wpk5_${isMirrored ? 3 : 3}.png`} at={[0, 0, 433, 210]} />
        <Image skin="ui/tongyong/head.png" at={at(16, 14, 136, 136)} />
        <Image name="img_head" skin={`ui/q_head/head_${isMirrored ? 5 : 3}.jpg`} at={at(27, 24, 114, 114)} />
        <Label
          name="label_name"
          look="white"
          fontSize={26}
          align="center"
          at={at(4, 154, 160, 42)}
          sample={isMirrored ? '蓝海音乐' : '橙子娱乐'}
        />
        <RecordIcon name="view_cp" size={124} at={[at(176, 18, 124, 124)[0], 18]} />
        <Label
          name="label_sale"
          look="white"
          color="#ffe27a"
          fontSize={34}
          align="center"
          at={at(164, 148, 150, 50)}
          sample="38.6万"
        />
      </Box>
      <Image
        name="image_state"
        skin={`ui/pingjiang_tongyong/tu_${isMirrored ? 'tt' : 'jj'}.png`}
        at={at(276, 56, 180, 96)}
        middle
      />
    </View>
  );
};
