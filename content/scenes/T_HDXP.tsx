import { Box, Button, CloseArea, CloseHint, Image, Label, Page, RichText, View } from '../kit';

/** A photo for the album, and what it helps. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[0, 110, 720, 720]} alpha={0.85} mouseEnabled={false} />
    <Image
      name="image_title"
      skin="ui/huodexiangpian/tu_hdxp.png"
      at={[120, 170, 480, 130]}
      mouseEnabled={false}
    />
    <Box at={[50, 300, 620, 740]} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 620, 740]} />
      <Label
        name="txt_province"
        look="heading"
        fontSize={42}
        align="center"
        at={[40, 30, 540, 60]}
        sample="东部海岸"
      />
      <View name="view_photo" view="component.TuJianT_XC1UI" at={[110, 100, 340, 290]} scale={1.18} />
      <Label
        name="txt_desc"
        look="soft"
        align="center"
        valign="top"
        wordWrap
        at={[50, 456, 520, 72]}
        sample="江上灯火连成一片，每一扇窗都有一首歌。"
      />
      <Box at={[120, 536, 380, 60]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 380, 60]} />
        <RichText name="txt_attr0" fontSize={30} align="center" at={[10, 4, 360, 50]} sample="声线 +160" />
        <RichText name="txt_attr1" at={[10, 60, 360, 50]} visible={false} />
        <Box name="box_eff0" at={[190, 30, 1, 1]} />
        <Box name="box_eff1" at={[190, 90, 1, 1]} />
      </Box>
      <Button name="btn_go" label="前往相册" width={240} at={[190, 616]} />
    </Box>
    <CloseHint />
  </Page>
);
