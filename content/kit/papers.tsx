/*
 * Lays out the inside of a newspaper sheet, from the frame to the rows of figures. `Newspaper`
 * draws the paper, its title and two lines, then whatever it is given; `FrontPage` and `Figures`
 * are blocks for that room and keep to the same column, 596 wide from x 44. `Figures` uses `Rise`
 * for the two rows that compare an old value with a new one.
 */
import { Box, Image } from './boxes';
import { Icon } from './game';
import type { SceneChild } from './jsx-runtime';
import { Label } from './texts';

/**
 * Has no slash at the end because `Rise` appends to the folder name itself: `_ty/tu_ss.png` leads
 * to `ui/ribaozhoubao_ty/tu_ss.png`, a second folder beside this one. Renaming this one moves
 * both.
 */
const FOLDER = 'ui/ribaozhoubao';
/**
 * Unlike `FOLDER` a complete path; it is drawn at 293 by 100 and at 596 by 92.
 */
const card = 'ui/tongyong/card.png';

/** A sheet of newsprint with the name of the paper on it. */
export const Newspaper = ({
  name,
  title,
  children,
  at = [14, 120, 692, 1010],
}: {
  /**
   * Goes to the outer box, the part that takes the mouse.
   */
  name: string;
  /**
   * Doubles as the file name of the title picture, so a new value needs a picture that fits 484 by
   * 95.
   */
  title: 'bt_rb' | 'bt_zb';
  /**
   * Drawn last, over the paper. The second line ends at y 153, so content should start below that,
   * as `FrontPage` does at 168.
   */
  children: SceneChild;
  at?: readonly [number, number, number, number];
}) => (
  <Box name={name} at={at} mouseEnabled>
    <Image skin={`${FOLDER}/tu_bz.png`} at={[0, 0, at[2], at[3]]} />
    <Image skin={`${FOLDER}/${title}.png`} at={[100, 40, 484, 95]} />
    <Image skin={`${FOLDER}/tu_xian.png`} at={[44, 142, 596, 5]} />
    <Image skin={`${FOLDER}/tu_xian.png`} at={[44, 151, 596, 2]} />
    {children}
  </Box>
);

/** The first page: a large picture, a headline, and columns below. */
export const FrontPage = ({ photo, headline }: { photo: string; headline: string }) => (
  <Box at={[44, 168, 596, 640]}>
    <Label look="heading" fontSize={44} color="#4a3524" align="center" text={headline} at={[0, 0, 596, 70]} />
    <Image skin={`${FOLDER}/${photo}.jpg`} at={[0, 84, 596, 340]} />
    {[0, 1, 2].map((i) => (
      <Image skin={`${FOLDER}/tu_wz.png`} at={[202 * i, 452, 190, 142]} />
    ))}
  </Box>
);

/** From one value to another, and by how much it has risen. */
const Rise = ({ title, id, y, samples }: { title: string; id: string; y: number; samples: string[] }) => (
  <Box at={[0, y, 596, 92]}>
    <Image skin={card} at={[0, 0, 596, 92]} />
    <Label look="soft" text={title} at={[22, 0, 104, 86]} />
    <Label name={`txt_${id}0`} align="center" at={[126, 0, 150, 86]} sample={samples[0]} />
    <Image skin="ui/tongyong/tu_you.png" at={[280, 26, 34, 34]} />
    <Label name={`txt_${id}1`} look="price" align="center" at={[318, 0, 150, 86]} sample={samples[1]} />
    <Image name={`image_${id}_up`} skin={`${FOLDER}_ty/tu_ss.png`} at={[472, 27]} />
    <Label name={`txt_${id}_add`} look="good" at={[508, 0, 78, 86]} sample={samples[2]} />
  </Box>
);

/** How the company has done: what both papers tell. */
export const Figures = ({ y }: { y: number }) => (
  <Box at={[44, y, 596, 400]}>
    {[
      ['钞票收入', 'txt_chaopiao', 'item_19', '288万'],
      ['音乐币收入', 'txt_yinyuebi', 'item_2', '12万'],
    ].map(([title, name, icon, sample], i) => (
      <Box at={[303 * i, 0, 293, 100]}>
        <Image skin={card} at={[0, 0, 293, 100]} />
        <Image skin={`ui/icon/${icon}.png`} at={[16, 14, 68, 68]} />
        <Label look="soft" text={title} at={[96, 8, 190, 40]} />
        <Label name={name} look="price" fontSize={32} at={[96, 44, 186, 46]} sample={sample} />
      </Box>
    ))}
    <Rise title="公司效益" id="xy" y={108} samples={['10.8万/小时', '12万/小时', '1.2万']} />
    <Rise title="公司能力" id="nl" y={208} samples={['4.2万', '4.5万', '2800']} />
    <Box at={[0, 308, 596, 92]}>
      <Image skin={card} at={[0, 0, 596, 92]} />
      <Icon picture="optical-disk" size={60} at={[18, 14]} />
      <Label look="soft" text="最佳唱片" at={[92, 0, 104, 86]} />
      <Label name="txt_record" look="price" align="right" at={[200, 0, 374, 86]} sample="夏天的风(200万)" />
    </Box>
  </Box>
);
