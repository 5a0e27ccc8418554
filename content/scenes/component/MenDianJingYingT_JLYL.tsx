/*
 * Lays out one row with two alternative faces in the same place: box_sale, shown at first, and
 * box_boss, which starts hidden. Code that fills the row has to show one and hide the other, as
 * they overlap. Within the boss face, box_big and box_small are a second pair of this kind for the
 * rewards, and in both faces the button shares its corner with hidden result images. The root's
 * height of 186 matches box_sale only, while box_boss is 330 high.
 */
import { Button, Image, ItemCell, Label, View } from '../../kit';

/**
 * Builds four cells in a line, each starting size + 12 after the last. With the default size of 84
 * and x = 22 they begin at 22, 118, 214 and 310 and end at 394, clear of btn_get at 430. Every
 * call yields the same names, view_item0 to view_item3, so a cell must be looked up inside its own
 * box.
 */
const awards = (x: number, y: number, size = 84) =>
  [0, 1, 2, 3].map((i) => <ItemCell name={`view_item${i}`} size={size} at={[x + (size + 12) * i, y]} />);

/** Something to reach in a city: sales, or somebody to beat. */
export default (
  <View width={656} height={186}>
    <View name="box_sale" at={[8, 0, 640, 180]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 640, 180]} />
      <Label name="txt_title" look="heading" fontSize={30} at={[22, 10, 240, 54]} sample="当前目标" />
      <Image name="image_cur" skin="ui/mendianjingying/tu_dangqian.png" at={[156, 14, 116, 46]} />
      <Label
        name="txt_pro"
        look="price"
        fontSize={26}
        align="right"
        at={[300, 12, 314, 50]}
        sample="12.8万/15万"
      />
      {awards(22, 76)}
      <Button name="btn_get" label="领 取" skin="green" width={190} at={[430, 78]} />
      <Image
        name="image_done"
        skin="ui/mendianjingying/tu_dacheng.png"
        at={[460, 74, 150, 84]}
        visible={false}
      />
      <Image
        name="image_not"
        skin="ui/mendianjingying/tu_weidacheng.png"
        at={[470, 94, 130, 52]}
        visible={false}
      />
    </View>
    <View name="box_boss" at={[8, 0, 640, 330]} visible={false}>
      <Image name="image_bg" skin="ui/mendianjingying/tu_boss.png" at={[0, 0, 640, 330]} />
      <Image skin="ui/tongyong/head.png" at={[18, 16, 132, 132]} />
      <Image name="image_head" skin="ui/icon/star_4.png" at={[26, 24, 116, 116]} />
      <Label name="txt_name" look="heading" at={[166, 12, 260, 50]} sample="地下唱片商" />
      <Label look="soft" text="能力" at={[166, 62, 56, 42]} />
      <Label name="txt_force" look="price" at={[226, 62, 110, 42]} sample="1.2万" />
      <Label name="txt_rate" look="bad" fontSize={24} at={[336, 62, 290, 42]} sample="（失败概率较高）" />
      <Label look="soft" text="门店效益" at={[166, 104, 106, 42]} />
      <Label name="txt_add" look="good" at={[278, 104, 150, 42]} sample="+150/小时" />
      <Label
        name="txt_boss_pro"
        look="soft"
        align="right"
        at={[400, 14, 222, 46]}
        sample="目标进度：8万/15万"
      />
      <View name="box_big" at={[18, 164, 604, 150]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 604, 150]} />
        {awards(18, 30, 90)}
      </View>
      <View name="box_small" at={[166, 152, 420, 80]} visible={false}>
        {awards(0, 0, 72)}
      </View>
      <Button name="btn_go" label="挑 战" width={170} at={[442, 196]} />
      <Image
        name="image_boss_done"
        skin="ui/mendianjingying/tu_dacheng.png"
        at={[460, 196, 150, 84]}
        visible={false}
      />
    </View>
  </View>
);
