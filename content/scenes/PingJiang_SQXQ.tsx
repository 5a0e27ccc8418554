import { Box, Button, Image, Label, Popup } from '../kit';
import { Cells } from '../kit/award';

/** The contest areas, one at a time. */
export default (
  <Popup title="赛区详情" height={720}>
    <Box width={552} height={590}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 360]} />
      <Image name="image_sq" skin="ui/pingjiang2/tu_sqm2.png" at={[126, 16, 300, 260]} />
      <Image name="image_cur" skin="ui/pingjiang2/tu_ywsq2.png" at={[12, 12]} />
      <Button name="btn_left" skin="prev" at={[10, 110]} />
      <Button name="btn_right" skin="next" at={[466, 110]} />
      <Label look="soft" text="企业规模范围" align="center" at={[20, 278, 512, 34]} />
      <Label
        name="label_fw"
        fontSize={28}
        align="center"
        at={[20, 310, 512, 42]}
        sample="成长传媒公司 - 知名娱乐集团"
      />
      <Label look="heading" fontSize={30} text="赛区冠军奖励" align="center" at={[20, 384, 512, 48]} />
      <Box name="box_cells" at={[0, 442, 552, 110]}>
        <Box name="box_grid" width={532} height={100} centerX={0} centerY={0}>
          <Cells name="grid" count={5} size={98} step={108} at={[0, 0]} />
        </Box>
      </Box>
    </Box>
  </Popup>
);
