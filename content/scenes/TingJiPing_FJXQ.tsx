/*
 * Lays out a popup about one kind of plane, with its picture, name, load and description above and
 * box_info below. The upper part of box_info has two alternatives that both begin at its top:
 * box_no_have with stars, load and price, and box_base_attr with the attributes, which starts
 * hidden. box_pri is a sibling of both, so it stays whichever of them is shown. Its y of 130
 * clears the 118 high strip of box_no_have, and its end at 280 leaves room for the price and
 * button from 292 on.
 */
import { ArtistStars, Box, Button, Image, Label, Popup } from '../kit';
import { Privileges } from '../kit/planes';

/**
 * The position in this array gives each column its place, its icon and the number in its names, so
 * a new order changes all three. For i = 4 the column begins at 10 + 464 = 474 and ends at 590,
 * inside the width of 600; a sixth would not fit.
 */
const attributes = ['声线', '舞蹈', '创作', '音准', '魅力'];

/** What a kind of plane is, whether the company has one or not. */
export default (
  <Popup title="飞 机 详 情" width={668}>
    <Box height={366}>
      <Image skin="ui/tongyong/glow.png" at={[90, -20, 420, 320]} />
      <Image name="image_plane" skin="ui/tingjiping/tu_fj8.png" at={[110, 0, 380, 238]} />
      <Image skin="ui/tongyong/night.png" at={[0, 240, 600, 126]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[0, 240, 600, 126]} />
      <Label name="txt_name" look="white" fontSize={30} at={[26, 246, 200, 44]} sample="彗星号" />
      <Label name="txt_lv" look="white" at={[240, 246, 120, 44]} sample="Lv.1" />
      <Label
        name="txt_load"
        look="white"
        color="#ffe27a"
        align="right"
        at={[420, 246, 154, 44]}
        sample="载重：5"
      />
      <Label
        name="txt_desc"
        look="white"
        fontSize={24}
        wordWrap
        leading={4}
        at={[26, 290, 548, 70]}
        sample="拖着长长的光尾巴，地面上的人都会许个愿。"
      />
    </Box>
    <Box name="box_info" height={396}>
      <Box name="box_no_have" at={[0, 0, 600, 396]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 600, 118]} />
        <ArtistStars name="view_star" at={[213, 14]} />
        <Label name="txt_base_load" look="dark" align="center" at={[150, 60, 300, 44]} sample="载重：5" />
        <Box at={[96, 306, 170, 56]}>
          <Image skin="ui/tongyong/night.png" at={[14, 6, 156, 44]} />
          <Image name="image_cost" skin="ui/icon/item_1.png" at={[0, 0, 56, 56]} />
          <Label name="txt_cost" look="white" align="center" at={[58, 6, 106, 44]} sample="2600" />
        </Box>
        <Button name="btn_buy" label="购 买" width={240} at={[290, 292]} />
      </Box>
      <Box name="box_base_attr" at={[0, 0, 600, 208]} visible={false}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 600, 208]} />
        <Label text="提升全体艺人的属性" look="heading" fontSize={28} align="center" at={[0, 14, 600, 44]} />
        {attributes.map((name, i) => (
          <Box at={[10 + 116 * i, 66, 116, 130]}>
            <Image name={`image_attr_${i}`} skin={`ui/tongyong/item_${i + 1}.png`} at={[36, 0, 44, 44]} />
            <Label
              name={`txt_attr_name_${i}`}
              look="soft"
              align="center"
              at={[0, 46, 116, 34]}
              sample={name}
            />
            <Label name={`txt_attr_${i}`} look="good" align="center" at={[0, 82, 116, 38]} sample="+24" />
          </Box>
        ))}
      </Box>
      <Box name="box_pri" at={[0, 130, 600, 150]} mouseThrough>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 600, 150]} />
        <Privileges at={[18, 24]} names="txt_pri_" />
        <Box name="image_no_pri" at={[0, 0, 600, 150]} visible={false}>
          <Label look="soft" align="center" text="这架飞机没有特权" at={[0, 50, 600, 50]} />
        </Box>
      </Box>
    </Box>
  </Popup>
);
