import { Box, CloseHint, Image, Label, Page } from '../kit';

/** The new guild, announced. The page slides its parts in and closes by a tap anywhere. */
export default (
  <Page>
    <Image skin="ui/tongyong/rays.png" at={[-40, 240, 800, 800]} alpha={0.8} />
    <Image skin="ui/tongyong/night.png" at={[-30, 440, 780, 420]} />
    <Box name="box_title" at={[110, 340, 500, 96]}>
      <Image skin="ui/tongyong/ribbon.png" at={[0, 0, 500, 96]} />
      <Label look="title" align="center" text="创建成功" at={[0, 0, 500, 76]} />
    </Box>
    <Box name="box_logo" at={[-360, 484]} scale={2}>
      <Image name="image_logo" skin="ui/groupIcon/jt_logo1.png" at={[307, 0, 106, 106]} />
    </Box>
    <Label
      name="label_name"
      look="white"
      fontSize={44}
      align="center"
      anchorX={0.5}
      at={[111, 712, 500, 60]}
      sample="星河商会"
    />
    <Label
      name="label_desc"
      look="white"
      align="center"
      at={[151, 784, 418, 44]}
      text="快邀请伙伴们加入商会吧！"
    />
    <CloseHint x={0} width={720} align="center" centerX={undefined} />
  </Page>
);
