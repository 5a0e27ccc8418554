import { Box, Button, CloseArea, CloseHint, Image, Label, Page, RichText } from '../kit';

/** An artist tells how a closed feature opens. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/head.png" at={[24, 420, 230, 230]} />
    <Image skin="ui/icon/npc_yi.png" at={[34, 430, 210, 206]} />
    <Box name="box_tip" at={[234, 360, 474, 370]} anchorX={0} anchorY={0.5}>
      <Image skin="ui/tongyong/bubble.png" at={[0, 0, 474, 370]} mouseEnabled />
      <RichText
        name="label_desc0"
        align="center"
        leading={8}
        wordWrap
        at={[48, 28, 400, 104]}
        sample={'只要再投资30元就可升至VIP5,\n即可使用该功能'}
      />
      <Label
        name="label_desc1"
        look="soft"
        align="center"
        wordWrap
        at={[44, 140, 408, 76]}
        sample="达到VIP5或星光区开启该功能"
      />
      <Button name="btn_1" label="前 往" at={[138, 236]} width={220} />
    </Box>
    <CloseHint />
  </Page>
);
