/*
 * Lays out an artist's detail page: the figure with the contract box at the top, a vertical panel
 * of sections over a window below, and a header bar above both. In the contract box the progress
 * bar, the sign button and the signed mark share one area, and only the progress starts visible.
 * Section offsets are written by hand, each being the previous y plus the previous height (29 +
 * 215 = 244, 244 + 157 = 401), so a new height means shifting every later section. The hidden
 * box_click at the end spans the whole page and takes the mouse once shown.
 */
import { Body, Box, Button, CloseButton, Image, Label, Page, Panel, RichText, TutorSkill } from '../kit';
import { Section } from '../kit/catalogue';

/**
 * Background of the four attribute cells, which fill a grid of two columns. The column is i % 2
 * and the row is Math.floor(i / 2): cell 3 lands at x = 20 + 296 = 316 and y = 56 + 70 = 126. It
 * ends at 600 across and 188 down, within the panel's width of 620 and the section's height of
 * 215. Two more cells would make a third row ending at 258, so the section would have to grow and
 * the ones after it move down.
 */
const inset = 'ui/tongyong/inset.png';

/** How near the artist is to a contract. */
const contract = (
  <Box name="box_contract" at={[130, 520, 460, 76]}>
    <Image skin="ui/tongyong/night.png" at={[30, 6, 430, 62]} />
    <Box name="box_pro" at={[0, 0, 460, 76]}>
      <Image skin="ui/tongyong/bar.png" at={[84, 18, 290, 38]} />
      <Image name="progressBar" skin="ui/tongyong/bar$bar.png" at={[84, 18, 290, 38]} />
      <Label
        name="label_progressBar"
        look="white"
        fontSize={24}
        align="center"
        at={[84, 16, 290, 40]}
        sample="12/50"
      />
      <Button name="btn_add" skin="add" at={[382, 0]} />
    </Box>
    <Image name="image_debris" skin="ui/icon/wp_scroll.png" at={[0, 0, 76, 76]} />
    <Button name="btn_receive" label="签 约" middle at={[136, -8]} visible={false} />
    <Image name="img_already" skin="ui/xiangqing/tu_yqy.png" at={[180, 10]} visible={false} />
  </Box>
);

/**
 * Returns a bare array instead of a wrapping box, so the icon, title and text become direct
 * children of wherever it is used and take their positions from that parent. It serves the talent
 * section and the single-skill box; the caller passes all three names because both uses live on
 * one page and must stay distinguishable. The text ends at 60 + 80 = 140, so a parent needs at
 * least that height: the talent section has 157 and the skill box 148.
 */
const Skill = ({ name, title, text }: Record<'name' | 'title' | 'text', string>) => [
  <TutorSkill name={name} size={80} at={[26, 52]} />,
  <Label name={title} fontSize={26} at={[130, 20, 470, 38]} sample="全场焦点" />,
  <RichText name={text} look="soft" at={[130, 60, 470, 80]} sample="录制唱片时，歌曲评分提升4%" />,
];

/** Whoever may sign this artist, or already has. */
export default (
  <Page background="ui/yiren/tu_di_yc.jpg">
    <Body>
      <Box name="box_figure" at={[0, 0, 720, 600]} mouseThrough>
        <Image name="image_ava" at={[245, 184, 170, 250]} scale={1.35} />
        {contract}
      </Box>
      <Image skin="ui/tongyong/window.png" left={4} width={712} top={604} bottom={-40} mouseEnabled />
      <Panel name="panel_container" direction="vertical" left={50} width={620} top={624} bottom={16}>
        <Section name="box_0" title="属性" height={215} y={29}>
          {[0, 1, 2, 3].map((i) => (
            <Box at={[20 + 296 * (i % 2), 56 + 70 * Math.floor(i / 2), 284, 62]}>
              <Image skin={inset} at={[0, 0, 284, 62]} />
              <Image name={`image_att${i}`} skin={`ui/tongyong/item_${i + 1}.png`} at={[10, 10, 42, 42]} />
              <Label name={`txt_type${i}`} look="soft" at={[60, 10, 60, 42]} sample="声线" />
              <Label
                name={`txt_att${i}`}
                look="price"
                fontSize={26}
                align="right"
                at={[120, 10, 150, 42]}
                sample="+3250"
              />
            </Box>
          ))}
        </Section>
        <Section name="box_6" title="天赋" height={157} y={244}>
          <Skill name="view_talent" title="txt_talent" text="txt_talent_desc" />
        </Section>
        <Section name="box_5" title="座驾" height={250} y={401}>
          <Image name="image_car" skin="ui/icon/wp_racing-car.png" at={[30, 54, 250, 172]} />
          <RichText name="txt_car_name" fontSize={28} at={[300, 60, 300, 44]} sample="lv.3赤焰" />
          <Label look="soft" text="能力" at={[300, 112, 60, 42]} />
          <Label name="txt_car_force" look="price" at={[364, 112, 220, 42]} sample="3200" />
          <Image name="image_car_att" skin="ui/tongyong/item_1.png" at={[300, 164, 42, 42]} />
          <RichText name="txt_car_att" at={[350, 164, 250, 42]} sample="声线+120" />
        </Section>
        <Section name="box_1" title="技能" height={160} y={651}>
          <Box name="box_skill_single" at={[0, 0, 620, 148]} visible={false}>
            <Skill name="view_0" title="txt_skil_name_0" text="txt_skil_desc_0" />
          </Box>
          <Box name="box_skill_more" at={[2, 50, 620, 96]}>
            {[0, 1, 2, 3].map((i) => (
              <TutorSkill name={`view_spell_${i}`} at={[44 + 146 * i, 0]} />
            ))}
            <Image
              name="image_skill_sel"
              skin="ui/tongyong/wpk_3_xz.png"
              at={[44, 0, 90, 90]}
              visible={false}
            />
          </Box>
        </Section>
        <Section name="box_2" title="擅长" height={120} y={811}>
          <Box name="box_shanchang" at={[115, 54, 400, 44]}>
            {[0, 1].map((i) => (
              <Image name={`img_sc_${i}`} skin={`ui/tongyong/tu_bq${i + 1}.png`} at={[96 * i, 0, 84, 44]} />
            ))}
            <Image name="img_sc_2" skin="ui/xiangqing/tu_lx1.png" at={[192, 0, 120, 44]} />
          </Box>
        </Section>
        <Section name="box_4" title="简介" height={190} y={931}>
          <Label
            name="txt_star_desc"
            look="soft"
            wordWrap
            valign="top"
            at={[24, 56, 572, 110]}
            sample="出道即登顶的天籁嗓音，粉丝叫她“小太阳”。"
          />
        </Section>
      </Panel>
    </Body>
    <Box name="box_top" at={[0, 0, 720, 120]} mouseThrough>
      <Image skin="ui/tongyong/band.png" at={[0, 18, 720, 84]} />
      <Image name="img_type" skin="ui/tongyong/tu_sf1.png" at={[24, 26, 66, 66]} />
      <Image name="img_kind" skin="ui/xiangqing/tu_pzk5.png" at={[100, 37, 70, 44]} />
      <Label name="lab_name" look="title" align="center" at={[170, 24, 400, 68]} sample="洛依依" />
      <CloseButton at={[632, 22]} />
    </Box>
    <Box name="box_click" at={[0, -160, 720, 1600]} mouseEnabled visible={false} />
  </Page>
);
