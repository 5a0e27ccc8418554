import { Box, Button, Counter, Image, Input, Label, Popup } from '../kit';

/** The stamp comes down on the papers. */
const stamp = {
  fps: 30,
  tracks: {
    'box_seal.alpha': { 0: 0, 4: 1 },
    'box_seal.scale': { 0: 2.6, 10: [1, 'sineIn'], 13: 1.12, 16: 1, 36: 1 },
  },
} as const;

/** An artist's fans write down what their club is called. */
export default (
  <Popup title="创 建 后 援 会" width={640} animations={{ zhang: stamp }}>
    <Box height={510}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 572, 400]} />
      <Image skin="ui/houyuanhui/tu_yingyuanbang1.png" at={[36, 24, 90, 150]} angle={-14} />
      <Image skin="ui/houyuanhui/tu_yingyuanbang4.png" at={[448, 2, 90, 150]} angle={14} />
      <Image skin="ui/tongyong/head.png" at={[206, 18, 160, 160]} />
      <Image name="imgae_head" skin="ui/icon/star_15.png" at={[218, 30, 136, 136]} />
      <Label name="txt_star_name" look="heading" align="center" at={[136, 180, 300, 52]} sample="洛依依" />
      <Label look="soft" align="center" text="给粉丝们的家起个名字吧（最多7个字）" at={[16, 234, 540, 44]} />
      <Input name="txt_name" align="center" maxChars={7} at={[106, 290, 360, 72]} sample="洛依依后援会" />
      <Box name="box_seal" at={[392, 216, 176, 176]} middle alpha={0}>
        <Image skin="ui/houyuanhui/tu_yinzhang.png" at={[0, 0, 176, 176]} />
      </Box>
      <Counter icon="ui/icon/item_1.png" label="txt_cost" colored at={[72, 430]} sample="免 费" />
      <Button name="btn_create" label="创 建" skin="pink" at={[290, 416]} />
    </Box>
  </Popup>
);
