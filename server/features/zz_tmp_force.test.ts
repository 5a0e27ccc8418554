/*
 * Enters a grown company and writes its main values, the force of each tutor and that of its own
 * artists to a text file, one line for each group.
 */
import { writeFileSync } from 'node:fs';
import { test } from 'vitest';
import { enterGrown } from '../game/testServer';
import { TemplateStore } from '../game/tables';
test('x', async () => {
  const p = await enterGrown('zz');
  const { tutors, stars, data } = p.company;
  // The folder has to exist, as writeFileSync does not create it.
  writeFileSync('/tmp/gig/force.txt', [ [data.GetCompanyLv(), data.GetVip(), data.GetDiamond(), data.GetJieQu(), data.GetAosId(), data.GetJiTuanGuid()].join(' '),
  TemplateStore.data.tb_daoshi.map(({id}) => [tutors.GetTutorId(id-1), tutors.GetTutorForce(id-1)]).join(' | '),
  TemplateStore.data.tb_artist.filter(({id}) => stars.GetStarId(id-1) === id).map(({id, quality, identity, name}) => [id, name, quality, identity, stars.GetStarForce(id-1)]).join(' | '),
  ].join('\n'));
});
