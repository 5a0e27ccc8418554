/*
 * Puts two panels for one car in the same place under a pair of tabs: one to strengthen it, one to
 * refit its parts. Strengthen starts visible and Refit hidden, and whoever handles the tabs has to
 * show one and hide the other, since they overlap completely. Both take no props and embed the
 * same car view, under names marked qh or gz, so that code can address either panel without mixing
 * them up.
 */
import { Body, Box, Button, Image, ItemCell, Label, Screen, Tabs, View } from '../kit';

/**
 * Shared by the attributes of one panel and the parts of the other; changing its length alters
 * both, and each row has room for just these five.
 */
const five = [0, 1, 2, 3, 4];
/** What a part does for the car, and for its driver. */
const effects = ['attr', 'master'];

/**
 * The attributes fill two columns, left to right: number 3 gets column 1 and row 1, thus x 330 and
 * y 88. In the lower box the cost, the limit text and the max picture share one area. Only the
 * cost starts visible, so showing one of the others means hiding it first. The two buttons in the
 * bottom row start hidden as well.
 */
const Strengthen = () => (
  <Box name="box_qh" at={[0, 0, 720, 960]}>
    <Box name="box_qh0" at={[30, 0, 660, 340]}>
      <View name="view_qh_car" view="component.QiangCheWeiT_ZJUI" at={[0, 0]} />
    </Box>
    <Button name="btn_qh_pre" skin="prev" at={[12, 110]} />
    <Button name="btn_qh_nex" skin="next" at={[628, 110]} />
    <Box name="box_qh1" at={[30, 350, 660, 236]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 660, 236]} />
      {five.map((i) => (
        <Box name={`box_attr${i}`} at={[30 + 300 * (i % 2), 26 + 62 * Math.floor(i / 2), 290, 56]}>
          <Image name={`image_icon${i}`} skin="ui/tongyong/item_1.png" at={[0, 6, 44, 44]} />
          <Label name={`label_val${i}`} at={[54, 6, 120, 44]} sample="+150" />
          <Label name={`label_add${i}`} look="good" at={[178, 6, 110, 44]} sample="+12" />
        </Box>
      ))}
    </Box>
    <Box name="box_qh2" at={[30, 600, 660, 350]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 660, 350]} />
      <Box name="box_qh_cost" at={[0, 24, 660, 110]}>
        {[0, 1, 2].map((i) => (
          <ItemCell name={`view_qh_cost${i}`} size={104} at={[154 + 124 * i, 0]} />
        ))}
      </Box>
      <Box name="box_qh_limit" at={[0, 24, 660, 110]} visible={false}>
        <Label
          name="label_qh_limit"
          look="bad"
          align="center"
          at={[30, 30, 600, 50]}
          sample="企业等级提升到12级可继续强化"
        />
      </Box>
      <Image name="image_qh_max" skin="ui/qiangchewei/tu_max.png" at={[210, 30]} visible={false} />
      <Button name="btn_reset" label="回 收" skin="secondary" width={200} at={[90, 150]} />
      <Button name="btn_qh" label="强 化" width={250} at={[320, 150]} />
      <Button name="btn_gh" label="更换车主" skin="small_blue" width={190} at={[110, 252]} visible={false} />
      <Button name="btn_xx" label="卸下座驾" skin="small_blue" width={190} at={[350, 252]} visible={false} />
    </Box>
  </Box>
);

/**
 * The nested maps give two rows of three effects, 56 apart. The row picks its word from effects,
 * so row 0 holds label_attr0 to label_attr2 and row 1 holds label_master0 to label_master2;
 * reordering that list would swap the names between car and driver. The tip comes last so that it
 * lies over the rest. Its anchor, 0.31 of 520 or about 161 from its left edge, falls at x 201,
 * almost the middle of the help button, at the tip's foot.
 */
const Refit = () => (
  <Box name="box_gz" at={[0, 0, 720, 960]} visible={false}>
    <Box name="box_gz0" at={[30, 0, 660, 340]}>
      <View name="view_gz_car" view="component.QiangCheWeiT_ZJUI" at={[0, 0]} />
    </Box>
    <Button name="btn_gz_pre" skin="prev" at={[12, 110]} />
    <Button name="btn_gz_nex" skin="next" at={[628, 110]} />
    <Box name="box_gz1" at={[30, 350, 660, 190]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 660, 190]} />
      {five.map((i) => (
        <View name={`view_${i}`} view="component.QiangCheWeiT_GZUI" at={[42 + 118 * i, 18]} />
      ))}
    </Box>
    <Box name="box_refit" at={[30, 554, 660, 396]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 660, 396]} />
      <Label text="改装效果" look="heading" fontSize={28} at={[34, 20, 130, 44]} />
      <Button name="image_tip" skin="help" at={[166, 6, 72, 72]} />
      <Label name="label_rate" look="price" align="right" at={[430, 20, 196, 44]} sample="40%" />
      {['座驾', '车主'].map((who, row) => [
        <Image
          name={`image_lv${row}`}
          skin="ui/qiangchewei_ty/tu_gz4.png"
          at={[30, 72 + 56 * row, 52, 52]}
        />,
        <Label text={who} at={[92, 76 + 56 * row, 70, 44]} />,
        [0, 1, 2].map((i) => [
          <Image
            name={`image_${effects[row]}${i}`}
            skin="ui/tongyong/item_1.png"
            at={[178 + 156 * i, 76 + 56 * row, 44, 44]}
          />,
          <Label
            name={`label_${effects[row]}${i}`}
            look="good"
            at={[230 + 156 * i, 76 + 56 * row, 100, 44]}
            sample="+4%"
          />,
        ]),
      ])}
      <Box name="box_gz_cost" at={[278, 180, 104, 104]}>
        <ItemCell name="view_gz_cost" size={104} at={[0, 0]} />
      </Box>
      <Image name="image_gz_max" skin="ui/qiangchewei/tu_max.png" at={[210, 200]} visible={false} />
      <Button name="btn_gz" label="改 装" width={250} at={[205, 294]} />
      <Box name="box_tip" at={[40, -112, 520, 116]} anchorX={0.31} anchorY={1}>
        <Label
          night={[0, 0, 520, 116]}
          fontSize={24}
          align="center"
          wordWrap
          at={[16, 12, 488, 92]}
          text="改装让座驾对应的属性按比例提升，车主的全属性也随之提升"
        />
      </Box>
    </Box>
  </Box>
);

/** A car of the company, and what it can become. */
export default (
  <Screen title="座驾培养" background="ui/qiangchewei/bg_garage.jpg">
    <Body>
      <Tabs name="btn_tab" labels={['强 化', '改 装']} at={[160, 190, 400, 76]} />
      <Image name="image_red0" skin="ui/hud/tu_tips1.png" at={[334, 182]} visible={false} />
      <Image name="image_red1" skin="ui/hud/tu_tips1.png" at={[536, 182]} visible={false} />
      <Box name="box_tab" at={[0, 286, 720, 970]} mouseThrough>
        <Strengthen />
        <Refit />
      </Box>
    </Body>
  </Screen>
);
