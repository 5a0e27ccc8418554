/*
 * Carries out the player's choice of what else becomes of a record: it is sent abroad, kept for
 * the mixer, or neither. The choice is open as long as its mark is in the player's data. The mark
 * is cleared only when the choice has succeeded, so a full store or a closed system leaves the
 * player free to choose again, and a second message after a success does nothing.
 */
import { itemIds } from '../../../content/tables/ids';
import type { MusicRecordData } from '../../../src/features/recording/data/MusicRecordData';
import { GRASSROOTS } from '../../../src/objects/artists';
import { SystemId } from '../../../src/ui/registry/SystemId';
import { DAY, now } from '../../game/clock';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { drawMarkets, freeSuitcase, keepRecord } from '../publishing/overseasBag';
import { freePlace } from '../song_creation/storedRecords';
import { isOpen, starOf } from './company';
import { recordingOf } from './current';

const NOWHERE = 0;
const ABROAD = 1;

/** Those who can speak for a record abroad: the best tutor, the strongest artist, and the weakest. */
function speakersOf(player: Player, { posInfo }: MusicRecordData) {
  // Ids without a row or an artist drop out, and so do members up to GRASSROOTS. Both lists are
  // sorted downwards; a lone artist is therefore the strongest and the weakest at once, and with
  // nobody left the entries are undefined.
  const { data, tutors } = player;
  const [tutor] = (JSON.parse(data.GetRecordTutorInfo() || '[]') as number[])
    .flatMap((id) => TemplateStore.getDaoshiTempById(id) ?? [])
    .sort((a, b) => b.stars - a.stars);
  const stars = posInfo
    .flatMap((id) => (id > GRASSROOTS ? (starOf(player, id) ?? []) : []))
    .sort((a, b) => b.starForce - a.starForce)
    .map(({ starId: star_id, starName: star_name, starTemp, starForce: star_force }) => {
      return { star_id, star_name, star_quality: starTemp!.quality, star_force };
    });
  const max = tutor && {
    tutor_id: tutor.id,
    tutor_name: tutors.GetTutorName(tutor.id - 1),
    tutor_quality: tutor.stars,
  };
  return { daoshi_info: { max }, star_info: { max: stars[0], min: stars.at(-1) } };
}

function sendAbroad(player: Player, recording: MusicRecordData): boolean {
  const { id, name, goldState: gold_state, total_sale: sale, state, star_lv: music_star, reward } = recording;
  // No free suitcase is told by a falsy place here, unlike in keepForMixer, where 0 is a place
  // like others and only a negative number means that there is no room.
  const place = freeSuitcase(player);
  if (!place || !isOpen(player, SystemId.SYS_HWFX)) return false;
  keepRecord(player, place, {
    id,
    name,
    gold_state,
    type: null,
    market_id: 0,
    market_id_temp: drawMarkets(),
    sale,
    state,
    music_star,
    time: now() + DAY,
    star_list: recording.posInfo,
    ...speakersOf(player, recording),
    reward: [itemIds.banknote, reward[reward.indexOf(itemIds.banknote) + 1]],
  });
  return true;
}

function keepForMixer(player: Player, recording: MusicRecordData): boolean {
  const { data } = player;
  const { id, name, state, goldState: gold_state, total_sale, star_lv: music_star } = recording;
  const place = freePlace(player);
  if (place < 0 || !isOpen(player, SystemId.SYS_HCQXZ)) return false;
  const record = { time: now() + DAY, id, name, state, gold_state, total_sale, music_star };
  data.SetCphcRecordList(place, JSON.stringify(record));
  return true;
}

/** A good record goes abroad as well, or into the mixer, or nowhere else. */
on('select_hwfx_cphc', (player, { type }) => {
  const { data } = player;
  if (!data.GetHwfxOrCphcData() || type > 2) return;
  const recording = recordingOf(player);
  // For NOWHERE this picks keepForMixer too, but the test below is true before take would be
  // called.
  const take = type === ABROAD ? sendAbroad : keepForMixer;
  if (type === NOWHERE || take(player, recording)) data.SetHwfxOrCphcData('');
});
