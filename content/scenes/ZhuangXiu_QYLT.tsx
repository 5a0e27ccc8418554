import { Box, Button, CompanyBadge, Image, Label, Popup } from '../kit';

export default (
  <Popup title="企 业 蓝 图" width={680}>
    <Box height={470}>
      <Image skin="ui/tongyong/inset.png" x={0} y={0} width={612} height={470} />
      <Image name="image_lt" skin="ui/zhuangxiu/tu_yl_0.jpg" x={12} y={12} width={588} height={444} />
      <Button name="btn_left" skin="prev" x={-28} y={200} />
      <Button name="btn_right" skin="next" x={564} y={200} />
    </Box>
    <Box height={120}>
      <Label text="企业规模达到" align="right" x={60} y={40} width={200} height={44} />
      <CompanyBadge name="view_dw0" x={276} y={4} />
      <Label text="即可搬入" x={404} y={40} width={160} height={44} />
    </Box>
  </Popup>
);
