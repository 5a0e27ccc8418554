import { expect, test } from 'vitest';
import { app } from '../../../../core/app';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { openFeature } from '../../../../testing/openFeature';
import { loaded } from '../../../../testing/openUi';
import { PageId } from '../../../../ui/registry/PageId';
import { StarData } from '../../../artists/StarData';
import { TutorGuideStarPage } from '../../../tutors/guidance/TutorGuideStarPage';
import { Tutor } from '../../../tutors/Tutor';
import { TujianTutorXqPage } from './TujianTutorXqPage';
import { TujianYirenXqPage } from './TujianYirenXqPage';

const seen = { getNewPolicyState: () => true, getNewYirenState: () => true, getNewTutorState: () => true };
const pages = { TujianTutorXqPage, TujianYirenXqPage, TutorGuideStarPage };
const open = () => openFeature(pages, { clientDataRemoteMgr: seen });

const ARTIST = 15;

test('an artist is signed once all parts of the contract are there', async () => {
  const { tell, open: openPage, tap, sees, sent, root } = await open();
  const { syn_num } = TemplateStore.getArtistTempById(ARTIST)!;
  tell(({ stars }) => stars.SetStarSuiPian(ARTIST - 1, syn_num - 1));
  const { view } = await openPage(PageId.TUJIAN_YIREN_XQ_PAGE, (page) => page.setData(ARTIST - 1));
  expect([view.label_progressBar.text, sees('btn_receive')]).toEqual([`${syn_num - 1}/${syn_num}`, false]);
  tell(({ stars }) => stars.SetStarSuiPian(ARTIST - 1, syn_num));
  await tap('btn_receive');
  expect([sent.at(-1), root.general.isOpened(PageId.TUJIAN_YIREN_XQ_PAGE)]).toEqual([
    ['star_compound', ARTIST],
    false,
  ]);
  tell(({ stars }) => stars.SetStarId(ARTIST - 1, ARTIST));
  await openPage(PageId.TUJIAN_YIREN_XQ_PAGE, (page) => page.setData(ARTIST - 1));
  expect(['btn_receive', 'box_pro', 'img_already'].map(sees)).toEqual([false, false, true]);
});

test('the way to the draws leads out of the page, also where it lies above the others', async () => {
  const { tap, root, open: openPage } = await open();
  root.topUnder.open(PageId.TUJIAN_YIREN_XQ_PAGE, (page) => page.setData(ARTIST - 1));
  await loaded();
  await tap('btn_add');
  expect(root.topUnder.isOpened(PageId.TUJIAN_YIREN_XQ_PAGE)).toBe(false);
  // There the player may look at another artist.
  await openPage(PageId.TUJIAN_YIREN_XQ_PAGE, (page) => page.setData(ARTIST - 1));
  await tap('btn_add');
  expect(root.general.isOpened(PageId.TUJIAN_YIREN_XQ_PAGE)).toBe(false);
});

test("somebody else's artist shows his own values, a preview those that he begins with", async () => {
  const { tell, open: openPage, sees, root } = await open();
  const { attr_type, attr_val } = TemplateStore.getArtistTempById(ARTIST)!;
  const other = Object.assign(new StarData(ARTIST - 1), { starId: ARTIST, attrTianFu: 77, attrCaihua: 77 });
  const { view } = await openPage(PageId.TUJIAN_YIREN_XQ_PAGE, (page) => page.setData(other));
  expect([attr_type[0] % 4, view.txt_att0.text]).toEqual([0, '+77']);
  expect(['btn_receive', 'box_pro', 'img_already'].map(sees)).toEqual([false, false, false]);
  root.general.close(PageId.TUJIAN_YIREN_XQ_PAGE);
  tell(({ stars }) => {
    stars.SetStarId(ARTIST - 1, ARTIST);
    stars.SetStarAttr(ARTIST - 1, attr_type[0], 9);
  });
  const preview = await openPage(PageId.TUJIAN_YIREN_XQ_PAGE, (page) => page.selectCardData(ARTIST - 1, 1));
  expect(preview.view.txt_att0.text).toBe(`+${attr_val[0]}`);
});

test('of many skills a tap tells more, and the next tap anywhere ends that', async () => {
  const { open: openPage, tap } = await open();
  const tutor = Object.assign(new Tutor(0), { id: 1, skills: [1, 2, 3, 4], skills_lv: [1, 0, 2] });
  const { view } = await openPage(PageId.TUJIAN_TUTOR_XQ_PAGE, (page) => page.setData(tutor));
  const { view_skill: panel, view_skill_info: info } = view;
  expect([1, 2, 3, 4].map((i) => panel[`view_skill3_${i as 1}`].x)).toEqual([46, 223, 399, 576]);
  expect(info.box_skill_detail.scaleX).toBe(0);
  await tap('view_skill3_3');
  await tap('view_skill3_3');
  const { name } = TemplateStore.getDaoshi_skillTempById(3)!;
  expect([info.txt_skill_name.text, panel.image_select.x]).toEqual([`${name} Lv.2`, 399]);
  expect(info.txt_spell_detail_desc_0.text).toBe(app.tutorMgr.getSkillDesc(3, 2));
  expect(info.box_skill_detail.scaleX).toBeGreaterThan(0);
  await tap('txt_star_desc');
  expect(info.box_skill_detail.scaleX).toBe(0);
});

test('whom a tutor guides is chosen in front of the box in which he was tapped', async () => {
  const { tell, open: openPage, tap, root } = await open();
  tell(({ tutors }) => tutors.SetTutorId(0, 1));
  await openPage(PageId.TUJIAN_TUTOR_XQ_PAGE, (page) => page.setData(0), 'topUnder');
  await tap('box_star');
  expect(root.topUnder.getTopKey()).toBe(PageId.TUTOR_GUIDE_STAR_PAGE);
});
