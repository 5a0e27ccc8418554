/*
 * Puts the ranking and its rewards in one shared box, with the rewards hidden at first, so the
 * tabs have to show one and hide the other. The footer with the player's own place lies outside
 * that box and stays under both. Both lists borrow their cells from components without this
 * scene's prefix, so a change to those cells shows here too. The shared box ends at 280 + 860 =
 * 1140, 16 above the footer.
 */
import { Body, Box, Label, List, Screen, Tabs } from '../kit';
import { rankSamples } from '../kit/rankings';
import { NoStocks } from '../kit/stocks';

/**
 * Goes to the ranking list only; the reward list next to it gets the plain count 6.
 */
const places = rankSamples(6);

/** Who has most stock capital, and what the places of a week bring. */
export default (
  <Screen title="股 金 排 行" background="ui/zhengjiaohui3/bg_market.jpg">
    <Body>
      <Tabs name="btn_tab" labels={['股金排行', '排行奖励']} selectedIndex={-1} at={[60, 190, 600, 76]} />
      <Box name="box_tab" at={[0, 280, 720, 860]} top={280} bottom={134} mouseThrough>
        <Box name="box_rank" at={[0, 0, 720, 860]} top={0} bottom={0}>
          <List
            name="list"
            cell="component.PHB_TUI"
            columns={1}
            gap={10}
            at={[14, 0, 692, 860]}
            top={0}
            bottom={0}
            hideScrollBar
            sample={places}
          />
          <NoStocks title="还没有人上榜" hint="快去赚取股金吧" at={[14, 240, 692, 300]} />
        </Box>
        <Box name="box_reward" at={[0, 0, 720, 860]} top={0} bottom={0} visible={false}>
          <List
            name="list_reward"
            cell="component.YinYueJieT_JLYLUI"
            columns={1}
            gap={10}
            at={[50, 0, 620, 860]}
            top={0}
            bottom={0}
            hideScrollBar
            sample={6}
          />
        </Box>
      </Box>
    </Body>
    <Box name="box_bottom" at={[0, 1156, 720, 124]}>
      <Label
        night={[14, 0, 692, 110]}
        name="txt_rank"
        fontSize={30}
        at={[44, 28, 320, 54]}
        sample="我的排名：12"
      />
      <Label
        name="txt_value"
        look="white"
        color="#ffe27a"
        align="right"
        fontSize={30}
        at={[360, 28, 320, 54]}
        sample="股金：6.2万"
      />
    </Box>
  </Screen>
);
