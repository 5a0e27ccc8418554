/*
 * Lays out a ranking with column headings, a list, and a bar at the bottom for the player's own
 * place. The last column comes in two forms: a single value, or a division with points. The
 * headings txt_key and box_dw_title share one rectangle, and in the bar box_dw lies over txt_val;
 * the division form starts hidden in both places.
 */
import { Body, Box, Image, Label, List, Screen, View } from '../kit';
import { Empty } from '../kit/empty';
import { rankHeading, rankSamples } from '../kit/rankings';

/**
 * Six sample rows for the list. On a page 1280 high its top of 254 and bottom of 134 leave 892,
 * the height also given in at.
 */
const places = rankSamples(6);

/** The ranking of a feature, and how the player himself stands. */
export default (
  <Screen
    title={<Image name="image_title" skin="ui/t_paihangbang/bt_xlpm.png" />}
    background="ui/tongyong/bg_stage.jpg"
  >
    <Body>
      <Label night={[14, 186, 692, 56]} {...rankHeading} text="排名" at={[20, 188, 90, 50]} />
      <Label {...rankHeading} text="公司" at={[210, 188, 200, 50]} />
      <Label name="txt_key" {...rankHeading} at={[470, 188, 224, 50]} sample="门店总销量" />
      <Box name="box_dw_title" at={[470, 188, 224, 50]} visible={false}>
        <Label {...rankHeading} text="段位" at={[0, 0, 104, 50]} />
        <Label {...rankHeading} text="积分" at={[106, 0, 112, 50]} />
      </Box>
      <List
        name="list"
        cell="component.PHB_TUI"
        columns={1}
        gap={10}
        at={[14, 254, 692, 892]}
        top={254}
        bottom={134}
        hideScrollBar
        sample={places}
      />
      <Empty title="还没有人上榜" hint="快去冲榜吧" at={[14, 440, 692, 300]} />
    </Body>
    <Box name="box_bottom" at={[0, 1156, 720, 124]}>
      <Label
        night={[14, 0, 692, 110]}
        name="txt_rank"
        fontSize={30}
        at={[44, 28, 280, 54]}
        sample="我的排名：12"
      />
      <Label
        name="txt_val"
        {...rankHeading}
        align="right"
        fontSize={30}
        at={[320, 28, 360, 54]}
        sample="门店总销量:42.6万"
      />
      <Box name="box_dw" at={[440, 8, 250, 96]} visible={false}>
        <View name="view_dw" view="kit.DivisionUI" at={[0, 2]} />
        <Label name="txt_dw" {...rankHeading} fontSize={30} at={[96, 20, 150, 54]} sample="1280" />
      </Box>
    </Box>
  </Screen>
);
