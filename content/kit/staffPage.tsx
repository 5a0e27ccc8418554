/*
 * Lays out what a page tells of one staff member: the header, the skills below it and a card of
 * worth. The header's first rows come from `facts`, and the controls after them count on in the
 * same `ROW` steps. `Worth` stands apart and takes its look from the name it is given.
 */
import { Box, Image, View } from './boxes';
import { Button } from './buttons';
import { ArtistStars } from './game';
import { Actions, figureSample, Skills, StaffTile } from './staff';
import { Label } from './texts';

/**
 * Caption, control name and sample of each row, from the top down. The state must stay second, as
 * `image_state_tip` lies at that height, and a fifth entry would land at 216, on the row of
 * `image_attr`.
 */
const facts = [
  ['薪资', 'txt_salary', '180/小时'],
  ['状态', 'txt_state', '积极'],
  ['部门', 'txt_depart', '录音'],
  ['职业', 'txt_job', '作曲、作词'],
] as const;
const ROW = 54;

/** Who somebody is, as the upper half of his pages tells it. */
export const StaffHeader = () => (
  <>
    <Box at={[34, 96, 290, 342]} sample={{ view_info: { image_figure: figureSample(47, 10) } }}>
      <StaffTile name="view_info" size={[290, 342]} figure />
    </Box>
    <Box at={[336, 100, 350, 340]}>
      {facts.map(([caption, name, sample], i) => (
        <>
          <Image skin="ui/tongyong/inset.png" at={[0, ROW * i, 350, 48]} />
          <Label look="soft" text={caption} at={[18, ROW * i, 70, 46]} />
          <Label name={name} at={[92, ROW * i, 196, 46]} sample={sample} />
        </>
      ))}
      <Button name="image_state_tip" skin="help" at={[286, ROW - 14, 72, 76]} scale={0.9} />
      <Image skin="ui/tongyong/inset.png" at={[0, ROW * 4, 350, 48]} />
      <Image name="image_attr" skin="ui/icon/ygsx_cy.png" at={[16, ROW * 4 + 4, 40, 40]} />
      <Label name="txt_attr_name" look="soft" at={[64, ROW * 4, 70, 46]} sample="创意" />
      <Label name="txt_attr" at={[136, ROW * 4, 150, 46]} sample="120" />
      <Image name="image_action_bg" skin="ui/tongyong/glass.png" at={[0, ROW * 5 + 6, 227, 52]} />
      <Actions x={8} y={ROW * 5 + 12} />
      <Button name="image_action_tip" skin="help" at={[251, ROW * 5 - 4, 72, 76]} scale={0.9} />
    </Box>
  </>
);

export const StaffSkills = () => <Skills at={[36, 448, 647]} line={62} />;

interface Side {
  /**
   * `view_next` gets the card and green texts, another name the inset and dark ones.
   */
  name: string;
  x: number;
  title?: string;
  /**
   * Puts `view_stars` in place of `txt_lv`, so that `title` is not used.
   */
  stars?: boolean;
  /**
   * From four lines on they stand 46 apart instead of 60: the fourth ends at 68 + 3 * 46 + 46 =
   * 252, within the height of 262.
   */
  texts: readonly string[];
}

/** What somebody is worth, now or after the next step. */
export const Worth = ({ name, x, title, stars, texts }: Side) => (
  <View name={name} at={[x, 0, 300, 262]}>
    <Image skin={`ui/tongyong/${name === 'view_next' ? 'card' : 'inset'}.png`} at={[0, 0, 300, 262]} />
    {stars ? (
      <ArtistStars name="view_stars" scale={1.2} at={[48, 18]} />
    ) : (
      <Label name="txt_lv" look="heading" fontSize={32} align="center" at={[0, 12, 300, 50]} sample={title} />
    )}
    {texts.map((text, i) => (
      <Label
        name={`txt${i}`}
        look={name === 'view_next' ? 'good' : 'dark'}
        fontSize={24}
        align="center"
        at={[10, 68 + (texts.length > 3 ? 46 : 60) * i, 280, 46]}
        sample={text}
      />
    ))}
  </View>
);
