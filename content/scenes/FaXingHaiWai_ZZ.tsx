import { Box, Icon, Image, Label, Page, RichText } from '../kit';

/** A market waits for the record. */
export default (
  <Page>
    <Image skin="ui/luzhi_xzcd/tu_jq4_3.png" at={[-100, 200, 920, 760]} />
    <Box at={[40, 380, 640, 420]}>
      <Image skin="ui/faxinghaiwai/postcard.png" at={[0, 0, 640, 420]} />
      <Image name="image_market" skin="ui/faxinghaiwai/tu_sc2.png" at={[16, 16, 608, 372]} />
      <Image name="image_cpIcon" skin="ui/icon/cp_24.jpg" at={[216, 70, 208, 208]} />
      <Image skin="ui/tongyong/pzk_yr5.png" at={[208, 62, 224, 224]} />
      <Icon picture="fire" at={[70, 190]} size={130} />
      <Icon picture="fire" at={[440, 190]} size={130} />
      <RichText
        night={[130, 308, 380, 64]}
        name="label_cpName"
        fontSize={32}
        align="center"
        at={[140, 312, 360, 54]}
        sample="霓虹心跳"
      />
    </Box>
    <Label look="title" fontSize={64} text="市 场 火 爆 ！" align="center" at={[0, 250, 720, 110]} />
    <Label look="white" fontSize={30} text="当地歌迷早已翘首以盼" align="center" at={[0, 820, 720, 60]} />
  </Page>
);
