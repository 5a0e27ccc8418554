import { Box, Button, Image, ItemStars, Label, RecordDetails } from '../kit';

/** Whose record it is, and what is still to be had of him. */
const owner = (
  <Box name="box_zs" at={[0, 618, 720, 240]}>
    <Image name="image_zsBg" skin="ui/luzhi_cpxq/tu_cpxq4.jpg" at={[0, 0, 720, 236]} />
    <Image name="image_zsHead" skin="ui/icon/star_15.png" at={[66, 24, 160, 160]} />
    <Image name="image_zsQuality" skin="ui/tongyong/pzk_yr5.png" at={[56, 14, 180, 180]} />
    <Label
      name="label_zsName"
      look="white"
      fontSize={28}
      align="center"
      at={[16, 194, 270, 40]}
      sample="洛依依专属唱片"
    />
    <Box name="box_zsStarTips" at={[290, 16, 410, 50]}>
      <Label look="white" fontSize={24} text="专属艺人上阵，属性提升" at={[0, 0, 400, 48]} />
    </Box>
    <Label
      name="label_zsAdd"
      look="white"
      color="#ffe27a"
      fontSize={60}
      at={[290, 66, 240, 80]}
      sample="+20%"
    />
    <Button name="btn_hd" skin="ui/luzhi_cpxq/btn_qyyr.png" stateNum={3} at={[470, 140, 230, 84]} />
  </Box>
);

/** A record that was written for one artist. */
export default (
  <RecordDetails
    cover={{ size: 270, x: 60, y: 136 }}
    seatsY={852}
    buttons={
      <Box name="box_btnInfo" at={[0, 0, 720, 170]} mouseThrough>
        <Button
          name="btn_lz2"
          skin="ui/tongyong/btn_2.png"
          stateNum={3}
          label="专属录制"
          labelSize={42}
          labelColors="#b0464d"
          labelStroke={8}
          labelStrokeColor="#fff6dc"
          at={[210, 28, 300, 116]}
          middle
        />
        <Button name="btn_info" skin="help" at={[620, 50]} />
      </Box>
    }
  >
    <ItemStars name="view_star" at={[84, 372]} />
    {owner}
  </RecordDetails>
);
