import { Box, Button, Card, Icon, Image, ItemCell, Label, Popup } from '../../kit';

/** The gift for today's payments. */
export default (
  <Popup title="每日充值礼">
    <Box height={190}>
      <Image skin="ui/tongyong/glow.png" at={[166, -30, 220, 220]} />
      <Icon picture="money-bag" size={150} at={[201, 10]} />
    </Box>
    <Label name="txt_cost" look="heading" fontSize={30} align="center" sample="今日充值：0/6元" />
    <Card height={150} flow="stack">
      <Box name="box_item" at={[56, 24, 440, 102]}>
        {[0, 1, 2, 3].map((i) => (
          <ItemCell name={`view_item${i}`} size={100} at={[113 * i, 0]} />
        ))}
      </Box>
    </Card>
    <Box height={92}>
      <Button name="btn_go" label="前往充值" width={250} at={[151, 0]} />
      <Button name="btn_get" label="领 取" skin="green" width={250} at={[151, 0]} visible={false} />
      <Image name="image_got" skin="ui/renwu/tu_ylq.png" centerX={0} y={0} visible={false} />
    </Box>
  </Popup>
);
