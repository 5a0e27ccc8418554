import { Box, Button, Digits, Image, ItemCell, Label, View } from '../../../kit';

/** What the diamond fund pays at a level of the company. */
export default (
  <View width={692} height={140}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 140]} />
    <Label look="soft" text="公司等级" align="center" at={[14, 18, 130, 36]} />
    <Digits name="clip_lv" font="lv" align="center" at={[14, 62, 130, 44]} sample="12" />
    <Box name="img_0" at={[166, 0, 80, 140]}>
      <ItemCell name="view_reward_0" size={84} at={[-2, 28]} />
      <Image name="img_got_0" skin="ui/tongyong/tu_gou.png" at={[16, 46, 48, 48]} visible={false} />
    </Box>
    <Image skin="ui/tongyong/line.png" at={[290, 20, 100, 4]} angle={90} />
    <Box name="img_1" at={[268, 0, 250, 140]}>
      <Label look="soft" text="基金" at={[14, 46, 60, 44]} />
      <ItemCell name="view_reward_up_0" size={84} at={[83, 28]} />
      <Image name="img_got_up_0" skin="ui/tongyong/tu_gou.png" at={[101, 46, 48, 48]} visible={false} />
      <Image name="img_suo_0" skin="ui/tongyong/tu_suo.png" at={[146, 16, 42, 42]} />
    </Box>
    <Button name="btn_use" label="领 取" skin="small" width={160} at={[516, 32]} />
    <Image name="img_flag" skin="ui/renwu/tu_ylq.png" at={[530, 28]} visible={false} />
  </View>
);
