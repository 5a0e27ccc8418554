/*
 * Lays out a screen with two views behind one pair of tabs: the player's artists in a single
 * column, and a gallery in four columns with its own rarity tabs. Both views cover the same 720 by
 * 1076 area and the gallery starts hidden, so showing one means hiding the other.
 */
import { Body, Box, Image, List, Screen, Tabs } from '../kit';

/**
 * Handed to Screen through its money prop. The labels stand in the order of the two views below.
 */
const top = [
  <Image name="image_title" skin="ui/yiren1/bt_yiren.png" at={[250, 6, 220, 62]} />,
  <Tabs name="btn_tab" labels={['我的艺人', '艺人图鉴']} at={[16, 70, 604, 74]} />,
];

/** The player's artists, and a gallery of all that there are. */
export default (
  <Screen money={top} background="ui/tongyong/bg_night.jpg">
    <Box name="box_tab" at={[0, 150, 720, 1100]}>
      <Box name="box_star" at={[0, 0, 720, 1076]}>
        <List
          name="list"
          cell="component.YiRenT_MXLB2UI"
          columns={1}
          gap={12}
          at={[14, 0, 692, 1076]}
          sample={6}
        />
      </Box>
      <Box name="view_tujian" at={[0, 0, 720, 1076]} visible={false}>
        <Box name="box_yr_tab" at={[0, 0, 720, 76]}>
          <Image skin="ui/tujian_yr/tu_di.png" at={[4, -4, 712, 84]} />
          <Tabs name="btn_yr_tab" labels={['全部', 'UR', 'SP', 'SSR', 'SR', 'R']} at={[14, 0, 692, 72]} />
        </Box>
        <List
          name="list_yr"
          cell="component.TuJianT_YRUI"
          columns={4}
          gap={12}
          at={[14, 85, 692, 991]}
          sample={16}
        />
      </Box>
    </Box>
    <Body>
      <Image skin="ui/hud/di_dibu.png" left={0} right={0} bottom={0} height={66} />
    </Body>
  </Screen>
);
