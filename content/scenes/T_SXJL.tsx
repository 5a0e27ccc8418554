import { ArtistStars, Box, Button, ItemCell, Label, Popup, RecordIcon } from '../kit';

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
    </Box>
    <Box height={88}>
      <Button name="btn_sure" label="确 定" at={[156, 0]} />
    </Box>
  </Popup>
);
