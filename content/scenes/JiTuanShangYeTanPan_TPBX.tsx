import { Box, Digits, Image, Label, Page, Row } from '../kit';

/** Both sides shake their fists, three times, until they show what they have. */
const shake = (way: number) =>
  Object.fromEntries(
    Array.from({ length: 11 }, (_, i) => [6 * i, i % 2 ? [way * 60, 'sineOut'] : 0]),
  ) as Record<number, number>;

/** A hand of the negotiation. */
export default (
  <Page
    animations={{
      ani_throw: { fps: 24, tracks: { 'img_me.dy': shake(-1), 'img_robot.dy': shake(1) } },
      ani_win: {
        fps: 24,
        tracks: {
          'image_result.scale': { 0: 0.2, 7: [1.15, 'backOut'], 10: 1 },
          'img_me.scale': { 0: 1, 6: [1.2, 'backOut'], 14: 1.1 },
          'image_guang.angle': { 0: 0, 14: 30 },
        },
      },
      ani_draw: { fps: 24, tracks: { 'image_result.scale': { 0: 0.2, 7: [1.1, 'backOut'], 10: 1 } } },
      ani_lose: {
        fps: 24,
        tracks: {
          'image_result.scale': { 0: 1.8, 6: [1, 'sineIn'] },
          'img_me.angle': { 0: 0, 3: -10, 6: 10, 9: -6, 12: 0 },
          'img_me.scale': { 0: 1, 12: 0.86 },
        },
      },
    }}
  >
    <Row at={[0, 600, 720, 70]} justify="center" gap={14}>
      <Label look="white" fontSize={36} text="第" width={44} align="center" />
      <Digits name="clip_count" font="big" value="3" align="center" width={60} height={60} />
      <Label look="white" fontSize={36} text="局" width={44} align="center" />
    </Row>
    <Label look="white" fontSize={28} align="center" text="对手" at={[260, 206, 200, 44]} />
    <Image name="img_robot" skin="ui/icon/wp_white-question-mark.png" at={[230, 256, 260, 260]} middle />
    <Image name="image_guang" skin="ui/tongyong/rays.png" at={[60, 610, 600, 600]} middle visible={false} />
    <Image name="img_me" skin="ui/jituan_tp/tu_qt0.png" at={[230, 780, 260, 260]} middle />
    <Label look="white" fontSize={28} align="center" text="我方" at={[260, 1056, 200, 44]} />
    <Box name="box_result" at={[0, 570, 720, 130]}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 720, 130]} />
      <Image name="image_result" skin="ui/jituan_tp/tu_cg.png" at={[150, 0, 420, 130]} middle />
    </Box>
  </Page>
);
