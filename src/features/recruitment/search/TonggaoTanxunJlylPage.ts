/*
 * Lists the tutors of the search pool under one heading for each quality, with the chance of that
 * quality in percent. The chances come from the same chancesOf that serves the draws of artists,
 * with a tutor's stars as his quality. Everything is placed by hand: y runs down the panel as
 * headings and lines are added.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistQualityIcon } from '../../../ui/display/pictures';
import { createPageView } from '../../../ui/page/createPageView';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { showRules } from '../../../ui/root/showRules';
import { chancesOf } from '../rules/chances';
import { TanxunRewardRow } from './TanxunRewardRow';

const QUALITIES = [6, 5, 4, 3];
const RULES = 134;
const COLUMNS = 3;
const SCALE = 0.9;
/**
 * Distances between positions; SCALE shrinks the cells but not these.
 */
const [CELL_WIDTH, LINE, TITLE, GAP] = [200, 220, 80, 20];
const BADGE = 90;

/** Every tutor whom a search can find, the rarest first. */
export class TonggaoTanxunJlylPage extends PageBase {
  override readonly viewName = 'ChouKa_JLYLUI';
  protected override _asset = [`${AssetPath.atlas_ui}chouka.atlas`];

  protected override onOpen(): void {
    this.scope.tap(this.view.img_tishi, showRules, [RULES]);
    this.showTutors();
  }

  private showTutors(): void {
    const { panel_list: panel } = this.view;
    const tutors = TemplateStore.data.tb_daoshi.filter(({ special_daoshi }) => special_daoshi === 1);
    const chances = chancesOf(tutors.map(({ id, stars }) => ({ id, quality: stars })));
    let y = 0;
    for (const quality of QUALITIES) {
      const title = createPageView('component.ChouKaT_JLYL2UI');
      // The long headings of this scene speak of artists.
      title.img_title.skin = getArtistQualityIcon(quality);
      title.img_title.width = BADGE;
      const chance = chances.get(quality);
      // Rounded to two decimals: 1.234 becomes 1.23. A quality without a chance keeps its heading
      // but shows no number.
      title.txt_chance.text = chance ? `概率${Math.round(100 * chance) / 100}%` : '';
      title.scale.set(SCALE);
      title.y = y;
      panel.addChild(title);
      y += TITLE;
      const equals = tutors.filter(({ stars }) => stars === quality);
      equals.forEach((tutor, i) => {
        const cell = new TanxunRewardRow();
        cell.scale.set(SCALE);
        cell.position.set(CELL_WIDTH * (i % COLUMNS), y + LINE * Math.floor(i / COLUMNS));
        cell.dataSource = tutor;
        panel.addChild(cell);
      });
      // Four tutors fill two lines, so y grows by 2 * 220 + 20 = 460; with none it grows by the
      // gap alone.
      y += LINE * Math.ceil(equals.length / COLUMNS) + GAP;
    }
    panel.refresh();
  }
}
