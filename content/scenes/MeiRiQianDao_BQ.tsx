import { Box, Button, Icon, Image, Label, Popup, View } from '../kit';

/** Makes up for a day on which the player did not sign in. */
export default (
  <Popup title="补 签" width={560}>
    <Box height={190}>
      <View name="view_ka" view="activity.activity_c.HuoDongDaTingT_MRQDUI" at={[172, 8]} />
    </Box>
    <Label look="soft" text="花费钻石补上这一天的签到" align="center" />
    <Box height={150}>
      <Image skin="ui/tongyong/night.png" at={[146, 0, 200, 52]} />
      <Icon picture="gem-stone" size={40} at={[166, 6]} />
      <Label name="lab_cost" look="white" fontSize={32} align="center" at={[206, 4, 130, 44]} sample="30" />
      <Button name="btn_buy" label="补 签" skin="green" width={250} at={[121, 62]} />
      <Button name="btn_sure" label="确 定" width={250} at={[121, 62]} visible={false} />
    </Box>
  </Popup>
);
