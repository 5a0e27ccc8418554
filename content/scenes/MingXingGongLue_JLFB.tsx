import { Box, Button, Image, Label, Popup } from '../kit';

/** Everything that is found counts several times. */
export default (
  <Popup title="奖 励 翻 倍">
    <Label look="soft" text="今日攻略获得的奖励翻倍（宝箱除外）" align="center" height={50} />
    <Box height={110}>
      <Button name="btn_less" skin="less" at={[110, 16]} />
      <Image skin="ui/tongyong/inset.png" at={[196, 10, 160, 90]} />
      <Label name="txt_num" look="heading" fontSize={48} align="center" at={[196, 10, 160, 88]} sample="2" />
      <Button name="btn_more" skin="add" at={[372, 16]} />
    </Box>
    <Box height={90}>
      <Image skin="ui/tongyong/night.png" at={[66, 20, 156, 48]} />
      <Image skin="ui/icon/item_1.png" at={[48, 16, 56, 56]} />
      <Label name="txt_cost" look="white" align="center" at={[106, 20, 108, 46]} sample="50" />
      <Button name="btn_buy" label="购 买" width={240} at={[252, 0]} />
    </Box>
  </Popup>
);
