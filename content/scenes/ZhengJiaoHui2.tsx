/*
 * The page stacks the company's board, a chart, a log, the reward panel and a bottom bar with rank
 * and four links. In the reward panel `box_get`, `box_target`, `btn_up` and `image_top` overlap,
 * and only `box_get` starts visible, so they work as alternative states. `box_bottom` stands
 * outside `Body`; its inner box is shifted up by the same 1062 that the outer one is moved down,
 * so everything in it keeps page coordinates.
 */
import { Body, Box, Button, Image, Label, Panel, ProgressBar, RichText, Screen, View } from '../kit';
import { MarketValue, Rewards } from '../kit/listing';

/**
 * Needs its closing slash, because names are appended directly. The chart's background comes from
 * a different folder and doesn't use it.
 */
const folder = 'ui/zhengjiaohui2/';

/**
 * Button name, picture part and caption: `trophy` becomes `ui/icon/wp_trophy.png`. The buttons
 * start at 28, 198, 368 and 538, and the last ends at 692, leaving 28 on both sides; a fifth would
 * not fit in the row.
 */
const links = [
  ['btn_reward', 'wrapped-gift', '分红'],
  ['btn_rank', 'trophy', '排名'],
  ['btn_preview', 'world-map', '板块'],
  ['btn_log', 'scroll', '记录'],
] as const;

/** The board on which the company stands, and how far it is from the next one. */
const board = (
  <Box at={[14, 186, 692, 232]}>
    <Image skin="ui/tongyong/window.png" at={[0, 0, 692, 232]} />
    <Image skin="ui/tongyong/rays.png" at={[6, 0, 200, 200]} alpha={0.6} />
    <Image name="image_icon" skin={`${folder}tu_gb3.png`} at={[16, 10, 180, 180]} />
    <Label
      night={[26, 178, 160, 42]}
      name="label_board"
      color="#ffe27a"
      align="center"
      at={[32, 178, 148, 40]}
      sample="创业板"
    />
    <View name="view_value" at={[216, 22, 452, 52]}>
      <MarketValue width={452} />
    </View>
    <Label name="label_target" fontSize={28} at={[266, 86, 400, 50]} sample="市值达到6万" />
    <Image name="image_star0" skin={`${folder}tu_xx1.png`} at={[216, 86, 46, 46]} />
    <ProgressBar name="pro" value={0.62} at={[222, 152, 390, 40]} />
    <Label name="label_pro" look="white" align="center" at={[222, 150, 390, 40]} sample="62%" />
    <Image name="image_star1" skin={`${folder}tu_xx2.png`} at={[598, 136, 70, 70]} />
  </Box>
);

/**
 * `box_histogram` is empty here and exactly as wide as its panel, 632, so there is something to
 * scroll sideways only when its content grows wider.
 */
const chart = (
  <Box at={[14, 428, 692, 320]}>
    <Image skin="ui/zhengjiaohui_tongyong/tu_zs_di.png" at={[0, 0, 692, 320]} />
    <Panel name="panel_histogram" direction="horizontal" at={[30, 6, 632, 308]}>
      <Box name="box_histogram" at={[0, 0, 632, 300]} mouseThrough />
    </Panel>
  </Box>
);

/**
 * Held at both ends: 758 above, 128 high and 394 below make 1280. On a taller page the log takes
 * up the extra height, and its card and panel stretch along with it.
 */
const log = (
  <Box name="box_log" at={[14, 758, 692, 128]} top={758} bottom={394}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 128]} top={0} bottom={0} />
    <Panel name="panel_log" at={[26, 12, 640, 104]} top={12} bottom={12}>
      <RichText
        name="label_log"
        fontSize={24}
        leading={8}
        valign="top"
        overflow="visible"
        at={[0, 0, 640, 100]}
        sample="铛！公司敲钟上市，市值1万<br/>唱片夏天的风卖到断货，市值+1500<br/>唱片雨停了销量喜人，市值+800"
      />
    </Panel>
  </Box>
);

/** What the next step brings, or the step to the next board. */
const reward = (
  <Box at={[14, 896, 692, 158]} bottom={226}>
    <Image skin="ui/tongyong/window.png" at={[0, 0, 692, 158]} />
    <Box name="box_get" at={[0, 0, 692, 158]}>
      <Label look="soft" text="达成分红目标" at={[30, 12, 300, 36]} />
      <Rewards at={[30, 54]} size={84} gap={12} />
      <Button name="btn_get" label="领取分红" at={[448, 42]} />
    </Box>
    <Box name="box_target" at={[0, 0, 692, 158]} visible={false}>
      <Label look="soft" text="下一次分红" at={[30, 12, 300, 36]} />
      <Rewards name="view_pre" at={[30, 54]} size={84} gap={12} />
      <Label
        night={[430, 54, 236, 84]}
        fontSize={24}
        align="center"
        text="市值目标"
        at={[430, 56, 236, 38]}
      />
      <RichText name="label_need" look="white" align="center" at={[436, 94, 224, 42]} sample="1.2万/1.8万" />
    </Box>
    <Button name="btn_up" skin="green" label="升入下一板块" width={320} at={[186, 38]} visible={false} />
    <Image name="image_top" skin={`${folder}tu_zg.png`} at={[136, 40, 420, 76]} visible={false} />
  </Box>
);

/**
 * Placed in `box_bottom`, where y 1062 still means 1062 on the page. `box_server` is 72 high in a
 * strip of 56, so it reaches 8 beyond it above and below.
 */
const rank = (
  <Box name="box_rank" at={[14, 1062, 692, 56]}>
    <Label night={[0, 0, 692, 56]} name="label_rank" color="#ffe27a" at={[26, 4, 116, 46]} sample="第12名" />
    <RichText name="label_add_rank" look="white" at={[146, 4, 300, 46]} sample="市值提升效果+12%" />
    <Box name="box_server" at={[452, -8, 236, 72]} mouseThrough>
      <Label name="label_server" look="white" at={[0, 12, 130, 46]} sample="1服—2服" />
      <Button name="btn_server" skin="help" at={[150, 0]} />
    </Box>
  </Box>
);

/** What the company is worth on the stock exchange. */
export default (
  <Screen
    title="公 司 市 值"
    money={<Button name="image_tip" skin="help" at={[16, 78]} />}
    background={`${folder}bg_tower.jpg`}
  >
    <Body>
      {board}
      {chart}
      {log}
      {reward}
    </Body>
    <Box name="box_bottom" at={[0, 1062, 720, 218]} mouseThrough>
      <Box at={[0, -1062, 720, 1280]} mouseThrough>
        {rank}
        {links.map(([name, picture, words], i) => (
          <Box name={name} at={[28 + 170 * i, 1124, 154, 148]} middle mouseEnabled>
            <Image skin="ui/tongyong/glass.png" at={[22, 0, 110, 110]} />
            <Image skin={`ui/icon/wp_${picture}.png`} at={[33, 8, 88, 88]} />
            <Label look="white" fontSize={28} align="center" text={words} at={[0, 102, 154, 44]} />
          </Box>
        ))}
      </Box>
    </Box>
  </Screen>
);
