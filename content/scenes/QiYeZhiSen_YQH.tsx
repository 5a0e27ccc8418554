import { Box, Image, Label, Page } from '../kit';

const fly = {
  fps: 30,
  tracks: { 'img_letter.scale': [[0, 1], [5, 1.2, 'sineOut'], [15, 0.2, 'sineIn']], 'img_letter.dy': [[0, 0], [15, -420, 'sineIn']], 'img_letter.alpha': [[0, 1], [12, 1], [15, 0]] },
} as const;

/** The invitation is on its way. */
export default (
  <Page animations={{ ani1: fly }}>
    <Image name="img_letter" skin="ui/icon/wp_love-letter.png" x={260} y={440} width={200} height={200} anchorX={0.5} anchorY={0.5} />
    <Label name="txt_sending" look="white" fontSize={34} text="邀请函发送中…" align="center" x={0} y={680} width={720} height={60} />
    <Box name="box_success" x={0} y={670} width={720} height={84} visible={false}>
      <Image skin="ui/tongyong/band.png" x={0} y={0} />
      <Label look="white" fontSize={34} color="#9cff7a" text="发送成功！" align="center" x={0} y={0} width={720} height={84} />
    </Box>
  </Page>
);
