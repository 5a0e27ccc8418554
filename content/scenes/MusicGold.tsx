import { Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';

const middle = { anchorX: 0.5, anchorY: 0.5 } as const;

const shine = { auto: true, fps: 30, tracks: { 'img_rays.angle': [[0, 0], [600, 360]] } } as const;
const appear = {
  fps: 30,
  tracks: {
    'box_record.scale': [[0, 0.2], [14, 1, 'backOut']],
    'box_record.angle': [[0, -160], [14, 0, 'cubicOut']],
    'txt_title.alpha': [[0, 0], [10, 0], [16, 1]],
  },
} as const;

/** One of the records on offer is gold: it is shown before the choice begins. */
export default (
  <Page animations={{ ani1: appear, ani_rays: shine }}>
    <Image name="img_rays" skin="ui/tongyong/rays.png" x={-20} y={190} width={760} height={760} {...middle} />
    <Image skin="ui/tongyong/glow.png" x={120} y={330} width={480} height={480} />
    <Box name="box_record" x={220} y={430} width={280} height={280} {...middle}>
      <Image skin="ui/luzhi/tu_jinchangpian.png" x={0} y={0} width={280} height={280} />
      <Box name="box_gold" x={-20} y={-20} width={320} height={320} />
    </Box>
    <Label name="txt_title" look="title" text="金唱片诞生" align="center" x={60} y={810} width={600} height={60} />
    <CloseArea />
    <CloseHint />
  </Page>
);
