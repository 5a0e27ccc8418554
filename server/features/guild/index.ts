import { found } from '../../game/found';
import { TemplateStore } from '../../game/tables';

/** Who lends an artist to the guild, and whom. */
const lenders = [
  ['阿哲', 9, 'head_2'],
  ['晚风', 17, 'head_5'],
  ['南瓜', 22, 'head_7'],
  ['小满', 15, 'head_4'],
  ['大橘', 20, 'head_9'],
] as const;
const LEVEL = 40;
/** What their training has made of the attributes that they began with. */
const TRAINING = 8;

// A grown company is in a guild whose members lend artists.
found(({ data, guild }, isGrown) => {
  if (!isGrown) return;
  data.SetJiTuanGuid('jituanmain.1');
  guild.SetName('星河商会');
  lenders.forEach(([owner, id, head], i) => {
    const row = TemplateStore.getArtistTempById(id);
    if (!row) return;
    const attr = [0, 1, 2, 3, 4].flatMap((type) => {
      const place = row.attr_type.indexOf(type);
      return [type, (row.attr_val[place] ?? 0) * TRAINING];
    });
    const force = attr.filter((_, at) => at % 2 === 1).reduce((sum, value) => sum + value);
    const offer = { id, name: row.name, lv: LEVEL + 3 * i, stars: 2 + i, force, attr };
    guild.SetJiTuanStarRentInfo(
      i,
      JSON.stringify({
        ...offer,
        player_guid: `playerdata.robot${i}`,
        owner,
        head: `ui%2Fq_head%2F${head}.jpg`,
      }),
    );
  });
});
