import { NewsEffect } from '../../../src/features/recording/rules/StarEffectCalculator';
import type { Row } from '../../../src/templates/rows';
import { artistsOf, hasArtist } from '../../game/artists';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { pick } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { eventsOf } from './company';

/** The text of event n stands so many rows further on. */
const LINES = 210;
const GENRES = 8;
/** What a hype of the first kind does at least and at most, in per cent; others do a multiple. */
const HYPE = [5, 10] as const;
const MOST_NEWS = 5;
/** The papers get new interest with every day. */
const DAILY_HEAT = 200;
const MOST_HEAT = 2000;

const isAboutGenre = ({ type }: Row<'tb_event'>) => type >= NewsEffect.GENRE_UP;

/** Puts an event on the first page. */
function report(player: Player, id: number, star_id: number, style: number): void {
  const { effect } = TemplateStore.getEventTempById(id)!;
  const event = { id, des_id: LINES + id, star_id, effect, style };
  player.data.SetRecordEventList(JSON.stringify([event, ...eventsOf(player)].slice(0, MOST_NEWS)));
}

/** Every day the papers write about somebody, or about a genre. */
everyDay((player) => {
  const { data } = player;
  data.SetMediaHeat(Math.max(data.GetMediaHeat(), Math.min(data.GetMediaHeat() + DAILY_HEAT, MOST_HEAT)));
  data.SetRecordEventList('');
  const artists = artistsOf(player);
  const event = pick(TemplateStore.data.tb_event.filter((row) => isAboutGenre(row) || artists.length > 0));
  if (!event) return;
  if (isAboutGenre(event)) report(player, event.id, 0, 1 + Math.floor(Math.random() * GENRES));
  else report(player, event.id, pick(artists).id, 0);
});

found(({ data }, isGrown) => {
  if (isGrown) data.SetMediaHeat(MOST_HEAT);
});

/** The player sees to it that the papers write well of an artist. Kinds count from 1. */
on('record_event_hype', (player, { star_id, type: kind }) => {
  const { data } = player;
  const [, price = Number.POSITIVE_INFINITY] = TemplateStore.getEvent_hypeTempById(kind)?.cost ?? [];
  if (!hasArtist(player, star_id) || data.GetMediaHeat() < price) return;
  const [least, most] = HYPE.map((effect) => effect * kind);
  const event = pick(
    TemplateStore.data.tb_event.filter(
      ({ type, effect }) => type === NewsEffect.STRONGER && effect >= least && effect <= most,
    ),
  );
  if (!event) return;
  data.SetMediaHeat(data.GetMediaHeat() - price);
  report(player, event.id, star_id, 0);
  count(player, 'hyping');
});
