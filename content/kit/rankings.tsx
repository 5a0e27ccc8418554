import { Image, View } from './boxes';
import type { SceneChild } from './jsx-runtime';
import { Label } from './texts';

const glow = { fps: 30, tracks: { 'image_my.alpha': { 0: 0.5, 20: 1, 40: 0.5 } } } as const;

interface RankRowProps {
  /** The name of the head beside the place, and whom it shows. */
  head?: string;
  picture?: string;
  /** Who it is and what he is ranked by. */
  children: SceneChild;
}

/** A place in a ranking, with light around the player's own. */
export const RankRow = ({ head = 'img_head', picture = 'head_3', children }: RankRowProps) => (
  <View width={692} height={126} animations={{ ani1: glow }}>
    <Image name="image_bg" skin="ui/tongyong/di_6_4.png" at={[0, 0, 692, 126]} />
    <Image name="image_my" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 692, 126]} visible={false} />
    <Image name="image_top" skin="ui/tongyong/tu_top1.png" at={[16, 30, 64, 64]} />
    <Label name="txt_rank" look="heading" fontSize={34} align="center" at={[8, 36, 82, 54]} />
    <Image skin="ui/tongyong/head.png" at={[94, 10, 106, 106]} />
    <Image name={head} skin={`ui/q_head/${picture}.jpg`} at={[103, 18, 88, 88]} />
    {children}
  </View>
);

/** The first places, medals for three of them, with what else their rows show. */
export const rankSamples = <More extends object>(
  count: number,
  more?: (rank: number) => More,
  [place, medal] = ['txt_rank', 'image_top'],
) =>
  Array.from({ length: count }, (_, i) => i + 1).map((rank) => ({
    [place]: rank > 3 ? `${rank}` : '',
    [medal]: rank > 3 ? { visible: false } : `ui/tongyong/tu_top${rank}.png`,
    image_bg: `ui/tongyong/di_6_${Math.min(rank, 4)}.png`,
    ...more?.(rank),
  }));

/** The words above the columns of a ranking. */
export const rankHeading = { look: 'white', color: '#ffe27a', align: 'center' } as const;
