/*
 * Lays out a window by hand on a page, with its own background, ribbon and close button inside
 * box_root.
 */
import { Box, CloseButton, Image, List, Page, Ribbon, View } from '../kit';

/**
 * Two samples for a list of four rows; the list comes after view_1 and begins at the same height,
 * 52.
 */
const ways = [
  { txt_name: '光盘机', lab_content: '每天自动生产光盘' },
  { txt_name: '商城', lab_content: '在音乐商城购买光盘' },
];

/** Where discs come from; the game sets the height. */
export default (
  <Page>
    <Box name="box_root" at={[40, 280, 640, 680]}>
      <Image name="image_bg0" skin="ui/tongyong/window.png" at={[0, 0, 640, 680]} mouseEnabled />
      <Image name="image_bg1" skin="ui/tongyong/inset.png" at={[24, 44, 592, 600]} />
      <View name="view_1" at={[16, 52, 608, 232]} />
      <List name="list" cell="component.HQTJ_TUI" columns={1} rows={4} gap={14} at={[40, 52]} sample={ways} />
      <Ribbon title="获 取 途 径" y={-52} centerX={0} />
      <CloseButton at={[584, -22]} />
    </Box>
  </Page>
);
