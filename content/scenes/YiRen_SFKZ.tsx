/*
 * Explains in a popup which type beats which. The first view sets three types in a triangle joined
 * by arrows; the second, hidden at first, shows a fourth type above the same three in a row. Both
 * views draw from one list.
 */
import { Box, Button, Image, Label, Popup, Row } from '../kit';

/** Each beats the next, and the last one the first. */
const identities = [
  { name: '演唱', x: 216, y: 0 },
  { name: '舞蹈', x: 402, y: 268 },
  { name: '演奏', x: 30, y: 268 },
];
/**
 * Arrow i leads from identity i to the next, so both lists must keep the same order: 0 to 1 runs
 * down to the right, 1 to 2 left, 2 to 0 up to the right.
 */
const arrows = [
  { angle: 55, x: 376, y: 146 },
  { angle: 180, x: 260, y: 306 },
  { angle: -55, x: 144, y: 146 },
];

/**
 * Picture numbers start at 1, so index 0 loads tu_sf_1. The position is passed in because the
 * second view uses x 46, 216 and 386 instead.
 */
const Identity = ({ i, x, y }: { i: number; x: number; y: number }) => (
  <Box at={[x, y, 140, 150]}>
    <Image skin={`ui/tongyong/tu_sf_${i + 1}.png`} at={[20, 0, 100, 100]} />
    <Label fontSize={28} text={identities[i].name} align="center" at={[0, 104, 140, 42]} />
  </Box>
);

/** Which kind of artist has the upper hand over which. */
export default (
  <Popup title="类 型 克 制" width={640}>
    <Box height={440}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 572, 440]} />
      <Box name="box_pt" at={[0, 8, 572, 424]}>
        {identities.map(({ x, y }, i) => (
          <Identity i={i} x={x} y={y} />
        ))}
        {arrows.map(({ angle, x, y }) => (
          <Image
            skin="ui/tongyong/tu_you.png"
            angle={angle}
            anchorX={0.5}
            anchorY={0.5}
            at={[x, y, 52, 52]}
          />
        ))}
        <Image name="image_shadow" skin="ui/yiren_kezhi/tu_kz_1.png" at={[236, 176, 100, 100]} />
      </Box>
      <Box name="box_qn" at={[0, 8, 572, 424]} visible={false}>
        <Image skin="ui/tongyong/tu_sf_4.png" at={[216, 20, 140, 140]} />
        <Label look="heading" text="全能克制其他所有类型" align="center" at={[0, 176, 572, 48]} />
        {identities.map((_, i) => (
          <Identity i={i} x={46 + 170 * i} y={252} />
        ))}
      </Box>
    </Box>
    <Row justify="center">
      <Button name="btn_sure" label="知 道 了" />
    </Row>
  </Popup>
);
