/*
 * Lays a furniture shop and a view of the finished departments over each other in one full page
 * rectangle, with the second hidden until its tab is chosen. The constants above the layout feed
 * its lists: the names become furniture, the furniture is cut into pairs for the shop, and the
 * departments go to the other list. Both views contain a box_list, but the lists inside have
 * different names.
 */
import { Badge, Box, Button, CompanyBadge, Image, Label, List, MoneyBar, Screen, Tabs, View } from '../kit';

/**
 * The position of a name sets its pictures, effect and cost below, so reordering changes them all.
 * A ninth name would not appear until pairs also got an 8.
 */
const names = ['绿植', '影音', '茶点', '乐器', '书架', '荣誉', '玩具', '收藏'];
/**
 * For 荣誉, i is 5: background 1 + 5 % 4 = 2, photo f6_3, effect +3600 and cost 12000. Backgrounds
 * repeat after four pieces, photo numbers don't.
 */
const furniture = names.map((name, i) => ({
  label_name: `青春${name}角`,
  image_bg: `ui/zhuangxiu/tu_zxdk${1 + (i % 4)}.png`,
  img_photo: `ui/zhuangxiu_jj/f${i + 1}_${2 + (i % 4)}.png`,
  label_effect: `购买效益+${600 * (i + 1)}/时`,
  lab_cost: `${2 * (i + 1)}000`,
}));
/**
 * One list row holds two pieces, so the single column list shows eight pieces in four rows.
 */
const pairs = [0, 2, 4, 6].map((first) => ({ list: furniture.slice(first, first + 2) }));
/**
 * The levels count down, 3, 2 and 1; a fourth department would get level 0.
 */
const departments = ['录制部', '市场部', '公关部'].map((label_name, i) => ({
  box_root: { label_name, label_mg: `美观等级：Lv.${3 - i}` },
}));

/**
 * Spread into both views to keep them the same size. The const assertion keeps at a tuple of four
 * numbers instead of a plain number array.
 */
const whole = { at: [0, 0, 720, 1280] } as const;

/**
 * The badges follow the tabs so that they are drawn on top. The two halves of the bar end at 320
 * and 600, and each badge starts about 30 before such an end.
 */
const top = [
  <MoneyBar at={[16, 12]} />,
  <Tabs name="btn_tab" labels={['家具商店', '装修效果']} at={[40, 92, 560, 78]} />,
  <Badge name="image_red1" at={[288, 94]} />,
  <Badge name="image_red2" at={[572, 94]} />,
];

export default (
  <Screen money={top} background="ui/tongyong/bg_shop.jpg">
    <View name="view_tab1" {...whole}>
      <Box name="box_type" at={[0, 225, 720, 80]}>
        <Tabs
          name="tab_type"
          labels={['全部', '录音', '市场', '公关', '商务']}
          labelSize={26}
          at={[14, 0, 692, 74]}
        />
      </Box>
      <Box name="box_list" at={[0, 328, 720, 976]}>
        <List
          name="list"
          cell="component.ZhuangXiuT_JJSC1UI"
          columns={1}
          gap={12}
          at={[14, 0, 692, 976]}
          sample={pairs}
        />
      </Box>
    </View>
    <View name="view_tab2" {...whole} visible={false}>
      <Box name="box_list" at={[0, 240, 720, 767]}>
        <List
          name="list_gh"
          cell="component.ZhuangXiuT_ZXXG1UI"
          columns={1}
          gap={12}
          at={[14, 0, 692, 767]}
          sample={departments}
        />
      </Box>
      <Box name="box_bottom" at={[0, 1080, 720, 130]}>
        <Image skin="ui/tongyong/card.png" at={[14, 0, 692, 130]} />
        <Label look="soft" text="企业效益" at={[36, 16, 130, 40]} />
        <Label name="label_qyxy" look="price" at={[36, 58, 190, 50]} sample="128.5万/时" />
        <CompanyBadge name="view_dw0" size={96} at={[236, 12]} />
        <Image skin="ui/tongyong/tu_you.png" at={[340, 42]} />
        <CompanyBadge name="view_dw1" size={96} at={[384, 12]} />
        <Button name="btn_lt" label="蓝 图" skin="small_blue" at={[530, 26]} width={150} />
      </Box>
    </View>
  </Screen>
);
