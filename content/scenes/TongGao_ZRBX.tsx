/*
 * Presents the chosen tutor and three artists, then their ability. In the cx animation the faces
 * grow until frame 12, and box_force is held at scale 0 until that same frame, so the number
 * appears only once the faces stand. The rays turn on until frame 60, two seconds in.
 */
import { BigNumber, Box, CloseArea, CloseHint, Image, Label, Page, Ribbon } from '../kit';

/**
 * A portrait set 12 inside its frame on each side: size 200 leaves 176 for the picture. Only the
 * portrait carries the name; the frame has none.
 */
const face = (name: string, skin: string, x: number, y: number, size: number) => (
  <>
    <Image skin="ui/tongyong/head.png" at={[x, y, size, size]} />
    <Image name={name} skin={skin} at={[x + 12, y + 12, size - 24, size - 24]} />
  </>
);

/** The lineup of the day has been chosen. */
export default (
  <Page
    animations={{
      cx: {
        fps: 30,
        tracks: {
          'box_faces.scale': { 0: 0.2, 12: [1, 'backOut'] },
          'box_faces.alpha': { 0: 0, 6: 1 },
          'box_force.scale': { 0: 0, 12: 0, 24: [1, 'backOut'] },
          'img_rays.angle': { 0: 0, 60: 40 },
        },
      },
    }}
  >
    <CloseArea />
    <Image name="img_rays" skin="ui/tongyong/rays.png" at={[-40, 200, 800, 800]} middle alpha={0.8} />
    <Box name="box_faces" at={[0, 320, 720, 520]} middle mouseThrough>
      <Ribbon title="阵 容 亮 相" width={440} at={[140, -30]} />
      {face('image_tutor', 'ui/icon/daoshi_7.png', 260, 90, 200)}
      {[15, 20, 9].map((artist, i) =>
        face(`image_star${i}`, `ui/icon/star_${artist}.png`, 60 + 210 * i, 310, 180),
      )}
    </Box>
    <Box name="box_force" at={[110, 850, 500, 120]} middle mouseThrough>
      <Label night={[0, 10, 500, 100]} color="#ffe27a" fontSize={32} text="通告能力" at={[40, 10, 160, 98]} />
      <BigNumber name="clip" value="6.8万" at={[196, 24, 290, 70]} />
    </Box>
    <CloseHint />
  </Page>
);
