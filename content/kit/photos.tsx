import { Box, Image } from './boxes';
import { RichText } from './texts';

/** Photos come in so many pieces, in so many columns. */
const layouts = [
  [3, 3],
  [4, 2],
  [6, 3],
  [8, 4],
];

/** Pieces in rows that cover a photo until they are found. */
export const PhotoCovers = ({ at }: { at: readonly [x: number, y: number, width: number, height: number] }) =>
  layouts.map(([count, columns]) => {
    const [width, height] = [at[2] / columns, at[3] / (count / columns)];
    return (
      <Box name={`box_mask${count}`} at={at} visible={count === 6}>
        {Array.from({ length: count }, (_, i) => (
          <Image
            name={`image_mask_${count}_${i}`}
            skin="ui/xiangpian/tu_suipian.png"
            at={[width * (i % columns), height * Math.floor(i / columns), width, height]}
            sample={{ visible: i % 4 === 0 }}
          />
        ))}
      </Box>
    );
  });

const attributes = ['声线', '舞蹈', '创作', '音准', '魅力'];

/** What all photos add to each attribute, on dark glass. */
export const PhotoGains = ({ x, y }: { x: number; y: number }) => (
  <Box at={[x, y, 600, 146]}>
    <Image skin="ui/tongyong/night.png" at={[0, 0, 600, 146]} />
    {attributes.map((name, i) => (
      <RichText
        name={`label_attr${i}`}
        look="white"
        align="center"
        wordWrap={false}
        at={[i < 4 ? 10 + 290 * (i % 2) : 155, 6 + 44 * Math.floor(i / 2), 290, 46]}
        sample={`${name}：1280<span style='color:#98ff6f'>(+15)</span>`}
      />
    ))}
  </Box>
);
