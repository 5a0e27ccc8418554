/*
 * Builds the banquet page in layers: the dishes lie on the background, then comes a bottom box
 * with two panels, then a top box with counters, title, notice and record button. The two panels,
 * opening and running, take up the same area, and only running starts visible, so whatever shows
 * one has to hide the other. The outer boxes use mouseThrough because they span the full width and
 * would otherwise catch clicks in their empty parts. The notice does not wrap and sits in a
 * horizontal Panel, so a long message stays on one line.
 */
import {
  Box,
  Button,
  CloseButton,
  Counter,
  Image,
  ItemCell,
  Label,
  Page,
  Panel,
  ProgressBar,
  Ribbon,
  RichText,
  Sheet,
} from '../kit';

/** The dishes stand around the pot; those in front come last. */
const dishes = [
  [34, 440],
  [540, 440],
  [66, 560],
  [508, 560],
  [196, 606],
  [376, 606],
] as const;

/**
 * Both panels map over these six indexes, which also become the endings of the cell names:
 * view_item0 to view_item5 in one, grid0 to grid5 in the other.
 */
const places = [0, 1, 2, 3, 4, 5];
/**
 * A cell is 90 wide and the step is 105, which leaves gaps of 15. The last one starts at 38 + 105
 * * 5 = 563 and ends at 653, so the row sits centred in the 692 wide panel. The const assertion
 * keeps the pair a tuple instead of a plain array of numbers.
 */
const cell = (i: number) => [38 + 105 * i, 0] as const;

/**
 * Starts hidden. The image image_over_open comes last and is hidden too; at y 310 to 420 it lies
 * over both the cost and the button, so it can cover them once it is shown. The panel starts 40
 * lower than running but is 40 shorter, so both end at 510.
 */
const opening = (
  <Box name="box_open" at={[14, 40, 692, 470]} visible={false}>
    <Sheet />
    <Label look="heading" align="center" text="一起吃火锅，惊喜不断！" at={[46, 26, 600, 54]} />
    <Label
      look="soft"
      align="center"
      text="筹备时添加食材，用餐时领取奖励，还可能意外获得："
      at={[46, 82, 600, 40]}
    />
    <Image skin="ui/tongyong/inset.png" at={[22, 134, 648, 128]} />
    <Box at={[0, 153, 692, 92]}>
      {places.map((i) => (
        <ItemCell name={`view_item${i}`} size={90} at={cell(i)} />
      ))}
    </Box>
    <Button name="btn_open" label="开启宴席" skin="green" width={280} at={[206, 346]} />
    <Box name="box_cost" at={[236, 280, 220, 56]}>
      <Counter
        image="image_cost"
        icon="ui/icon/item_71.png"
        label="label_cost"
        colored
        at={[12, 2]}
        sample="3000"
      />
    </Box>
    <Image name="image_over_open" skin="ui/jituan_yx/tu_yjs.png" at={[216, 310, 260, 110]} visible={false} />
  </Box>
);

/**
 * The label label_progressBar has the same x and width as the bar and follows it, so its centred
 * text lies on top; move the two together. Its sample 60/100 matches the bar's value of 0.6. The
 * hidden image_over shares the place of btn_go, just as the finished mark does in the opening
 * panel.
 */
const running = (
  <Box name="box_info" at={[14, 0, 692, 510]}>
    <Sheet />
    <Label look="soft" text="宴席等级" at={[32, 24, 110, 48]} />
    <Label name="label_lv" look="heading" fontSize={38} at={[140, 20, 80, 54]} sample="3" />
    <Label look="soft" align="right" text="惊喜概率" at={[400, 24, 120, 48]} />
    <Label name="label_num" look="price" fontSize={32} align="right" at={[526, 22, 70, 50]} sample="40" />
    <Label look="price" text="%" at={[600, 24, 40, 48]} />
    <Label look="soft" text="美味值" at={[32, 80, 90, 44]} />
    <ProgressBar name="progressBar" value={0.6} at={[126, 82, 532, 40]} />
    <Label
      name="label_progressBar"
      look="white"
      fontSize={24}
      align="center"
      at={[126, 80, 532, 40]}
      sample="60/100"
    />
    <Image skin="ui/tongyong/inset.png" at={[22, 134, 648, 156]} />
    <Label look="soft" align="center" text="用餐奖励" at={[26, 138, 116, 40]} />
    <Label look="soft" text="还可能意外获得" at={[150, 138, 500, 40]} />
    <Box at={[0, 184, 692, 92]}>
      {places.map((i) => (
        <ItemCell name={`grid${i}`} size={90} at={cell(i)} />
      ))}
    </Box>
    <Label
      name="label_timer"
      look="price"
      fontSize={26}
      align="center"
      at={[96, 298, 500, 46]}
      sample="00:04:12后结束筹备阶段"
    />
    <Button name="btn_go" label="宴席筹备" skin="green" width={280} at={[206, 346]} />
    <Image name="image_over" skin="ui/renwu/tu_ywc.png" at={[256, 344, 180, 90]} visible={false} />
    <Label name="label_count" look="soft" align="center" at={[196, 438, 300, 40]} sample="剩余次数：3" />
  </Box>
);

/** The banquet of the guild. */
export default (
  <Page background="ui/jituan_yx/bg_yanxi.jpg">
    {dishes.map(([x, y], i) => (
      <Image name={`image_food${i}`} skin={`ui/jituan_yx/tu_cai${i}.png`} at={[x, y, 148, 130]} />
    ))}
    <Box name="box_bottom" at={[0, 764, 720, 516]} mouseThrough>
      {opening}
      {running}
    </Box>
    <Box name="box_top" at={[0, 0, 720, 330]} mouseThrough>
      <Counter
        name="box_yyb"
        image="image_yyb"
        icon="ui/icon/item_71.png"
        label="label_yyb"
        add
        at={[20, 14]}
        sample="5.2万"
      />
      <Counter
        name="box_diamond"
        image="image_diamond"
        icon="ui/icon/item_10.png"
        label="label_diamond"
        add
        at={[234, 14]}
        sample="8000"
      />
      <Ribbon title="商会宴席" y={72} centerX={0} />
      <CloseButton x={632} y={74} />
      <Box name="box_laba" at={[30, 176, 660, 56]}>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 660, 56]} />
        <Image skin="ui/hud/tu_laba.png" at={[12, 6, 44, 44]} />
        <Panel at={[64, 2, 584, 52]} direction="horizontal" mouseEnabled={false}>
          <RichText
            name="label_notice"
            look="white"
            fontSize={24}
            wordWrap={false}
            at={[10, 8]}
            sample="成员夏知行为宴会添加了帝王蟹美味值+150"
          />
        </Panel>
      </Box>
      <Box name="btn_record" at={[606, 240, 100, 110]}>
        <Image skin="ui/tongyong/night.png" at={[2, 0, 96, 110]} />
        <Image skin="ui/icon/wp_scroll.png" at={[14, 2, 72, 72]} />
        <Label look="white" fontSize={24} align="center" text="记录" at={[0, 72, 100, 36]} />
      </Box>
      <Button name="btn_tip" skin="help" at={[18, 240]} visible={false} />
    </Box>
  </Page>
);
