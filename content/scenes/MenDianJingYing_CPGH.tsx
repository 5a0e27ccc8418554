import { Box, Button, Icon, Image, ItemStars, Label, Popup, RecordIcon } from '../kit';

/** The record on a shelf has become better than what it is sold for. */
export default (
  <Popup title="销 量 提 升" height={620}>
    <Box height={500}>
      <Image skin="ui/tongyong/rays.png" at={[126, -40, 300, 300]} alpha={0.6} />
      <RecordIcon name="view_cp" size={170} at={[191, 16]} />
      <Label name="txt_name" look="heading" align="center" at={[26, 196, 500, 50]} sample="夏夜晚风" />
      <ItemStars name="view_star" at={[174, 248]} />
      <Image skin="ui/tongyong/inset.png" at={[16, 292, 520, 88]} />
      <Label name="txt_old" look="soft" fontSize={34} align="center" at={[30, 294, 200, 82]} sample="6200" />
      <Icon picture="right-arrow" size={56} at={[248, 308]} />
      <Label
        name="txt_new"
        look="good"
        fontSize={38}
        align="center"
        at={[322, 294, 200, 82]}
        sample="1.2万"
      />
      <Button name="btn_sure" label="更 新" at={[166, 404]} />
    </Box>
  </Popup>
);
