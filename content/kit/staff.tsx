/*
 * Builds the parts that show a member of staff: points of action, skills, a tile for lists and a
 * large card. Each is a function from a place or size to scene elements, and positions inside are
 * worked out from that size. The card puts the points and the skills into itself, while the tile
 * stands alone. Alternatives such as two or four skills, and marks such as the lock, are all
 * present from the start, with the less usual ones invisible.
 */
import { Box, Image, View } from './boxes';
import type { PropertiesOf } from './controls';
import { ArtistStars, Badge } from './game';
import { Label, RichText } from './texts';

/**
 * Keeps the strip of four pictures on a whole pixel when the line height is a fraction: 50.5 gives
 * 11.5, which becomes 11.
 */
const { floor } = Math;

/** The figure of somebody is drawn from the upper left of its place: in a scene this still picture shows how. */
export const figureSample = (x: number, y: number, who = 14, scale = 1) => ({
  skin: `effect/yuangong/yg_${who}/20001.png`,
  x,
  y,
  width: 260 * scale,
  height: 330 * scale,
});

/** Points of action: those that are left shine. */
export const Actions = ({ x, y, gap = 43 }: { x: number; y: number; gap?: number }) => (
  <>
    {[0, 1, 2, 3, 4].map((i) => (
      <Image
        name={`image_action${i}`}
        skin={`ui/tongyong/tu_ax${i < 3 ? 2 : ''}.png`}
        at={[x + gap * i, y, 40, 40]}
      />
    ))}
  </>
);

/** A skill with its name and what it does, in a line. */
const SkillLine = ({ i, width, height }: { i: number; width: number; height: number }) => {
  // Leaves at least 4 above and below the picture in low lines: a height of 50 gives 42, while 64
  // and 76 both stop at 52. The picture stays centred on x 38 whatever its size, and its frame is
  // 4 larger on each side.
  const icon = Math.min(52, height - 8);
  return (
    <View name={`view_skill${i}`} at={[0, (height + 6) * i, width, height]}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, width, height]} />
      <Image
        name="image_icon"
        skin={`ui/yuangong/jn_${i + 1}.png`}
        at={[38 - icon / 2, (height - icon) / 2, icon, icon]}
      />
      <Image
        name="image_frame"
        skin="ui/tongyong/tu_jnk4.png"
        at={[34 - icon / 2, (height - icon) / 2 - 4, icon + 8, icon + 8]}
      />
      <Label
        name="txt_name"
        look="price"
        fontSize={24}
        at={[76, 0, 116, height]}
        sample={['录音专家', '调音能手'][i]}
      />
      <RichText
        name="txt_desc"
        fontSize={24}
        overflow="shrink"
        at={[196, 0, width - 208, height]}
        sample="录制唱片时，歌曲评分提升4%"
      />
    </View>
  );
};

/** Up to two skills with words, or up to four as pictures. */
export const Skills = ({
  at: [x, y, width],
  line = 64,
}: {
  /**
   * The third number is the width; the height follows from `line`. Four pictures in steps of 145
   * end at 511, so a narrower box can't hold them.
   */
  at: readonly [x: number, y: number, width: number];
  /**
   * Height of one skill with words. Two of them and a gap of 6 make the box, 134 by default, and
   * the pictures share the same place, centred at 25. Below 39 the box would be lower than their
   * strip of 84.
   */
  line?: number;
}) => (
  <Box name="box_skill" at={[x, y, width, 2 * line + 6]}>
    <Box name="box_skill2" at={[0, 0, width, 2 * line + 6]}>
      {[0, 1].map((i) => (
        <SkillLine i={i} width={width} height={line} />
      ))}
    </Box>
    <Box name="box_skill4" at={[0, floor((2 * line + 6 - 84) / 2), width, 84]} visible={false}>
      {[0, 1, 2, 3].map((i) => (
        <View name={`view_skill4_${i}`} at={[145 * i, 4, 76, 76]}>
          <Image name="image_icon" skin={`ui/yuangong/jn_${i + 1}.png`} at={[6, 6, 64, 64]} />
          <Image name="image_frame" skin="ui/tongyong/tu_jnk4.png" at={[0, 0, 76, 76]} />
        </View>
      ))}
      <Image name="image_skill_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-6, -2, 88, 88]} visible={false} />
    </Box>
  </Box>
);

/** Somebody of the staff on a card, as large as asked: with his head, or with room for his figure. */
export const StaffTile = ({
  size: [width, height],
  figure,
  ...props
}: PropertiesOf<'View'> & { size: readonly [number, number]; figure?: boolean }) => {
  // Height kept at the bottom for the name and, 40 further down, the ability.
  const foot = 88;
  // The largest square for the head that leaves 16 on either side, 12 above and 10 between it and
  // the name. A tile of 200 by 280 gives 168 because of its width, one of 200 by 250 gives 140
  // because of its height. With a figure the frame follows the tile instead, and this isn't used.
  const side = Math.min(width - 32, height - foot - 22);
  // Centres the square: 16 in the first of these tiles, 30 in the second.
  const left = (width - side) / 2;
  return (
    <View width={width} height={height} {...props}>
      <Image name="image_bg" skin="ui/tongyong/tu_di_fk5.png" at={[0, 0, width, height]} />
      {!figure && (
        <Image name="image_icon" skin="ui/icon/yg_14.png" at={[left + 6, 18, side - 12, side - 12]} />
      )}
      <Image
        skin="ui/tongyong/shade.png"
        at={figure ? [16, height - 128, width - 32, 42] : [left + 5, side - 32, side - 10, 38]}
        alpha={0.4}
      />
      <Image
        name="image_quality"
        skin="ui/tongyong/pzk_yr5.png"
        at={figure ? [10, 10, width - 20, height - 26] : [left, 12, side, side]}
      />
      {figure && <Image name="image_figure" at={[width / 2 + 8, 62, 1, 1]} scale={0.76} />}
      <Image name="image_rank" skin="ui/yiren/tu_pzk5.png" at={[8, 6, 70, 44]} />
      <ArtistStars
        name="view_stars"
        scale={figure ? 1 : 0.8}
        at={figure ? [22, height - foot - 38] : [left + 10, height - foot - 42]}
      />
      <Image name="image_name" skin="ui/tongyong/tu_di_ygmz5.png" at={[10, height - foot, width - 20, 42]} />
      <Label
        name="txt_name"
        look="white"
        fontSize={24}
        align="center"
        at={[14, height - foot, width - 28, 40]}
        sample="韩笑LV.12"
      />
      <Label
        name="txt_ability"
        fontSize={24}
        align="center"
        at={[12, height - foot + 40, width - 24, 34]}
        sample="能力：1280"
      />
      <Image name="image_job" skin="ui/yuangong/tu_yrm.png" at={[width - 98, 42, 88, 36]} />
      <Box name="box_lock" at={[0, 0, width, height]} visible={false}>
        <Image skin="ui/tongyong/veil.png" at={[6, 6, width - 12, height - foot - 8]} alpha={0.5} />
        <Image skin="ui/tongyong/tu_suo.png" at={[width / 2 - 32, height / 2 - 62, 64, 64]} />
      </Box>
      <Box name="box_flag" at={[0, 0, width, height]} visible={false}>
        <Image skin="ui/tongyong/veil.png" at={[6, 6, width - 12, height - foot - 8]} alpha={0.35} />
        <Image skin="ui/yuangong/tu_yjg.png" at={[width / 2 - 70, height / 2 - 58, 140, 54]} />
      </Box>
      <Image
        name="image_sel"
        skin="ui/tongyong/wpk_3_xz.png"
        at={[-6, -6, width + 12, height + 8]}
        visible={false}
      />
      <Badge name="image_red" at={[width - 40, 4]} visible={false} />
    </View>
  );
};

/** All about somebody who can be recruited. The figure stands on the left, his skills below. */
export const StaffCard = ({
  name,
  at: [x, y],
  big,
}: {
  /**
   * Tells one card from another in a scene, since the names of the controls inside are the same on
   * every card.
   */
  name: string;
  /**
   * Upper left corner only; the size depends on `big`.
   */
  at: readonly [x: number, y: number];
  /**
   * The big form is taller but narrower, and its skills get lines of 76 instead of 50.
   */
  big?: boolean;
}) => {
  // Height and skills belong together: 326 + 158 ends at 484 of 500, and 318 + 106 at 424 of 440.
  // Both leave 16 at the bottom, so a change of line height calls for a change here.
  const [width, height] = big ? [620, 500] : [692, 440];
  // Where the texts begin. The frame of the figure ends at 238, which leaves a gap of 20.
  const column = 258;
  // Width for the texts up to a margin of 24 on the right: 338 on the big card, 410 on the other.
  // The attribute starts 220 into it, so on the big card 118 remain for its words.
  const room = width - column - 24;
  return (
    <View name={name} at={[x, y, width, height]} sample={{ image_figure: figureSample(28, 30, 14, 0.75) }}>
      <Image name="image_bg" skin={`ui/yuangong/tu_jl${big ? '' : 'l'}5.jpg`} at={[0, 0, width, height]} />
      <Image skin="ui/yuangong/tu_zt.png" at={[12, 240, 230, 70]} />
      <Image name="image_figure" at={[94, 72, 1, 1]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[16, 16, 222, 290]} />
      <Image name="image_rank" skin="ui/yiren/tu_pzk5.png" at={[10, 10, 84, 52]} />
      <Label name="txt_name" look="heading" fontSize={34} at={[column, 14, 190, 50]} sample="韩笑" />
      <Image name="img_zm" skin="ui/yuangong/tu_grjl5.png" at={[width - 224, 18, 126, 42]} />
      <Label
        name="font_pro"
        look="price"
        fontSize={30}
        align="center"
        at={[width - 98, 16, 86, 44]}
        sample="25%"
      />
      <Label
        name="txt_desc"
        look="soft"
        wordWrap
        valign="top"
        at={[column, 68, room, 68]}
        sample="金牌作曲人，旋律总在冲咖啡时冒出来。"
      />
      {[
        ['职业', 'txt_job', '作曲,作词'],
        ['能力', 'txt_ability', '640'],
      ].map(([caption, label, sample], i) => (
        <>
          <Label look="soft" text={caption} at={[column, 142 + 44 * i, 60, 42]} />
          <Label name={label} at={[column + 66, 142 + 44 * i, room - 66, 42]} sample={sample} />
        </>
      ))}
      <Image name="image_attr" skin="ui/icon/ygsx_cy.png" at={[column + 176, 188, 38, 38]} />
      <Label name="txt_attr" fontSize={24} at={[column + 220, 186, room - 220, 42]} sample="创意 80" />
      <Label look="soft" text="行动力" at={[column, 234, 84, 42]} />
      <Actions x={column + 90} y={235} />
      <Skills at={big ? [16, 326, width - 32] : [20, 318, width - 40]} line={big ? 76 : 50} />
    </View>
  );
};
