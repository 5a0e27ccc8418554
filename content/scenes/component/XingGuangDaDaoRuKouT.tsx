/*
 * Stacks a picture, a shelf of four items, a countdown and a lock cover into one entry. The
 * picture ends at 300 while the view is 336 high, so shelf and countdown hang over its lower edge.
 * box_lock comes after them and starts visible, so it has to be hidden once the entry is open.
 */
import { Badge, Box, Image, ItemCell, Label, View } from '../../kit';

/**
 * Numbers the cells view_item0 to view_item3 and places them 97 apart; the last ends at 387 of the
 * shelf's 410, so a fifth would not fit.
 */
const places = [0, 1, 2, 3];

/** A challenge to enter: what it can bring, and whether it is open. */
export default (
  <View width={692} height={336} mouseEnabled>
    <Image name="image_bg" skin="ui/xingguangdadao_rk/tu_rk1.jpg" at={[0, 0, 692, 300]} />
    <Box name="box_item" at={[14, 232, 410, 100]} mouseThrough>
      <Image name="image_shelf" skin="ui/tongyong/night.png" at={[0, 0, 410, 100]} />
      {places.map((i) => (
        <ItemCell name={`view_item${i}`} size={84} at={[12 + 97 * i, 8]} />
      ))}
    </Box>
    <Box name="box_time" at={[436, 258, 244, 50]}>
      <Label
        night={[0, 0, 244, 50]}
        name="txt_time"
        fontSize={24}
        align="center"
        at={[8, 2, 228, 44]}
        sample="挑战倒计时：6天5时"
      />
    </Box>
    <Box name="box_lock" at={[0, 0, 692, 300]}>
      <Image skin="ui/tongyong/veil.png" at={[0, 0, 692, 300]} alpha={0.72} />
      <Image skin="ui/tongyong/night.png" at={[146, 64, 400, 150]} />
      <Image skin="ui/tongyong/tu_suo.png" at={[312, 78, 68, 68]} />
      <Label
        name="txt_lock"
        look="white"
        fontSize={28}
        align="center"
        at={[96, 152, 500, 50]}
        sample="3天6时后开启"
      />
    </Box>
    <Badge name="image_red" at={[646, 6]} />
  </View>
);
