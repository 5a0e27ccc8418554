/*
 * Puts the record or the person behind a ranking entry into a view, for a row of the list as well
 * as for the own line. Both boxes are set on each call, so nothing of a former entry stays
 * visible.
 */
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { RankEntry } from './boards';

type Figure = Partial<RankEntry>;

/** Shows what somebody is ranked for: a record, an artist or a tutor; nothing for a company itself. */
export function showFigure(
  view: ViewOf<'PaiHangBangUI' | 'component.PaiHangBangT_2UI'>,
  { music_id, music_star = 0, ...entry }: Figure,
): void {
  const record = TemplateStore.getChangpianTempById(music_id ?? 0);
  // An artist goes before a tutor; the tutor is looked up only if no artist is found.
  const person =
    TemplateStore.getArtistTempById(entry.star_id ?? 0) ??
    TemplateStore.getDaoshiTempById(entry.tutor_id ?? 0);
  view.box_record.visible = !!record;
  view.box_person.visible = !!person;
  if (record) {
    new RecordIcon(view.view_cp).setData(record.id, music_star);
    view.txt_record.text = record.name;
  }
  if (person) {
    view.image_head.skin = `${AssetPath.icon}${person.icon_1}.png`;
    // The name told in the entry wins over the one in the template, which is left for entries that
    // tell none.
    view.txt_person.text = entry.star_name ?? entry.tutor_name ?? person.name;
  }
}
