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
    <Image name="image_logo" skin="ui/groupIcon/jt_logo1.png" at={[230, 470, 260, 260]} />
    <Label name="label_name" look="white" fontSize={44} align="center" at={[110, 736, 500, 60]} sample="星河商会" />
    <Label
      name="label_desc"
      look="white"
      align="center"
      at={[60, 800, 600, 44]}
      text="快去邀请伙伴们加入，一起壮大商会吧！"
    />
    <CloseHint />
  </Page>
);
