/*
 * Builds the details of an outfit as a list of parts for a page to place: its effect, its skill,
 * and how to get it. The notice that there is no skill lies beneath the skill box, whose card
 * covers it, so hiding the box brings the notice out. The single item box and the box with two
 * needs start at the same point; the single one is hidden at first, so a page should show one at a
 * time.
 */
import { Box, Image } from './boxes';
import { Button } from './buttons';
import { ItemCell, TutorSkill } from './game';
import type { SceneChild } from './jsx-runtime';
import { Label, RichText } from './texts';

/**
 * The index sets both the place and the names, such as image_item1 and txt_item1. Each cell is 118
 * wide with a gap of 14, so the second runs from 132 to 250, exactly the width of the box around
 * them.
 */
const Need = ({ i, icon }: { i: number; icon: string }) => (
  <Box at={[132 * i, 0, 118, 118]}>
    <Image skin="ui/tongyong/wpk_3.png" at={[0, 0, 118, 118]} />
    <Image name={`image_item${i}`} skin={icon} at={[14, 8, 90, 90]} />
    <Label
      glass={[6, 80, 106, 34]}
      name={`txt_item${i}`}
      fontSize={26}
      align="center"
      at={[2, 78, 114, 38]}
      sample={i ? '12/20' : '0/1'}
    />
  </Box>
);

/**
 * Lets pages with different names for their parts share one layout.
 */
interface Options {
  /**
   * Goes straight into picture paths, so a new folder also needs its own set of detail skins in
   * the wardrobe.
   */
  folder: 'yigui' | 'rongyutuisong';
  /** How the page names what it shows of the skill. */
  skill: { box?: string; name: string; text: string; icon: string };
  /**
   * Drawn after the effect text and before the skill area; left out, it adds nothing.
   */
  button?: SceneChild;
}

/** What an outfit does for its artist, and what it takes: 700 × 420. */
export const OutfitDetails = ({ folder, skill, button }: Options) => [
  <Image name="image_info_bg" skin={`ui/${folder}/tu_yg2.png`} at={[0, 0, 700, 420]} mouseEnabled />,
  <Image skin="ui/tongyong/tu_shang.png" at={[28, 26, 40, 40]} />,
  <Label name="txt_effect" look="price" fontSize={30} at={[76, 22, 460, 48]} sample="全属性增加5%" />,
  button,
  <Image skin="ui/tongyong/inset.png" at={[24, 82, 652, 144]} />,
  <Label look="soft" text="这件造型没有专属技能" align="center" at={[24, 130, 652, 48]} />,
  <Box name={skill.box} at={[24, 82, 652, 148]}>
    <Image name="image_skill" skin="ui/tongyong/card.png" at={[0, 0, 652, 148]} />
    <TutorSkill name={skill.icon} size={96} at={[20, 24]} />
    <Label name={skill.name} fontSize={28} at={[134, 14, 500, 44]} sample="获得星光礼服后解锁" />
    <RichText
      name={skill.text}
      look="soft"
      at={[134, 62, 500, 72]}
      sample="效果:演唱专属唱片时，全属性加成+8%"
    />
  </Box>,
  <Label
    name="txt_collect_attr"
    look="heading"
    fontSize={26}
    at={[36, 240, 400, 40]}
    sample="解锁技能：星光共鸣"
  />,
  <Image name="image_get" skin={`ui/${folder}/tu_yhd2.png`} at={[56, 300, 170, 84]} visible={false} />,
  <Box name="box_path" at={[36, 284, 126, 118]} visible={false}>
    <ItemCell name="view_item" size={114} at={[2, 2]} />
  </Box>,
  <Box name="box_path_1" at={[36, 284, 250, 118]}>
    <Need i={0} icon="ui/icon/yz_star_15_1.png" />
    <Need i={1} icon="ui/icon/sp_dress.png" />
  </Box>,
  <Button name="btn_back" label="获 取" skin="small_blue" width={130} at={[306, 306]} />,
  <Button name="btn_change" label="更 换" width={210} at={[460, 296]} middle />,
];
