import { Box, Button, CloseArea, CloseHint, Image, Label, Page } from '../kit';

/** An artist tells how a closed feature opens. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/icon/npc_yi.png" x={-20} y={440} width={330} height={330} />
    <Box name="box_tip" x={250} y={380} width={440} height={300} anchorX={0} anchorY={0.5}>
      <Image skin="ui/tongyong/bubble.png" x={0} y={0} width={440} height={300} mouseEnabled />
      <Label name="label_desc0" align="center" leading={8} wordWrap x={40} y={26} width={370} height={110} sample={'只要再投资30元就可升至VIP5,\n即可使用该功能'} />
      <Label name="label_desc1" look="soft" align="center" wordWrap x={40} y={136} width={370} height={60} sample="达到VIP5或星光区开启该功能" />
      <Button name="btn_1" label="前 往" x={115} y={200} width={220} />
    </Box>
    <CloseHint />
  </Page>
);
