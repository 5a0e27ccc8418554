/*
 * Puts a map of venues and a shop on the same screen, below a row with money and tabs. The shop
 * comes after the map and fills the area under the tabs, so it would cover the venues; it starts
 * hidden, and nothing here switches between the two. The boxes that merely hold others let the
 * mouse through, because they span large areas over parts that need the taps. Places and samples
 * are two tables joined by their index, which also numbers the venues.
 */
import {
  Badge,
  Body,
  Box,
  Button,
  Counter,
  Image,
  Label,
  List,
  MoneyBar,
  RichText,
  Screen,
  Tabs,
  View,
} from '../kit';

/**
 * The dark plate under the light texts of the map, stretched from 320 by 48 up to 400 by 190 and
 * drawn before the text it carries.
 */
const night = 'ui/tongyong/night.png';

/** Ten venues along the way through the town. */
const places = [3, 2, 3, 2].flatMap((count, row) =>
  Array.from({ length: count }, (_, i) => [count === 3 ? 6 + 236 * i : 124 + 236 * i, 192 * row] as const),
);

/**
 * Each row gives the icon, the name and the group for the place with the same index. There must be
 * at least as many rows as places, ten now, since a missing one would fail as soon as the map is
 * built.
 */
const samples = [
  ['cg1', '露天舞台 1级', ''],
  ['cg4', '星河唱片', '金唱片'],
  ['cg5', '橙子娱乐', '暂未加入商会'],
  ['cg6', '歌剧院 6级', ''],
  ['cg7', '麦田音乐', '蓝调俱乐部'],
  ['cg8', '星光剧场 8级', ''],
  ['cg9', '小鹿唱片', '夜莺'],
  ['cg10', '云朵文化', '银河电台'],
  ['cg2', '唱片街 2级', ''],
  ['cg3', '大篷剧场 3级', ''],
];

/**
 * Three bands hang on different edges: the venues on the centre, the map list on the top and the
 * buttons on the bottom, so a taller screen spreads them apart. Rows of two start at 124 instead
 * of 6, half a step of 236 further in, which sets them between the venues of the rows of three.
 * The hint box_tip comes last to lie over everything and takes no mouse, so it does not block the
 * venues beneath it; its bottom of 204 clears the lowest band of 196.
 */
const map = (
  <Box name="box_venue" left={0} right={0} top={0} bottom={0} mouseThrough>
    <Box width={720} height={776} left={0} centerY={56} mouseThrough>
      {places.map(([x, y], i) => {
        // For i = 7 this is the cloud company with icon cg10, at x 478 and y 384, the third place
        // in the third row.
        const [icon, name, group] = samples[i];
        // The view's name follows the index and not the icon: cg_1 shows cg4.png. A group with
        // text in it picks tu_yc2 and otherwise tu_yc1 is used, so that same venue gets tu_yc2.
        return (
          <View
            name={`cg_${i}`}
            view="kit.VenuePlaceUI"
            at={[x, y, 236, 198]}
            middle
            mouseEnabled
            sample={{
              image_icon: `ui/shangyeyanchu1/${icon}.png`,
              image_state: `ui/shangyeyanchu1/tu_yc${group ? 2 : 1}.png`,
              txt_name: name,
              txt_group: group,
              box_add: { visible: icon === 'cg10' },
            }}
          />
        );
      })}
    </Box>
    <Box width={720} height={140} left={0} top={180} mouseThrough>
      <Button name="btn_pre" skin="prev" at={[2, 2]} />
      <List
        name="list_map"
        direction="horizontal"
        cell="component.ShangYeYanChuT_DTUI"
        repeatY={1}
        gap={6}
        at={[80, 0, 560, 80]}
        hideScrollBar
        sample={[1, 2, 3, 4, 5, 6].map((i) => ({ txt_num: `${i}`, image_sel: { visible: i === 1 } }))}
      />
      <Button name="btn_next" skin="next" at={[642, 2]} />
      <Box name="box_name" at={[200, 86, 320, 48]}>
        <Image skin={night} at={[0, 0, 320, 48]} />
        <Label
          name="txt_map"
          look="white"
          color="#ffe27a"
          fontSize={30}
          align="center"
          at={[10, 0, 300, 46]}
          sample="中央大道"
        />
      </Box>
    </Box>
    <Box width={720} height={196} left={0} bottom={0} mouseThrough>
      <Image skin={night} at={[10, 0, 344, 56]} />
      <Label name="txt_count" look="white" fontSize={24} at={[28, 2, 252, 50]} sample="剩余演出次数：5/5" />
      <Button name="btn_buy" skin="add" at={[282, -10]} />
      <Image skin={night} at={[366, 0, 344, 56]} />
      <RichText name="txt_add" look="white" fontSize={24} at={[386, 8, 240, 40]} sample="收益加成：30%" />
      <Button name="btn_add" skin="help" at={[638, -10]} />
      <Button name="btn_gift" skin="ui/baoxiang/tu_bx4.png" stateNum={1} at={[24, 64, 96, 96]} />
      <Badge name="image_red" at={[98, 62]} visible={false} />
      <Label
        name="txt_gift"
        look="white"
        fontSize={24}
        align="center"
        at={[4, 156, 136, 36]}
        sample="进度3/5"
      />
      <Button name="btn_rank" label="排 行" skin="small_green" width={150} at={[150, 88]} />
      <Button name="btn_my" label="我的场馆" skin="small_blue" width={180} at={[312, 88]} />
      <Button name="btn_quick" label="快速演出" skin="small" width={200} at={[504, 88]} />
    </Box>
    <Box
      name="box_tip"
      width={400}
      height={190}
      left={310}
      bottom={204}
      middle
      mouseEnabled={false}
      visible={false}
      sample={{ visible: false }}
    >
      <Image skin={night} at={[0, 0, 400, 190]} />
      <RichText
        name="txt_tip"
        look="white"
        fontSize={24}
        leading={10}
        at={[24, 16, 360, 160]}
        sample="同商会成员场馆：10%<br>高级场馆加成：10%<br>普通场馆加成：0%<br>月卡加成：30%"
      />
    </Box>
  </Box>
);

/** The venues of the town, map by map, and what the sticks of the audience buy. */
export default (
  <Screen
    background=""
    money={[
      <Counter
        name="box_item"
        icon="ui/icon/item_28.png"
        label="label_item"
        add
        at={[16, 12]}
        sample="860"
      />,
      <MoneyBar only={['diamond']} at={[226, 12]} />,
      <Image name="image_title" skin="ui/shangyeyanchu1/bt_syyc.png" at={[430, 4, 280, 66]} />,
      <Tabs name="btn_tab" labels={['场 馆', '商 店']} at={[16, 82, 400, 74]} />,
      <Button name="btn_tips" skin="help" at={[538, 78]} />,
    ]}
  >
    <Image name="image_bg" skin="ui/shangyeyanchu1/bg_yc1.jpg" at={[0, -160, 720, 1600]} />
    <Body>
      {map}
      <Box name="box_tab" left={0} right={0} top={176} bottom={0} mouseThrough>
        <View
          name="view_shop"
          view="kit.DraftStockUI"
          left={0}
          right={0}
          top={0}
          bottom={0}
          visible={false}
        />
      </Box>
    </Body>
  </Screen>
);
