import { Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';

/** The strategy game can be about another artist. */
export default (
  <Page
    animations={{
      ani1: {
        fps: 30,
        tracks: {
          'box_star.scale': { 0: 0.3, 10: [1.08, 'sineOut'], 15: 1 },
          'image_light.angle': { 0: 0, 60: 40 },
          'box_info.dy': { 0: 200, 8: 200, 18: [0, 'backOut'] },
          'box_info.alpha': { 0: 0, 8: 0, 14: 1 },
        },
      },
    }}
  >
    <CloseArea />
    <Image
      name="image_light"
      skin="ui/tongyong/rays.png"
      at={[-20, 90, 760, 760]}
      middle
      alpha={0.9}
      mouseEnabled={false}
    />
    <Image skin="ui/mingrentiaozhan/tu_jiesuo.png" at={[70, 120, 580, 130]} mouseEnabled={false} />
    <Box name="box_star" at={[170, 270, 380, 520]} middle mouseThrough>
      <Image skin="ui/mingrentiaozhan/tu_kp.png" at={[0, 0, 380, 520]} />
      <Image skin="ui/tongyong/glow.png" at={[10, 50, 360, 420]} alpha={0.8} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[6, 6, 368, 506]} />
      <Image name="image_ava" skin="" at={[190, 480, 1, 1]} />
    </Box>
    <Box name="box_info" at={[50, 820, 620, 270]} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 620, 270]} />
      <Label name="txt_name" look="heading" fontSize={40} at={[40, 28, 260, 60]} sample="洛依依" />
      <Image name="image_label0" skin="ui/tongyong/tu_bq5.png" at={[316, 34, 92, 48]} />
      <Image name="image_label1" skin="ui/tongyong/tu_bq3.png" at={[420, 34, 92, 48]} />
      <Label
        name="txt_introduce"
        valign="top"
        wordWrap
        leading={6}
        at={[40, 100, 540, 76]}
        sample="出道即登顶的天籁嗓音，粉丝叫她“小太阳”。"
      />
      <Label look="price" text="艺人攻略已解锁对应目标艺人！" align="center" at={[40, 186, 540, 50]} />
    </Box>
    <CloseHint />
  </Page>
);
