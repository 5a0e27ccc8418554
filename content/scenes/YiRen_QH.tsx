/*
 * Lays out a popup for one piece of equipment with two tabs, strengthening and raising the grade.
 * Both tabs share the piece at the top, the attribute comparison, the material cells and the
 * button. The rest is stacked: box_lv with level numbers and box_upgrade with stars take the same
 * rectangle, and box_upgrade starts hidden. The notices image_max and box_limit start hidden too.
 * box_limit lies over the button's place, so showing it calls for hiding btn_jie.
 */
import { ArtistStars, Badge, Box, Button, Image, ItemCell, Label, Popup, Tabs } from '../kit';

/**
 * Backs the comparison in box_act_1, whose columns line up by hand: the present value near x 110,
 * the arrows at 282, the next value near 350. Each arrow is level with one row, at y 22 for levels
 * or stars and at 106 for the attribute, so moving a row means moving its arrow. The material
 * cells further down step by 96; the fourth ends at 380, where box_tm begins, so view_item_ex
 * continues the row as a fifth cell at 384.
 */
const inset = 'ui/tongyong/inset.png';

/** What a step changes: now, and then. */
const Values = ({ name, label }: { name: string; label: string }) => (
  <Label name={name} look="heading" fontSize={32} align="center" at={[0, 0, 150, 48]} sample={label} />
);

/** Strengthens a piece, or takes it to the next grade. */
export default (
  <Popup width={660} height={940} title="装 备 强 化">
    <Box name="box_page" at={[0, 0, 660, 940]} mouseThrough>
      <Tabs name="btn_tab" labels={['强化', '升阶']} at={[120, 84, 420, 68]} />
      <Badge name="image_rp_0" at={[298, 76]} />
      <Badge name="image_rp_1" at={[512, 76]} />
      <Box name="box_act_0" at={[26, 166, 608, 250]}>
        <Image skin="ui/tongyong/rays.png" at={[174, -14, 260, 260]} alpha={0.5} />
        <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[226, 18, 156, 156]} />
        <Image name="image_equip" skin="ui/icon/zb_4.png" at={[240, 30, 128, 128]} />
        <ArtistStars name="view_equip_star" at={[219, 170]} />
        <Label
          name="txt_name"
          look="heading"
          fontSize={32}
          align="center"
          at={[104, 204, 400, 46]}
          sample="星光话筒"
        />
      </Box>
      <Box name="box_act_1" at={[26, 426, 608, 196]}>
        <Image skin={inset} at={[0, 0, 608, 190]} />
        <Box name="box_lv" at={[0, 18, 608, 54]}>
          <Box name="box_lv_now" at={[110, 0, 150, 48]}>
            <Values name="txt_lv" label="Lv.12" />
          </Box>
          <Box name="box_lv_up" at={[348, 0, 150, 48]}>
            <Values name="txt_lv_1" label="Lv.13" />
          </Box>
        </Box>
        <Box name="box_upgrade" at={[0, 18, 608, 54]} visible={false}>
          <ArtistStars name="view_star" at={[100, 8]} />
          <Box name="box_grade_up" at={[338, 8, 170, 40]}>
            <ArtistStars name="view_star_1" at={[0, 0]} />
          </Box>
        </Box>
        <Image name="image_attr" skin="ui/tongyong/item_3.png" at={[112, 104, 48, 48]} />
        <Label name="txt_attr" look="price" fontSize={30} at={[168, 104, 110, 48]} sample="236" />
        <Box name="box_up" at={[282, 20, 44, 134]}>
          <Image skin="ui/tongyong/tu_you.png" at={[0, 2, 44, 44]} />
          <Image skin="ui/tongyong/tu_you.png" at={[0, 86, 44, 44]} />
        </Box>
        <Box name="box_attr_1" at={[350, 104, 200, 48]}>
          <Image name="image_attr_1" skin="ui/tongyong/item_3.png" at={[0, 0, 48, 48]} />
          <Label name="txt_attr_1" look="good" fontSize={30} at={[56, 0, 140, 48]} sample="252" />
        </Box>
      </Box>
      <Box name="box_act_2" at={[146, 636, 440, 130]}>
        <Box name="box_items" at={[0, 0, 384, 110]}>
          {[0, 1, 2, 3].map((i) => (
            <ItemCell name={`view_item${i}`} size={88} at={[4 + 96 * i, 8]} />
          ))}
        </Box>
        <Box name="box_tm" at={[380, 0, 96, 130]} visible={false}>
          <ItemCell name="view_item_ex" size={88} at={[4, 8]} />
          <Label
            name="label_tm_equip"
            look="white"
            fontSize={24}
            align="center"
            wordWrap
            text="同名装备"
            at={[10, 16, 76, 72]}
          />
        </Box>
      </Box>
      <Image name="image_max" skin="ui/yiren/tu_qhmj.png" at={[180, 670]} visible={false} />
      <Box name="box_limit" at={[70, 800, 520, 70]} visible={false}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 520, 70]} />
        <Label
          name="txt_limit"
          look="bad"
          align="center"
          at={[10, 8, 500, 50]}
          sample="需要到达青年街区LV16后可升级"
        />
      </Box>
      <Button name="btn_jie" label="强 化" at={[220, 792]} />
    </Box>
  </Popup>
);
