/*
 * Lays out a dialogue with one box per side. Both boxes fill the same area, so one speaks at a
 * time, the left first. box_close1 covers them to take clicks anywhere, and btn_skip comes after
 * it so that it stays on top.
 */
import { Box, Button, Image, Label, Page } from '../kit';

const text = { fontSize: 28, leading: 8, valign: 'top', wordWrap: true } as const;
const sample = '董事长，欢迎回家！公司的第一步，就从寻找一位闪闪发光的艺人开始吧~';

/** Somebody who speaks, on his side of the screen. */
const Speaker = ({ side, name }: { side: 'left' | 'right'; name: string }) => {
  const isLeft = side === 'left';
  // Both portraits of a side share this place, so swapping them moves nothing. On the right, 416
  // plus 290 leaves the same margin of 14 as on the left.
  const portrait = { x: isLeft ? 14 : 416, y: 0, width: 290, height: 290 };
  return (
    <Box name={`box_${side}`} at={[0, 760, 720, 480]} visible={isLeft}>
      <Image name={`image_${side}`} skin="ui/icon/npc_5.png" {...portrait} />
      <Image name={`image_yg_${side}`} skin="ui/icon/yg_1.png" {...portrait} visible={false} />
      <Image skin="ui/tongyong/window.png" at={[20, 254, 680, 216]} />
      <Label name={name} {...text} at={[62, 290, 596, 150]} sample={isLeft ? sample : ''} />
      <Image skin="ui/tongyong/tu_xia.png" at={[634, 410]} />
    </Box>
  );
};

/** People talk over the city. */
export default (
  <Page>
    <Speaker side="left" name="lab_typer" />
    <Speaker side="right" name="lab_typer1" />
    <Box name="box_close1" at={[0, -160, 720, 1600]} mouseEnabled />
    <Button name="btn_skip" label="跳 过" skin="small_blue" at={[560, 690]} />
  </Page>
);
