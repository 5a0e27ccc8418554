/*
 * Sends a letter flying off, with a success band that starts hidden over the same place as the
 * sending text.
 */
import { Box, Image, Label, Page } from '../kit';

/**
 * Half a second in all: the letter swells to 1.2, then shrinks as it rises by 420, and fades just
 * in the last three frames.
 */
const fly = {
  fps: 30,
  tracks: {
    'img_letter.scale': { 0: 1, 5: [1.2, 'sineOut'], 15: [0.2, 'sineIn'] },
    'img_letter.dy': { 0: 0, 15: [-420, 'sineIn'] },
    'img_letter.alpha': { 0: 1, 12: 1, 15: 0 },
  },
} as const;

/** The invitation is on its way. */
export default (
  <Page animations={{ ani1: fly }}>
    <Image name="img_letter" skin="ui/icon/wp_love-letter.png" at={[260, 440, 200, 200]} middle />
    <Label
      name="txt_sending"
      look="white"
      fontSize={34}
      text="邀请函发送中…"
      align="center"
      at={[0, 680, 720, 60]}
    />
    <Box name="box_success" at={[0, 670, 720, 84]} visible={false}>
      <Image skin="ui/tongyong/band.png" at={[0, 0]} />
      <Label
        look="white"
        fontSize={34}
        color="#9cff7a"
        text="发送成功！"
        align="center"
        at={[0, 0, 720, 84]}
      />
    </Box>
  </Page>
);
