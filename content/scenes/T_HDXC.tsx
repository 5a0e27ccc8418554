import { Box, Button, Image, Label, Page, RichText, View } from '../kit';

/** The chest shakes and opens, and the photo rises out of it. */
const open = {
  fps: 30,
  labels: { box_close: 0, box_open: 16, end: 34 },
  tracks: {
    'image_box.angle': { 0: 0, 4: -6, 8: 6, 12: -4, 16: 0 },
    'image_box.scale': { 0: 1, 13: 0.92, 17: [1.1, 'backOut'], 22: 1 },
    'box_photo.scale': { 0: 0, 16: 0, 30: [1, 'backOut'] },
    'box_photo.dy': { 0: 420, 16: 420, 30: [0, 'cubicOut'] },
    'box_photo.alpha': { 0: 0, 16: 0, 20: 1, 34: 1 },
  },
} as const;

/** A chest with a piece of a photo, or with money for one that the player has already. */
export default (
  <Page animations={{ ani_open: open }}>
    <Box name="box_eff" at={[360, 920, 1, 1]} mouseEnabled={false} />
    <Image name="image_box" skin="ui/baoxiang/tu_bx2.png" at={[210, 790, 300, 300]} middle />
    <Box name="box_next" at={[560, 980, 130, 130]} visible={false} />
    <Box name="box_photo" at={[130, 250, 460, 400]}>
      <Image skin="ui/tongyong/rays.png" at={[-50, -80, 560, 560]} alpha={0.8} />
      <View name="view_photo" view="component.TuJianT_XC1UI" at={[26, 10]} scale={1.2} />
    </Box>
    <Box name="box_attr" at={[80, 660, 560, 64]}>
      <RichText
        night={[0, 0, 560, 60]}
        name="txt_attr"
        align="center"
        at={[16, 0, 528, 58]}
        sample="全部艺人创作属性30(+15)"
      />
    </Box>
    <Box name="box_money" at={[80, 660, 560, 64]} visible={false}>
      <Label
        night={[0, 0, 560, 60]}
        name="txt_money"
        align="center"
        at={[16, 0, 528, 58]}
        sample="已获得碎片转化为     200"
      />
      <Image name="image_money" skin="ui/icon/item_1.png" at={[360, 4, 52, 52]} />
    </Box>
    <Button name="btn_close" label="收 下" skin="green" at={[250, 1130]} />
  </Page>
);
