import { Box, Button, Image, List, Page } from '../kit';
import { PhotoGains } from '../kit/photos';

/** The chest trembles, jumps and springs open. */
const open = {
  fps: 30,
  labels: { box_close: 0, box_open: 30, end: 56 },
  tracks: {
    'image_box.angle': { 0: 0, 6: -5, 12: 5, 18: -8, 24: 8, 30: 0 },
    'image_box.scale': { 0: 1, 26: 0.9, 31: [1.12, 'backOut'], 40: 1, 56: 1 },
  },
} as const;

/** A chest full of pieces of photos. */
export default (
  <Page animations={{ xc: open }}>
    <Box name="box_bx" at={[180, 880, 360, 290]} mouseEnabled>
      <Image name="image_box" skin="ui/baoxiang/tu_bx2.png" at={[50, 20, 260, 260]} middle />
    </Box>
    <Box name="box_reward" at={[0, 40, 720, 860]} middle mouseThrough>
      <Image skin="ui/tongyong/rays.png" at={[0, 60, 720, 720]} alpha={0.7} />
      <Image skin="ui/huodexiangpian/tu_hdxp.png" at={[120, 0, 480, 120]} />
      <Box name="box_list" at={[-5, 126, 720, 580]} mouseThrough>
        <List name="list" cell="component.TuJianT_XC1UI" repeatX={2} at={[25, 0, 680, 580]} sample={4} />
      </Box>
      <PhotoGains x={60} y={730} />
    </Box>
    <Button name="btn_close" label="收 下" skin="green" at={[250, 1180]} />
  </Page>
);
