/*
 * Lays out a page that announces invitations: an envelope, a sentence split around a picture, and
 * two buttons. Its one animation, ani1, reaches the envelope and that picture by their names.
 */
import { Box, Button, Icon, Image, Label, Page, Ribbon } from '../kit';

/**
 * Each track key joins a node's name and a property, so renaming a node must rename its tracks.
 * The picture stays at scale 0 until frame 10, when the envelope has nearly settled.
 */
const appear = {
  fps: 30,
  tracks: {
    'img_letter.dy': { 0: 60, 12: [0, 'backOut'] },
    'img_letter.alpha': { 0: 0, 6: 1 },
    'img_invest_count.scale': { 0: 0, 10: 0, 20: [1, 'backOut'] },
  },
} as const;

/** So many invitations have come that somebody should look at them. */
export default (
  <Page animations={{ ani1: appear }}>
    <Image skin="ui/tongyong/rays.png" at={[30, 240, 660, 660]} alpha={0.7} />
    <Image skin="ui/tongyong/window.png" at={[70, 430, 580, 480]} mouseEnabled />
    <Ribbon title="邀 请 函" width={420} at={[150, 394]} />
    <Icon name="img_letter" picture="incoming-envelope" size={180} at={[270, 500]} middle />
    <Box at={[90, 676, 540, 100]}>
      <Label look="heading" align="right" text="艺人收到了" at={[0, 0, 216, 100]} />
      <Image name="img_invest_count" skin="ui/yirendongtai/tu_zi3.png" at={[212, -6, 120, 110]} middle />
      <Label look="heading" text="份活动邀请" at={[330, 0, 216, 100]} />
    </Box>
    <Button name="btn_sure" label="去看看" at={[250, 788]} />
    <Button name="btn_close_0" skin="close" at={[604, 400]} />
  </Page>
);
