/*
 * Lays out the flights as two layers: a map with a line and a destination for each route, and the
 * details of one destination, which start hidden. The routes come from the game's own data, so the
 * drawing here follows them. The index of a route ties everything together: it numbers the line,
 * its picture, the destination and the sample name. The details lie over the map and bring their
 * own background.
 */
import { routes } from '../../src/features/planes/routes';
import { ArtistStars, Box, Button, Image, Label, List, View } from '../kit';
import { Privilege } from '../kit/planes';
import { routeArea } from '../pictures/planes';

/**
 * Sample names by route index, so they have to stay in the order of routes. There are eight; a
 * ninth route would get undefined as its sample.
 */
const names = [
  '音乐之都',
  '海岛小镇',
  '雪山度假村',
  '时尚之都',
  '沙漠绿洲',
  '极光之城',
  '黄金海岸',
  '环球金融城',
];
/** The ways lie a little inside the map, and each destination around the end of its way. */
const [LEFT, TOP] = [100, 76];

/**
 * Lines and destinations use the same route coordinates but have different parents. The lines lie
 * in box_line, which is already moved by LEFT and TOP, while the destinations lie directly in
 * box_map and add both themselves. The 75 and 66 then shift the view up and left around the end of
 * the way: an end at [200, 300] gives [225, 310]. Changing LEFT or TOP moves both together.
 * Destinations come after the lines so that they lie on top.
 */
const map = (
  <Box name="box_tab" left={0} right={0} top={0} bottom={0} mouseThrough>
    <Box name="box_map" left={0} width={720} height={1104} centerY={88} mouseThrough>
      <Image skin="ui/tingjiping/tu_jc.png" at={[222, 310, 220, 150]} />
      <Box name="box_line" at={[LEFT, TOP, 560, 830]} mouseThrough>
        {routes.map((_, i) => (
          <Image name={`image_line_${i}`} skin={`ui/tingjiping/tu_hx${i}.png`} at={routeArea(i)} />
        ))}
      </Box>
      {routes.map(([, , [x, y]], i) => (
        <View
          name={`view_shop_${i}`}
          view="component.TingJiPingT_MDDUI"
          at={[x + LEFT - 75, y + TOP - 66]}
          sample={{ txt_name: names[i] }}
        />
      ))}
    </Box>
    <Box at={[14, 0, 692, 96]} bottom={12}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 96]} />
      <Label name="txt_idle" look="dark" at={[26, 8, 260, 40]} sample="空闲飞机：2/3" />
      <Label name="txt_time" look="price" fontSize={26} at={[26, 46, 250, 40]} sample="今日可派遣2/3" />
      <Button name="btn_add_times" skin="add" at={[280, 10]} />
      <Button name="btn_manage" label="行程管理" width={240} at={[430, 4]} />
    </Box>
  </Box>
);

/**
 * The background is placed at -176 to undo the top of the box, so it covers the map from the very
 * top of the view. box_act closes the box at the bottom, 553 + 551 making the 1104 that remain of
 * 1280. image_plane begins with a clear picture, so image_add and image_click_tip beneath it can
 * be seen. The two privileges are 130 apart, and the second text ends at 258 of 270. box_cost ends
 * at 110, just left of btn_refresh at 113.
 */
const detail = (
  <Box name="box_detail" left={0} right={0} top={176} bottom={0} visible={false}>
    <Image skin="ui/tingjiping/bg_hangar.jpg" at={[0, -176, 720, 1600]} mouseEnabled />
    <Box name="box_add" at={[110, 0, 500, 500]}>
      <Image skin="ui/tongyong/glow.png" at={[30, 40, 440, 380]} />
      <Image name="image_add" skin="ui/tingjiping/tu_jia.png" at={[185, 150]} />
      <Image name="image_click_tip" skin="ui/tingjiping/tu_djxz.png" at={[120, 300]} />
      <Image name="image_plane" skin="ui/tongyong/clear.png" at={[80, 60, 340, 300]} />
    </Box>
    <Box name="box_plane" at={[150, 366, 420, 128]}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 420, 128]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr4.png" at={[0, 0, 420, 128]} />
      <Label name="txt_name" look="white" fontSize={30} at={[30, 12, 210, 50]} sample="白鹤号" />
      <Label name="txt_lv" look="white" align="right" at={[270, 12, 120, 50]} sample="Lv.12" />
      <ArtistStars name="view_star" at={[30, 74]} />
      <Box name="box_load" at={[210, 66, 184, 50]}>
        <Label
          name="txt_load"
          look="white"
          color="#ffe27a"
          align="right"
          at={[0, 0, 184, 50]}
          sample="当前载重：1/4"
        />
      </Box>
    </Box>
    <Box name="box_pri" at={[604, 200, 110, 270]}>
      {['顺风飞行', '贵宾服务'].map((name, i) => [
        <Privilege name={`view_pri_${i}`} at={[13, 10 + 130 * i]} />,
        <Label
          name={`txt_pri_${i}`}
          look="white"
          fontSize={24}
          align="center"
          at={[0, 92 + 130 * i, 110, 36]}
          sample={name}
        />,
      ])}
    </Box>
    <Box name="box_act" at={[0, 553, 720, 551]} bottom={0}>
      <Image skin="ui/tongyong/window.png" at={[6, -14, 708, 560]} />
      <Box name="box_act_0" at={[41, 8, 638, 90]}>
        <Label name="txt_fly" look="dark" at={[0, 4, 290, 40]} sample="派遣时间：1.5小时" />
        <Label
          name="txt_shop_times"
          look="price"
          fontSize={26}
          align="right"
          at={[330, 4, 308, 40]}
          sample="今日可派遣2/3"
        />
        <Label look="soft" text="可派遣：" at={[0, 46, 100, 40]} />
        <Label name="txt_plane" look="soft" at={[96, 46, 542, 40]} sample="游隼号、金雕号、白鹤号" />
      </Box>
      <Box name="box_act_1" at={[27, 100, 666, 316]}>
        <List
          name="list"
          cell="component.TingJiPingT_TUI"
          columns={2}
          gap={10}
          at={[0, 0, 666, 316]}
          hideScrollBar
          sample={6}
        />
      </Box>
      <Box name="box_act_2" at={[113, 430, 494, 100]}>
        <Button name="btn_refresh" label="刷 新" skin="secondary" width={200} at={[0, 0]} />
        <Button name="btn_sure" label="派 遣" width={230} at={[264, 0]} />
      </Box>
      <Box name="box_cost" at={[20, 446, 90, 48]}>
        <Image skin="ui/tongyong/night.png" at={[0, 2, 90, 44]} />
        <Image skin="ui/icon/item_1.png" at={[4, 4, 40, 40]} />
        <Label name="label_cost" look="white" align="center" at={[42, 2, 44, 44]} sample="20" />
      </Box>
    </Box>
  </Box>
);

/** The flights: a map of the destinations, and what one of them sells. */
export default (
  <View width={720} height={1280} mouseThrough>
    {map}
    {detail}
  </View>
);
