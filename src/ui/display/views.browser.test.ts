/*
 * Puts labels, pictures and views on the stage, passes them to the display helpers and reads back
 * what they then show. The sample game is set up once for all tests, while the UI is opened anew
 * before each, so a test that changes a table row has to put it back. Most tests call a helper
 * twice on the same control, because what the first call left behind must not show through the
 * second.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { Box, createView, Image, Label, RichText, stage } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { openUi } from '../../testing/openUi';
import { useSampleGame } from '../../testing/sampleGame';
import { ArtistFigure } from '../effects/ArtistFigure';
import { getOverseaFireLv, setEquipGrid, setPlayerAva, showJieQu, updateOverseaFire } from './composites';
import { HtmlTextHelper } from './HtmlTextHelper';

/**
 * Taken off their object, so neither may rely on `this`.
 */
const { setHtmlText, createHtmlText } = HtmlTextHelper;

beforeAll(useSampleGame);

beforeEach(async () => {
  await openUi();
});

function label(properties: Partial<Label> = {}): Label {
  return Object.assign(stage.addChild(new Label()), { fontSize: 20, ...properties });
}
const richIn = (control: Label) => control.children.filter((child) => child instanceof RichText);

test('markup takes the place of the plain text, in the style of the label, and goes with it', () => {
  const control = label({ width: 300, color: '#123456', align: 'right' });
  setHtmlText(control, "共<span style='color:#ff0000'>5</span>个");
  // The second call must replace the first markup: `more` would hold a leftover.
  setHtmlText(control, "共<span style='color:#ff0000'>6</span>个");
  const [rich, ...more] = richIn(control);
  expect([control.text, rich.color, rich.align, rich.width, more]).toEqual(['', '#123456', 'right', 300, []]);
  // Without markup the text returns to the label itself, with "&" written as "n".
  setHtmlText(control, 'R&B');
  expect([control.text, richIn(control)]).toEqual(['RnB', []]);
  setHtmlText(control, '<b>R&B</b>');
  setHtmlText(control, '');
  expect([control.text, richIn(control)]).toEqual(['', []]);
});

test('only a tag that closes makes a text markup; unknown tags are read as they stand', () => {
  const control = label();
  setHtmlText(control, 'a < b');
  expect([control.text, richIn(control).length]).toEqual(['a < b', 0]);
  // The script tag stays as readable characters; the picture adds none to the joined text.
  setHtmlText(control, "<script>x</script><img src='https://x.org/a.png' style='width:9px;height:9px'>");
  expect(
    richIn(control)[0]
      .layout.pieces.map(({ text }) => text)
      .join(''),
  ).toBe('<script>x</script>');
});

test('a text tells its size, and stands in the middle if its label does', () => {
  const plain = label({ text: '五个字的宽' });
  // The size is that of the text with a margin: 8 more in width, 5 more in height.
  expect(setHtmlText(plain, '五个字的宽')).toEqual([plain.textWidth + 8, plain.textHeight + 5]);
  const control = label({ width: 200, height: 100, valign: 'middle' });
  const [, height] = setHtmlText(control, '<b>一</b>')!;
  expect(richIn(control)[0].y).toBe((100 - height) / 2);
  // Nine lines are taller than the 100 of the label, so y stops at 0 instead of turning negative.
  setHtmlText(control, '<b>一</b><br>'.repeat(9));
  expect(richIn(control)[0].y).toBe(0);
  expect([setHtmlText(null, 'x'), setHtmlText(new Box(), 'x'), createHtmlText(undefined)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  // Unlike `setHtmlText`, this adds a second text beside the one that is there.
  expect([createHtmlText(control, 'a'), richIn(control).length]).toEqual([expect.any(RichText), 2]);
});

test('a company badge has a picture for each of its first levels, and then a number', () => {
  const view = createView('kit.CompanyBadgeUI');
  const shown = (level: number) => {
    showJieQu(view, level);
    return [view.img_z.skin, view.img_z.x, view.img_z.y, view.font_num.visible, view.font_num.value];
  };
  // Level 2 hides its number but still sets it. Level 3 must also undo the shift of 7 and 2, since
  // the view is the same.
  expect([shown(2), shown(3)]).toEqual([
    ['ui/tongyong/tu_qy1_2.png', 7, 2, false, '2'],
    ['ui/tongyong/tu_qy1_1.png', 0, 0, true, '3'],
  ]);
  showJieQu(view, 99);
  expect(view.visible).toBe(false);
});

test('heat abroad fills flames by halves', () => {
  const view = createView('kit.HeatUI');
  const row = TemplateStore.getFaxing_configTempById(1)!;
  // The row is shared, so its old array is kept and put back before the checks; a failed check
  // then leaves no changed bounds to other tests. The levels have to be read before that.
  const before = row.hwfx_renqi;
  row.hwfx_renqi = [100, 200, 300, 400, 500, 600];
  updateOverseaFire(view, 700);
  const levels = [100, 101, 1e9].map(getOverseaFireLv);
  row.hwfx_renqi = before;
  // The fifth character from the end is the digit before ".png", which tells the flame pictures
  // apart.
  expect([0, 1, 2, 3, 4, 5].map((i) => view[`image${i}`].skin.at(-5))).toEqual([
    '1',
    '1',
    '3',
    '2',
    '2',
    '2',
  ]);
  // One above the first bound is still level 0, and heat far beyond the last bound stays at 5, the
  // last index of six.
  expect(levels).toEqual([0, 0, 5]);
});

test('equipment, or the empty place for it', () => {
  const view = createView('kit.EquipSlotUI');
  // Names come in the order of this list, whatever order they were shown in.
  const shown = () =>
    (['box_detail', 'btn_add', 'image_default', 'image_type'] as const).filter((name) => view[name].visible);
  setEquipGrid(view, { stars: 2, level: 7, quality: 4, equip_id: 4003, identy: 2 });
  expect([shown(), view.lab_lv.text]).toEqual([['box_detail', 'image_type'], '7']);
  // Without equipment the place decides the picture: 2 gives `tu_zb3`. What the first call showed
  // must be hidden again.
  setEquipGrid(view, null, 2);
  expect([shown(), view.image_default.skin]).toEqual([['btn_add', 'image_default'], 'ui/yiren/tu_zb3.png']);
});

test('a head is a picture, or the figure of its artist with his own voice', () => {
  const picture = stage.addChild(new Image());
  const figure = new ArtistFigure();
  // The spy only listens; the real method still runs.
  const loadSkeleton = vi.spyOn(figure, 'loadSkeleton');
  const head = TemplateStore.data.tb_head.find(({ type }) => type === 1)!;
  setPlayerAva(picture, figure, head.id);
  expect([picture.skin, figure.parent, loadSkeleton.mock.calls[0][0]]).toEqual(['', picture, head.target]);
  // A plain head must also take the figure off the picture, or both would show.
  setPlayerAva(picture, figure, 1);
  expect([picture.skin, figure.parent]).toEqual(['ui/icon/lead_1.png', null]);
  // Nobody has chosen a head yet.
  app.objectMgr.mainPlayerData.SetSex(2);
  // With no id given, the sex picks the picture: 2 gives `lead_2.png`.
  setPlayerAva(picture, figure);
  expect(picture.skin).toBe('ui/icon/lead_2.png');
  figure.destroy();
});
