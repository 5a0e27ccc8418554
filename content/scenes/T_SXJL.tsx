import { ArtistStars, Box, Button, Icon, ItemCell, Label, Popup, RecordIcon } from '../kit';

/** A star of an artist has brought something. */
export default (
  <Popup title="解 锁 奖 励" width={600}>
    <Box height={300}>
      <ArtistStars name="view_star" at={[181, 6]} />
      <ItemCell name="view_item" size={140} at={[196, 76]} />
      <Box name="box_cp" at={[116, 64, 300, 230]}>
        <RecordIcon name="view_cp" size={160} at={[70, 0]} />
        <Label name="label_name" fontSize={28} align="center" at={[0, 172, 300, 46]} sample="夏天的风" />
      </Box>
      <Box name="box_dress" at={[56, 76, 420, 210]} visible={false}>
        <Icon picture="dress" size={140} at={[140, 0]} />
        <Label look="good" text="解锁限定皮肤购买资格" align="center" at={[0, 156, 420, 46]} />
      </Box>
    </Box>
    <Box height={88}>
      <Button name="btn_sure" label="确 定" at={[156, 0]} />
    </Box>
  </Popup>
);
