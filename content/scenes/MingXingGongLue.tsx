/*
 * Builds a screen with two phases in the same area: box_start, where an artist is chosen and
 * possible rewards are listed, and box_game, where a grid of papers covers box_piece. The second
 * starts hidden, as do box_none, box_reward and btn_back. Several of these are alternatives in one
 * place, such as btn_back and btn_chose_star, so showing one requires hiding the other. box_eff
 * comes last to lie above everything, and takes no mouse input so that the buttons beneath stay
 * usable.
 */
import { Box, Button, Digits, Image, ItemCell, Label, List, MoneyBar, RichText, Screen, View } from '../kit';

/**
 * Ends with a slash, so file names are appended directly.
 */
const folder = 'ui/mingxinggonglue/';
const night = 'ui/tongyong/night.png';
const card = 'ui/tongyong/card.png';
/**
 * Side of a square paper. Six across make 690, which leaves 15 on either side of the 720 wide
 * screen; five down make 575. A larger cell would no longer fit the width.
 */
const CELL = 115;
/**
 * Left and top of the grid in screen coordinates. The grid's elements are children of box_game,
 * which itself starts at 176, so each of them subtracts 176 from the top: 400 - 176 = 224. Moving
 * box_game means changing that number in the tray, in box_piece and in the papers, or they drift
 * apart. The tray begins another 14 higher, at 210, to leave a rim around the papers.
 */
const GRID = [15, 400] as const;
/**
 * Five rows by six columns give 30 papers. Names count from zero but picture files from one:
 * gird_4_5 shows tu_gz5_6.jpg at x 15 + 115 * 5 = 590 and y 224 + 115 * 4 = 684. The sizes of the
 * tray and box_piece repeat 5 and 6 as plain numbers, so a longer list here needs those changed
 * too. box_piece is declared before the papers and therefore lies under them, which lets a removed
 * paper reveal what it holds.
 */
const [rows, columns] = [
  [0, 1, 2, 3, 4],
  [0, 1, 2, 3, 4, 5],
];

/** Whom the game is about, and his presents under their papers. */
export default (
  <Screen
    money={[
      <MoneyBar at={[16, 12]} />,
      <Label look="title" text="艺人攻略" at={[24, 78, 250, 80]} />,
      <Button name="image_tip" skin="help" at={[270, 82]} />,
      <Button name="image_tq" skin={`${folder}tu_tqyjh2.png`} at={[360, 76, 82, 82]} />,
    ]}
    background={`${folder}bg_yigui.jpg`}
  >
    <Box name="box_start" at={[0, 176, 720, 880]} mouseThrough>
      <Image skin="ui/tongyong/rays.png" at={[70, -30, 580, 580]} alpha={0.65} mouseEnabled={false} />
      <Box name="box_star" at={[0, 0, 720, 700]} mouseThrough>
        <Image name="image_ava" skin="" at={[360, 520, 1, 1]} />
        <Box name="box_double" at={[24, 440, 140, 50]}>
          <Image skin={`${folder}tu_shuang.png`} at={[0, 0, 130, 46]} />
        </Box>
        <Image skin={card} at={[30, 528, 660, 160]} />
        <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[46, 546, 116, 116]} />
        <Image name="image_head" skin="ui/icon/star_5.png" at={[54, 554, 100, 100]} />
        <RichText name="txt_name" look="heading" at={[180, 540, 250, 52]} sample="洛依依" />
        <Image name="image_label0" skin="ui/tongyong/tu_bq4.png" at={[496, 544, 84, 42]} />
        <Image name="image_label1" skin="ui/tongyong/tu_bq2.png" at={[588, 544, 84, 42]} />
        <RichText
          name="txt_introduce"
          look="soft"
          valign="top"
          at={[180, 596, 490, 80]}
          sample="出道即登顶的天籁嗓音，粉丝叫她“小太阳”。"
        />
      </Box>
      <Box name="box_none" at={[110, 180, 500, 330]} visible={false}>
        <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[180, 30, 140, 140]} mouseEnabled />
        <Image skin={night} at={[40, 196, 420, 64]} />
        <Label look="white" text="选择想要攻略的艺人" align="center" at={[40, 196, 420, 62]} />
      </Box>
      <Image skin={card} at={[30, 702, 660, 166]} />
      <Label look="soft" text="可能获得" at={[54, 710, 200, 40]} />
      {[0, 1, 2, 3, 4, 5].map((i) => (
        <ItemCell name={`view_item${i}`} size={92} at={[50 + 106 * i, 756]} />
      ))}
    </Box>
    <Box name="box_game" at={[0, 176, 720, 960]} visible={false} mouseThrough>
      <Image skin={night} at={[160, 90, 400, 60]} />
      <RichText
        name="txt_step"
        look="white"
        fontSize={28}
        align="center"
        at={[160, 90, 400, 58]}
        sample="还可撕掉12/16张"
      />
      <Image skin={`${folder}tu_pan.png`} at={[0, GRID[1] - 176 - 14, 720, 5 * CELL + 36]} />
      <Box name="box_piece" at={[GRID[0], GRID[1] - 176, 6 * CELL, 5 * CELL]} />
      {rows.map((row) =>
        columns.map((column) => (
          <View
            name={`gird_${row}_${column}`}
            at={[GRID[0] + CELL * column, GRID[1] - 176 + CELL * row, CELL, CELL]}
          >
            <Image
              name="image_paper"
              skin={`${folder}tu_gz${row + 1}_${column + 1}.jpg`}
              at={[0, 0, CELL, CELL]}
            />
          </View>
        )),
      )}
    </Box>
    <Box name="box_reward" at={[110, 1010, 500, 130]} visible={false}>
      <Image skin={card} at={[0, 0, 500, 130]} />
      <List
        name="list_reward"
        cell="component.MingXingGongLueT_WPKUI"
        direction="horizontal"
        columns={4}
        gap={8}
        at={[16, 8, 468, 112]}
        sample={4}
      />
    </Box>
    <Box name="box_bottom" at={[0, 1062, 720, 218]} mouseThrough>
      <Box name="box_end" at={[0, 0, 720, 218]} mouseThrough>
        <Box name="box_count" at={[0, 0, 720, 60]} mouseThrough>
          <Image skin={night} at={[150, 4, 420, 54]} />
          <RichText
            name="txt_count"
            look="white"
            align="center"
            at={[150, 4, 420, 52]}
            sample="今日还可进行2/3轮"
          />
        </Box>
        <Button name="btn_chose_star" label="选择艺人" skin="secondary" width={250} at={[90, 84]} />
        <Button name="btn_back" label="返 回" skin="secondary" width={250} at={[90, 84]} visible={false} />
        <Button name="btn_again" label="开 始" width={250} at={[380, 84]} />
      </Box>
    </Box>
    <Box name="box_multi" at={[580, 204, 130, 96]}>
      <Image skin={night} at={[0, 14, 126, 66]} />
      <Label look="white" fontSize={24} text="奖励" at={[14, 14, 50, 64]} />
      <Label look="white" color="#ffe27a" text="×" fontSize={32} at={[62, 14, 28, 62]} />
      <Digits name="font_multi" value="3" at={[88, 28]} />
    </Box>
    <Box name="box_eff" at={[0, 0, 720, 1280]} mouseEnabled={false} mouseThrough />
  </Screen>
);
