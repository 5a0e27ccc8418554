import { Box, Button, Icon, Image, Label, Popup } from '../kit';

/** After a recording: a store can use the new record. */
export default (
  <Popup title="门 店 通 知" height={540}>
    <Box height={420}>
      <Image skin="ui/tongyong/rays.png" at={[126, -40, 300, 300]} alpha={0.6} />
      <Icon picture="convenience-store" size={180} at={[120, 16]} />
      <Icon picture="optical-disk" size={130} at={[280, 70]} />
      <Label
        name="txt_desc"
        look="heading"
        align="center"
        at={[16, 220, 520, 60]}
        sample="有新的唱片可以放置"
      />
      <Button name="btn_sure" label="前往门店" width={260} at={[146, 310]} />
    </Box>
  </Popup>
);
