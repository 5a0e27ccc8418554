/*
 * Stacks three cards above the cost and the two buttons: the record with its sales, the shelf's
 * bonus, and the present level beside the next one. The bonus strip has alternatives in one place,
 * with box_star and image_none hidden at first in favour of the label and txt_add. At the highest
 * level image_max takes the place of box_next, which it overlaps, so the two should not be visible
 * together. box_eff is a single point at 95, 93, the middle of the record icon: 20 + 150 / 2 and
 * 18 + 150 / 2.
 */
import { Box, Button, Image, ItemStars, Label, Popup, RecordIcon, RichText } from '../kit';

/**
 * Backs the record and the level comparison, both 552 by 190, so the two blocks match.
 */
const card = 'ui/tongyong/card.png';
/**
 * Sets the bonus strip apart from the two cards around it.
 */
const inset = 'ui/tongyong/inset.png';
/**
 * Index and position go together: star0 starts at 0 and star5 at 160, ending at 196 within the 200
 * of box_star. Each star is 36 wide on a step of 32, so neighbours overlap by 4.
 */
const stars = [0, 1, 2, 3, 4, 5];

/** A shelf with its record: what helps it to sell, and its next level. */
export default (
  <Popup title="货 架 详 情" height={870}>
    <Box height={750}>
      <Box at={[0, 0, 552, 190]}>
        <Image skin={card} at={[0, 0, 552, 190]} />
        <RecordIcon name="view_cp" size={150} at={[20, 18]} />
        <Label name="txt_name" look="heading" fontSize={30} at={[190, 14, 250, 48]} sample="夏夜晚风" />
        <Image name="image_label" skin="ui/tongyong/tu_bq4.png" at={[448, 18, 84, 42]} />
        <ItemStars name="view_star" scale={0.9} at={[190, 66]} />
        <Label look="soft" text="销量" at={[190, 118, 60, 46]} />
        <RichText name="txt_sale" fontSize={32} at={[252, 116, 170, 50]} sample="1.2万" />
        <RichText name="txt_gain" at={[404, 118, 140, 46]} sample="+3800" />
        <Box name="box_eff" at={[95, 93, 1, 1]} />
      </Box>
      <Box at={[0, 206, 552, 100]}>
        <Image skin={inset} at={[0, 0, 552, 100]} />
        <Image name="image_slot_label" skin="ui/tongyong/tu_bq4.png" at={[18, 28, 84, 42]} />
        <Box name="box_star" at={[16, 30, 200, 40]} visible={false}>
          {stars.map((i) => (
            <Image name={`star${i}`} skin="ui/tongyong/xing1_1.png" at={[32 * i, 2, 36, 36]} />
          ))}
        </Box>
        <RichText name="txt_add" at={[114, 8, 426, 84]} sample="放置了摇滚曲风唱片，总销量+20%" />
        <Label
          name="image_none"
          look="soft"
          align="center"
          text="此货架没有特别加成"
          at={[0, 0, 552, 96]}
          visible={false}
        />
      </Box>
      <Box at={[0, 322, 552, 190]}>
        <Image skin={card} at={[0, 0, 552, 190]} />
        <RichText name="txt_lv0" look="heading" align="center" at={[16, 34, 230, 54]} sample="LV.3" />
        <RichText name="txt_lv_add0" align="center" at={[16, 96, 230, 50]} sample="销量加成：15%" />
        <Box name="box_next" at={[240, 0, 312, 190]}>
          <Image skin="ui/tongyong/btn_next.png" at={[8, 54, 70, 76]} visible={false} />
          <Image skin="ui/icon/wp_right-arrow.png" at={[10, 66, 56, 56]} />
          <RichText name="txt_lv1" look="heading" align="center" at={[76, 34, 226, 54]} sample="LV.4" />
          <RichText
            name="txt_lv_add1"
            look="good"
            align="center"
            at={[76, 96, 226, 50]}
            sample="销量加成：20%"
          />
        </Box>
        <Box name="image_max" at={[256, 40, 280, 110]} visible={false}>
          <Image skin="ui/icon/wp_trophy.png" at={[10, 10, 84, 84]} />
          <Label look="price" text="已满级" fontSize={36} at={[108, 20, 170, 60]} />
        </Box>
      </Box>
      <Box name="box_cost" at={[178, 526, 196, 52]}>
        <Image skin="ui/tongyong/night.png" at={[14, 4, 182, 44]} />
        <Image name="image_cost" skin="ui/icon/wp_toolbox.png" at={[0, 0, 52, 52]} />
        <Label name="txt_cost" look="white" align="center" at={[56, 4, 130, 44]} sample="4" />
      </Box>
      <Button name="btn_change" label="更 换" skin="secondary" at={[44, 610]} />
      <Button name="btn_up" label="升 级" at={[288, 610]} />
    </Box>
  </Popup>
);
