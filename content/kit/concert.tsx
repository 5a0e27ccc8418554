import { Box, Image } from './boxes';

const lamps = [70, 190, 305, 415, 530, 650];
/** The rows of the audience, from far to near: where they stand, and how large. */
const rows = [
  [-40, -50, 800, 400],
  [-90, 20, 900, 450],
  [-140, 110, 1000, 500],
] as const;

/** Beams that the game swings from the lamps of the stage. */
export const StageLights = () => (
  <Box name="box_lights" at={[0, 0, 720, 1280]} mouseEnabled={false}>
    {lamps.map((x, i) => (
      <Image
        name={`image_beam${i + 1}`}
        skin={`ui/luzhi/beam_${i % 3}.png`}
        at={[x, 66, 300, 1100]}
        anchorX={0.5}
        blendMode="add"
        angle={(360 - x) * 0.05}
        alpha={0.4}
      />
    ))}
  </Box>
);

/** The people before the stage, who jump to the beat. */
export const Audience = ({ y = 930 }: { y?: number }) => (
  <Box name="box_crowd" at={[0, y, 720, 520]} mouseEnabled={false}>
    {rows.map((at, i) => (
      <Image name={`image_crowd${i + 1}`} skin={`ui/luzhi/audience_${i + 1}.png`} at={at} />
    ))}
  </Box>
);
