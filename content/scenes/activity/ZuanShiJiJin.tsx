/*
 * Lays out a 720 by 1130 scene in three bands that meet with little or no gap: the banner, a
 * scrolling list from y 441 to 994, and a bottom box from 994 to 1130. The list builds its rows
 * from the cell named in its property, one per line and as wide as the list. Rows of 140 plus the
 * gap of 8 repeat every 148, so under four fit into the 553 shown.
 */
import { Badge, Box, Button, Icon, Image, Label, List, View } from '../../kit';

const night = 'ui/tongyong/night.png';

/**
 * Each entry is x, y, size and angle, so the first puts an 84 wide stone at 176, 196, turned by
 * -14.
 */
const gems = [
  [176, 196, 84, -14],
  [414, 190, 92, 12],
  [222, 316, 70, 8],
  [392, 320, 78, -10],
] as const;

/**
 * btn_buy and btn_already take the same place and only the first starts visible, so a change of
 * state has to switch both.
 */
const banner = (
  <Box name="box_jj" at={[0, 0, 720, 436]} mouseThrough>
    <Image skin="ui/tongyong/rays.png" at={[115, 38, 440, 440]} alpha={0.7} mouseEnabled={false} />
    {gems.map(([x, y, size, angle]) => (
      <Icon picture="gem-stone" size={size} at={[x, y]} angle={angle} />
    ))}
    <Image skin="ui/zuanshijijin/tu_bx3_1.png" at={[245, 168, 180, 180]} />
    <Image skin={night} at={[215, 126, 240, 52]} />
    <Label
      look="white"
      color="#ffe27a"
      fontSize={28}
      text="返还20000钻石"
      align="center"
      at={[219, 126, 232, 50]}
    />
    <Button name="btn_qmfl" skin="small_blue" label="全民福利" width={170} at={[536, 150]} />
    <Badge name="img_point" at={[684, 142]} visible={false} />
    <Button name="btn_buy" label="购 买" width={200} at={[510, 272]} />
    <Button name="btn_already" label="已购买" skin="green" width={200} at={[510, 272]} visible={false} />
    <Label
      name="txt_diamond_now"
      look="white"
      fontSize={28}
      align="center"
      at={[60, 380, 600, 50]}
      sample="现在购买立即可获得2600钻石"
    />
  </Box>
);

/** The fund that pays diamonds as the company grows. */
export default (
  <View width={720} height={1130}>
    <Image skin="ui/tongyong/bg_blue.jpg" at={[0, -170, 720, 1600]} mouseEnabled />
    {banner}
    <List
      name="list_jj"
      cell="activity.activity_c.ZuanShiJiJinT_1UI"
      columns={1}
      gap={8}
      at={[14, 441, 692, 553]}
      hideScrollBar
      sample={4}
    />
    <Box name="box_get" at={[0, 994, 720, 136]}>
      <Image skin={night} at={[-20, 0, 760, 176]} mouseEnabled />
      <Label name="lab_buycount" look="white" at={[36, 34, 390, 60]} sample="已累计购买:168次" />
      <Button name="btn_one_key" label="一键领取" skin="green" width={250} at={[440, 22]} visible={false} />
    </Box>
  </View>
);
