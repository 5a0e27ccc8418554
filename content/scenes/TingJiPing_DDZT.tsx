import { Box, Button, Image, ItemCell, Label, Popup, Row } from '../kit';

/** A flight: where it is, what it brings, and how to have it back at once. */
export default (
  <Popup title="订 单 状 态" width={668}>
    <Box name="box_sky" height={330}>
      <Image skin="ui/tingjiping/tu_lx.jpg" at={[0, 0, 600, 330]} />
      <Box at={[160, 10, 280, 46]}>
        <Label
          night={[0, 0, 280, 46]}
          name="txt_state_0"
          align="center"
          at={[10, 2, 260, 42]}
          sample="正在前往购买"
        />
      </Box>
      <Box name="box_plane" at={[65, 74, 96, 60]} />
    </Box>
    <Row height={50} justify="center" gap={12}>
      <Label name="txt_state" look="soft" fontSize={26} width={120} align="right" sample="前往购买" />
      <Label name="txt_end_time" look="price" fontSize={30} width={180} sample="01:12:45" />
    </Row>
    <Box name="box_goods" height={110}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 600, 110]} />
      <Box name="box_item" at={[18, 14, 540, 82]}>
        {[0, 1, 2, 3, 4, 5].map((i) => (
          <ItemCell name={`item_${i}`} size={82} at={[12 + 88 * i, 0]} />
        ))}
      </Box>
    </Box>
    <Box height={98}>
      <Button name="btn_sure" label="领 取" width={260} at={[170, 0]} visible={false} />
      <Button name="btn_upgrade" label="立即送达" width={260} at={[250, 0]} />
      <Box name="box_price" at={[96, 16, 136, 52]}>
        <Image skin="ui/tongyong/night.png" at={[12, 4, 124, 44]} />
        <Image skin="ui/icon/item_1.png" at={[0, 0, 52, 52]} />
        <Label name="label_price" look="white" align="center" at={[54, 4, 76, 44]} sample="30" />
      </Box>
    </Box>
  </Popup>
);
