/*
 * Draws the places of a group, the heads of trainees and the signs of two genres. A place holds
 * the controls for all its states at once, and `who` decides which are visible at first: an
 * artist, an invitation or a price. Sizes and positions in a place are derived from `lead` and the
 * line `foot`, and its rhythm from `place`. Inner names stay the same from place to place, so each
 * place is a view of its own.
 */
import { Box, Image, View } from './boxes';
import { Button } from './buttons';
import type { PropertiesOf } from './controls';
import { NameAndAbility } from './game';
import { Label } from './texts';

/**
 * The folder of the skins that belong to places; the paths below are built on it.
 */
const stage = 'ui/tuantizhaoshengban';

/**
 * Whatever else a view accepts is passed on to the outer view after its own settings. An
 * `animations` given by the caller therefore replaces the playing one instead of adding to it.
 */
interface Options extends PropertiesOf<'View'> {
  /** Where in the group: it decides the instrument. */
  place: number;
  /** Leads stand in front, and are larger. */
  lead?: boolean;
  /** For the pictures of the workshop: an artist, or a free or locked place. */
  who?: number | 'free' | 'locked';
  /** Which corner of the room is left of it. */
  at: readonly [x: number, y: number];
}

/** A place in a group: an artist who plays, or an instrument in the light that waits for somebody. */
export const BandMember = ({ place, lead, who = 'free', at: [x, y], ...props }: Options) => {
  // Everything below is measured from this box, so another size moves the parts along with it.
  const [width, height] = lead ? [216, 300] : [172, 250];
  // The line where the name plate begins: 226 for a lead, 176 for the others. The 74 below it are
  // for the plate.
  const foot = height - 74;
  const head = lead ? 196 : 156;
  // Centres the portrait: 10 on each side for a lead, 8 for the others.
  const left = (width - head) / 2;
  // The edge of the square picture of the instrument.
  const own = lead ? 128 : 102;
  // One full swing. It grows by 3 with the place, so 0 takes 22 and 4 takes 34, and the members
  // drift apart instead of moving in step. Half of it is the turning point, which may be a
  // fraction: place 1 has 25 and turns at 12.5.
  const beat = 22 + 3 * place;
  // Tests the type and not the value, so an artist with the number 0 would count too.
  const isThere = typeof who === 'number';
  // Used twice: without a name it stands behind the box of the artist, and as `img_playing` it
  // lies in front of the portrait, where the track swings it. It ends 26 below `foot`, and place 1
  // is moved 14 to the right.
  const Instrument = ({ name }: { name?: string }) => (
    <Image
      name={name}
      skin={`${stage}/yq_${place}.png`}
      at={[(width - own) / 2 + (place === 1 ? 14 : 0), foot - own + 26, own, own]}
      middle
    />
  );
  // The three tracks run from the start, even for parts that are hidden, so a part that is shown
  // later is already moving. Their keys name the controls below and must change with them.
  return (
    <View
      at={[x, y, width, height]}
      animations={{
        play: {
          auto: true,
          tracks: {
            'image_star.dy': { 0: 0, [beat / 2]: [-6, 'sineInOut'], [beat]: [0, 'sineInOut'] },
            'img_playing.angle': { 0: -2, [beat / 2]: [3, 'sineInOut'], [beat]: [-2, 'sineInOut'] },
            'img_call.dy': { 0: 0, [beat / 2]: [-7, 'sineInOut'], [beat]: [0, 'sineInOut'] },
          },
        },
      }}
      {...props}
    >
      <Image name="image_bg" skin={`${stage}/tu_cy${lead ? 1 : ''}.png`} at={[0, 0, width, height]} />
      <Instrument />
      <Box name="box_view" at={[0, 0, width, height]} mouseEnabled>
        <Box name="box_add" at={[0, 0, width, foot]} visible={who === 'free'}>
          <Image
            name="img_call"
            skin={`${stage}/tu_call${place % 3}.png`}
            at={[width / 2 - 74, 14, 148, 68]}
          />
          <Image skin="ui/tongyong/plus.png" at={[width / 2 + own / 2 - 30, foot - 50, 56, 56]} />
        </Box>
        <Box name="box_info" at={[0, 0, width, height]} visible={isThere}>
          <Image
            name="image_star"
            skin={`ui/icon/star_${isThere ? who : 15}.png`}
            at={[left, foot - head + 10, head, head]}
          />
          <Instrument name="img_playing" />
          <Image skin="ui/tongyong/night.png" at={[4, foot, width - 8, 72]} />
          <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[0, foot - 4, width, 80]} />
          <NameAndAbility at={[12, foot + 1, width - 24]} />
        </Box>
      </Box>
      <Image
        name="image_type"
        skin={`${stage}/tu_${lead ? 'cw' : 'pt'}cy.png`}
        at={[width / 2 - 68, foot + 20, 136, 42]}
        visible={!isThere}
      />
      <Button
        name="btn_buy"
        skin="small_green"
        width={width - 20}
        at={[10, foot - 70]}
        visible={who === 'locked'}
      />
      <Box name="box_cost" at={[width / 2 - 58, foot - 62, 116, 50]} visible={who === 'locked'}>
        <Image skin="ui/icon/item_1.png" at={[0, 2, 46, 46]} />
        <Label name="label_cost" look="white" align="center" at={[46, 0, 66, 48]} sample="100" />
      </Box>
    </View>
  );
};

/** A head in a row of trainees, or the sign of a free place. */
export const TraineeHead = ({ size = 84, ...props }: PropertiesOf<'View'> & { size?: number }) => (
  <View width={size} height={size} {...props}>
    <Image skin="ui/tongyong/wpk_3.png" at={[0, 0, size, size]} />
    <Image name="img_head" skin="ui/icon/star_14.png" at={[5, 5, size - 10, size - 10]} />
    <Image
      name="image_mask"
      skin="ui/tongyong/veil.png"
      at={[0, 0, size, size]}
      alpha={0.5}
      visible={false}
    />
  </View>
);

/** The two genres of a group. */
export const Genres = ({ at: [x, y], size = 92 }: { at: readonly [x: number, y: number]; size?: number }) => (
  <>
    {[0, 1].map((i) => (
      <Image
        name={`image_style${i}`}
        skin={`ui/tongyong/tu_bq${i ? 7 : 5}.png`}
        at={[x + (size + 8) * i, y, size, size * 0.48]}
      />
    ))}
  </>
);
