/*
 * Lays out the popup that sells bullets: two offers side by side, the limit for a game and the
 * purchase button. Both offers contain a select frame that is visible from the start, so choosing
 * one means hiding the other's frame.
 */
import { Box, Image, Label, MoneyBar, Popup, Purchase, View } from '../kit';

/**
 * The two picture families number their second offer differently: offer 1 uses tu_gm2 and tu_slpd,
 * offer 2 uses tu_gm2_1 and tu_slpd2.
 */
const folder = 'ui/youxizhongxin';

/** Bullets for sale; the frame shows which the player wants. */
const offer = (i: 1 | 2, count: string) => (
  <View name={`view_pd${i}`} at={[4 + 274 * (i - 1), 0, 260, 330]}>
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-6, -6, 272, 342]} />
    <Image name="image_bg" skin={`${folder}/tu_gm2${i === 1 ? '' : '_1'}.png`} at={[5, 5, 250, 250]} />
    <Image name="image_title" skin={`${folder}/tu_slpd${i === 1 ? '' : '2'}.png`} at={[30, 14, 200, 54]} />
    <Label
      name="label_count"
      look="white"
      color="#ffe27a"
      stroke={5}
      fontSize={44}
      align="center"
      at={[20, 192, 220, 60]}
      sample={count}
    />
    <Label
      name="txt_name"
      look="heading"
      fontSize={30}
      align="center"
      at={[10, 264, 240, 52]}
      sample="炮弹"
    />
  </View>
);

/** More bullets in the middle of a game. */
export default (
  <Popup title="购买炮弹">
    <MoneyBar only={['diamond']} self="center" />
    <Box height={336}>
      {offer(1, 'X30')}
      {offer(2, 'X80')}
    </Box>
    <Label name="lab_limit" look="soft" align="center" height={40} sample="每场游戏限购3次" />
    <Purchase label="txt_cost" sample="20" />
  </Popup>
);
