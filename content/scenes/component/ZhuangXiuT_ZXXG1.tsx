/*
 * Shows a department's name, level and earnings above a horizontal row of furniture, with the
 * price and gain of the next upgrade below. box_empty covers the same area as the row's backdrop
 * and starts hidden, so it has to be switched against the list.
 */
import { Box, Button, Counter, Image, Label, List, View } from '../../kit';

/**
 * Sample cells; the keys must match the node names inside the list's cell. Index 4 gives
 * background 1 + 4 % 4 = 1, picture f5_2 and +11%. Five cells need 5 × 148 + 4 × 10 = 780, more
 * than the list's 636, so the sample also shows an overfull row.
 */
const furniture = ['绿植', '影音', '茶点', '乐器', '书架'].map((name, i) => ({
  lab_name: `青春${name}角`,
  image_bg: `ui/zhuangxiu/tu_zxxgk${1 + (i % 4)}.png`,
  img_photo: `ui/zhuangxiu_jj/f${i + 1}_${2 + (i % 4)}.png`,
  label_eff: `效益+${2 * i + 3}%`,
}));

/** A department with the furniture that stands in it. */
export default (
  <View width={692} height={370}>
    <Box name="box_root" at={[0, 0, 692, 370]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 370]} />
      <Label name="label_name" look="heading" at={[24, 12, 180, 48]} sample="录制部" />
      <Label name="label_mg" look="price" fontSize={26} at={[206, 12, 240, 48]} sample="美观等级：Lv.3" />
      <Label look="soft" text="效益" at={[456, 12, 60, 48]} />
      <Label name="label_eff" look="good" at={[514, 12, 170, 48]} sample="12.8万/时" />
      <Image skin="ui/tongyong/inset.png" at={[16, 64, 660, 188]} />
      <List
        name="list"
        cell="component.ZhuangXiuT_ZXXGUI"
        direction="horizontal"
        spaceX={10}
        at={[28, 74, 636, 168]}
        sample={furniture}
      />
      <Box name="box_empty" at={[16, 64, 660, 188]} visible={false}>
        <Label look="soft" text="还没有摆放家具，去商店看看吧" align="center" at={[0, 60, 660, 60]} />
      </Box>
      <Box name="box_lvUp" at={[24, 268, 440, 84]}>
        <Counter
          icon="ui/icon/item_19.png"
          image="img_icon"
          label="label_price"
          at={[0, 16]}
          sample="8.6万"
        />
        <Label name="label_addEff" look="good" at={[214, 16, 220, 52]} sample="+7200/时" />
      </Box>
      <Button name="btn_zx" label="提 升" at={[466, 262]} width={200} />
    </Box>
  </View>
);
