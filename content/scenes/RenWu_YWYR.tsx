/*
 * Lets the player pick artists for a target, filtered by four tabs, and confirm with one button.
 * The tabs have empty labels; two genre pictures laid over each tab take their place, so the order
 * of pairs must follow the order of the tabs. view_empty starts hidden over the area of the list.
 */
import { Box, Button, CloseButton, Image, List, Page, Ribbon, RichText, Sheet, Tabs } from '../kit';

/**
 * The pictures lie above the tabs and ignore the mouse, so a tap on one still reaches the tab
 * below. Tab 1, for example, has its pictures at 96 + 140 + 18 = 254.
 */
const genre = (number: number, x: number, y: number) => (
  <Image skin={`ui/tongyong/tu_bq${number}.png`} at={[x + 18, y, 64, 34]} mouseEnabled={false} />
);
/** What the artists of each tab sing: ancient style and ACG, folk and hip-hop, rock and dance, pop and R&B. */
const pairs = [
  [8, 1],
  [4, 7],
  [6, 3],
  [5, 2],
];

/** Whom the paparazzi shall follow. */
export default (
  <Page>
    <Sheet at={[16, 220, 688, 850]} />
    <Ribbon title="选 择 目 标" at={[140, 182]} width={440} />
    <CloseButton at={[648, 198]} />
    <Box name="box_root" at={[0, 0, 720, 1280]} mouseThrough>
      <Tabs name="tab_style" labels={['', '', '', '']} at={[80, 320, 552, 96]} />
      {pairs.map(([first, second], i) => [genre(first, 96 + 140 * i, 333), genre(second, 96 + 140 * i, 369)])}
      <Image name="image_pj" skin="ui/renwu/tu_tuijian.png" at={[151, 298, 76, 38]} mouseEnabled={false} />
      <Image skin="ui/tongyong/inset.png" at={[40, 428, 640, 440]} />
      <List
        name="list_star"
        cell="component.RenWuT_YWYRUI"
        repeatX={3}
        spaceX={14}
        spaceY={12}
        at={[70, 440, 584, 416]}
        sample={7}
      />
      <Box name="view_empty" at={[40, 540, 640, 200]} visible={false} />
      <RichText
        name="lab_tip"
        align="center"
        fontSize={26}
        at={[60, 880, 600, 44]}
        sample="还需上阵5/5个SSR以上的艺人"
      />
      <Button name="btn_add" label="确 定" at={[250, 936]} />
    </Box>
  </Page>
);
