/*
 * Lays out the popup that closes a fight between two companies: a large result picture on top, the
 * two sides facing each other, a line of text and a row of three buttons. Both sides come from one
 * helper, so they differ only in name suffix, position, head and sample name. Winning and losing
 * have separate animation names but share one motion.
 */
import { Box, Button, Image, Label, Popup, Row, Stack } from '../kit';

/**
 * Frames count at 30 per second, so the result picture grows from 0.3 to 1.12 in a third of a
 * second and settles at 1 after half a second. A change here alters both ani_win and ani_lose.
 */
const arrive = {
  fps: 30,
  tracks: { 'img_result.scale': { 0: 0.3, 10: [1.12, 'sineOut'], 15: 1 } },
} as const;

/**
 * The suffix keeps names unique: '0' gives img_head0, txt_name0 and txt_force0. The second side
 * starts at 322 and ends at 572, exactly the 640 width less 34 padding on either side.
 */
const side = (end: string, x: number, head: string, force: string) => (
  <Box at={[x, 0, 250, 230]}>
    <Image skin="ui/tongyong/head.png" at={[65, 0, 120, 120]} />
    <Image name={`img_head${end}`} skin={`ui/q_head/${head}.jpg`} at={[74, 8, 102, 102]} />
    <Label name={`txt_name${end}`} align="center" at={[0, 128, 250, 44]} sample={force} />
    <Label
      name={`txt_force${end}`}
      look="soft"
      align="center"
      at={[0, 176, 250, 40]}
      sample="总能力：12.8万"
    />
  </Box>
);

/** How a fight with another company has ended. */
export default (
  <Popup
    width={640}
    padding={[170, 34, 44, 34]}
    close="beside"
    animations={{ ani_win: arrive, ani_lose: arrive }}
  >
    <Box at={[40, -60, 560, 220]}>
      <Image name="img_glow" skin="ui/tongyong/glow.png" at={[30, -130, 500, 480]} alpha={0.8} />
      <Image name="img_result" skin="ui/shangyeyanchu1/tu_cg.png" at={[110, 60, 340, 130]} middle />
    </Box>
    <Stack height={230}>
      {side('0', 0, 'lead_1', '星辰唱片')}
      <Image skin="ui/laobanshi/tu_vs.png" at={[232, 20]} />
      {side('1', 322, 'head_5', '橙子娱乐')}
    </Stack>
    <Label name="txt_desc" align="center" wordWrap leading={6} height={90} sample="恭喜你成功击败对手" />
    <Row name="box_lose" justify="center" gap={20} height={90}>
      <Button name="btn_tutor" label="导 师" skin="small_blue" />
      <Button name="btn_star" label="艺 人" skin="small" />
      <Button name="btn_group" label="商 会" skin="small_blue" />
    </Row>
  </Popup>
);
