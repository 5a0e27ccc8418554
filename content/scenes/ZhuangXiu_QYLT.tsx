/*
 * Lays out a popup with a framed picture between two arrow buttons, above a sentence whose middle
 * is a badge: the scale a company must reach before it may move in.
 */
import { Box, Button, CompanyBadge, Image, Label, Popup } from '../kit';

export default (
  <Popup title="企 业 蓝 图" width={680}>
    <Box height={470}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 612, 470]} />
      <Image name="image_lt" skin="ui/zhuangxiu/tu_yl_0.jpg" at={[12, 12, 588, 444]} />
      <Button name="btn_left" skin="prev" at={[-28, 200]} />
      <Button name="btn_right" skin="next" at={[564, 200]} />
    </Box>
    <Box height={120}>
      <Label text="企业规模达到" align="right" at={[60, 40, 200, 44]} />
      <CompanyBadge name="view_dw0" at={[276, 4]} />
      <Label text="即可搬入" at={[404, 40, 160, 44]} />
    </Box>
  </Popup>
);
