import type { Guild } from '../../game/Guild';
import { TemplateStore } from '../../game/tables';

/** Whom the first members of a grown company's guild lend. */
const artists = [9, 17, 22, 15, 20];
const LEVEL = 40;
/** What their training has made of the attributes that they began with. */
const TRAINING = 8;

export function lend({ data: guild }: Guild): void {
  artists.forEach((id, i) => {
    const row = TemplateStore.getArtistTempById(id);
    if (!row) return;
    const attr = [0, 1, 2, 3, 4].flatMap((type) => {
      const place = row.attr_type.indexOf(type);
      return [type, (row.attr_val[place] ?? 0) * TRAINING];
    });
    const force = attr.filter((_, at) => at % 2 === 1).reduce((sum, value) => sum + value);
    const owner = i + 1;
    const offer = {
      id,
      name: row.name,
      lv: LEVEL + 3 * i,
      stars: 2 + i,
      force,
      attr,
      player_guid: guild.GetMemberGuid(owner),
      owner: guild.GetMemberName(owner),
      head: guild.GetMemberHead(owner),
    };
    guild.SetJiTuanStarRentInfo(i, JSON.stringify(offer));
  });
}
