/*
 * Lists the ranking under three fixed headings, with the player's own rank in a bar below. The
 * list ends at 254 + 892 = 1146, which its bottom margin of 134 also gives on a height of 1280,
 * ten above box_bottom. In the headings, text and at follow the rankHeading spread, so they win
 * over values of the same name in it.
 */
import { Body, Box, Label, List, Screen } from '../kit';
import { Empty } from '../kit/empty';
import { rankHeading, rankSamples } from '../kit/rankings';

/**
 * Sample rows for the list, made for six places.
 */
const places = rankSamples(6);

/** How far the companies have come on the star avenue. */
export default (
  <Screen title="星 光 榜" background="ui/xingguangdadao/bg_avenue.jpg">
    <Body>
      <Label night={[14, 186, 692, 56]} {...rankHeading} text="排名" at={[20, 188, 90, 50]} />
      <Label {...rankHeading} text="公司" at={[210, 188, 200, 50]} />
      <Label {...rankHeading} text="通关进度" at={[470, 188, 224, 50]} />
      <List
        name="list"
        cell="component.YinYueJieT_PHBUI"
        columns={1}
        gap={10}
        at={[14, 254, 692, 892]}
        top={254}
        bottom={134}
        hideScrollBar
        sample={places}
      />
      <Empty title="还没有人上榜" hint="快去挑战吧" at={[14, 440, 692, 300]} />
    </Body>
    <Box name="box_bottom" at={[0, 1156, 720, 124]}>
      <Label
        night={[14, 0, 692, 110]}
        name="txt_my"
        fontSize={30}
        align="center"
        at={[34, 28, 652, 54]}
        sample="当前排名:12"
      />
    </Box>
  </Screen>
);
