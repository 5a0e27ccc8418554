import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';

/** How much better than the player others sell; one of them sells less. */
const RIVALS = [0.8, 1.1, 1.3, 1.7, 2.5];

/** The best sales of some companies, the player's among them: with a better record he overtakes the next. */
on('pingjiang_ranks', (player) => {
  const { data, id } = player;
  const best = data.GetHistoryMaxSale();
  const { tb_name, tb_lz2_guochang } = TemplateStore.data;
  const usual = tb_lz2_guochang[data.GetCompanyScale() - 1]?.record_base_sale[1] ?? 0;
  const company = { head: data.GetHead(), sex: data.GetSex(), vip: data.GetVip(), jiequ: data.GetJieQu() };
  const rivals = RIVALS.map((rate, i) => {
    const { family_name, name_male, name_female } = tb_name[(id + 3 * i) % tb_name.length];
    return {
      ...company,
      guid: `robot${i + 1}`,
      name: family_name + (i % 2 ? name_male : name_female),
      head: '',
      sex: i % 2,
      vip: 1 + i,
      total_sale: Math.round(Math.max(best, usual) * rate),
    };
  });
  const ranks = [...rivals, { ...company, guid: `${id}`, name: data.GetName(), total_sale: best }];
  ranks.sort((a, b) => b.total_sale - a.total_sale);
  const rank = 1 + ranks.findIndex(({ guid }) => guid === `${id}`);
  player.send('pingjiang_ranks', JSON.stringify({ rank, group: 1, jiequ: company.jiequ, ranks }));
});
