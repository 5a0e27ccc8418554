import { Box, Button, Image, Label, Popup } from '../kit';

/** Opens a place in a group. */
export default (
  <Popup title="解 锁 位 置">
    <Box height={330}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 170]} />
      <Box at={[0, 56, 552, 60]}>
        <Box name="box_desc1" at={[150, 0, 250, 60]}>
          <Image skin="ui/icon/item_1.png" at={[0, 0, 58, 58]} />
          <Label
            name="label_desc1"
            look="heading"
            fontSize={32}
            at={[68, 0]}
            height={58}
            sample="100可解锁"
          />
        </Box>
      </Box>
      <Box at={[156, 184, 240, 52]}>
        <Image skin="ui/tongyong/night.png" at={[0, 4, 240, 44]} />
        <Image skin="ui/icon/item_1.png" at={[-10, 0, 52, 52]} />
        <Label name="label_price" look="white" align="center" at={[44, 4, 180, 44]} sample="100" />
      </Box>
      <Button name="btn_receive" label="解 锁" skin="green" at={[166, 244]} />
      <Button name="btn_sure" label="确 定" at={[166, 244]} visible={false} />
    </Box>
  </Popup>
);
