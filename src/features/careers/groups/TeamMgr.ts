import { app } from '../../../core/app';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import { watchFields } from '../../../objects/fields/watchFields';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getJiequName, getMusicLabel } from '../../../ui/display/texts';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import type { StarData } from '../../artists/StarData';
import {
  abilityOf,
  archivesOf,
  bondOf,
  bonusOf,
  candidatesOf,
  canLeave,
  isCollected,
  LEAST_QUALITY,
  levelAfter,
  levelOf,
  PLACES,
  SLOTS,
  suits,
  traineesAt,
  traineesOf,
} from './rules';
import { Team } from './Team';

const places = Array.from({ length: PLACES }, (_, i) => i);
const isOwned = (artist: number) => app.starMgr.getStarById(artist) !== null;

/** The groups of the company's artists. */
export class TeamMgr {
  /** Something about the groups has changed. */
  static readonly CHANGED = 'TEAM_CHANGED';

  /** Fires `CHANGED`. */
  handel = new EventDispatcher();
  teams: readonly Team[] = [];
  private stop: (() => void) | undefined;

  init(): void {
    this.stop?.();
    this.teams = Array.from({ length: SLOTS }, (_, i) => new Team(i));
    const fields = ['TeamLv', 'TeamId', 'TeamStarId', 'TeamPosUnlock', 'TeamName'] as const;
    this.stop = watchFields(app.player, fields, this, this.updateTeam);
    this.updateTeam();
  }

  dispose(): void {
    this.stop?.();
    this.stop = undefined;
    this.handel.offAll();
    this.teams = [];
  }

  updateTeam(): void {
    const data = app.player;
    for (const team of this.teams) {
      const { index } = team;
      team.id = data.GetTeamId(index);
      team.lv = data.GetTeamLv(index);
      team.name = data.GetTeamName(index);
      team.starids = places.map((place) => data.GetTeamStarId(PLACES * index + place));
      team.pos_unlocks = places.map((place) => data.GetTeamPosUnlock(PLACES * index + place));
    }
    this.handel.event(TeamMgr.CHANGED);
  }

  // Groups. An index is one of the company's places for a group, an id says which group it is.

  getTeamByIndex(index: number): Team | null {
    return this.teams[index] ?? null;
  }
  getTeamById(group: number): Team | null {
    return this.teams.find(({ id }) => id === group) ?? null;
  }
  private founded(index: number): Team | null {
    const team = this.getTeamByIndex(index);
    return team?.id ? team : null;
  }

  // Artists.

  /** Everybody who could belong to a group, also those whom the company does not have. */
  getTeamAllMemberId(group: number, except = 0): number[] {
    return candidatesOf(group).filter((id) => !except || id !== except);
  }

  /** How many of them the company has, and how many there are. */
  getCollected(group: number): [owned: number, all: number] {
    const all = candidatesOf(group);
    return [all.filter(isOwned).length, all.length];
  }
  getJinduById(group: number): number {
    const [owned, all] = this.getCollected(group);
    return all ? owned / all : 0;
  }

  /** The company's strongest artist who is best at one of two genres, 0 for none. */
  getMaxStarIdByStyle(one: number, other: number, least = LEAST_QUALITY): number {
    let best: StarData | undefined;
    for (const star of app.starMgr.starListUnsort) {
      if (!star.starTemp || !suits(star.starTemp, [one, other], least)) continue;
      if (star.starForce > (best?.starForce ?? 0)) best = star;
    }
    return best?.starId ?? 0;
  }

  /** How many trainees a group can have. */
  getTraineNum(): number {
    return traineesAt(app.player.GetJieQu());
  }
  getTraineById(group: number): StarData[] {
    return traineesOf(group, app.starMgr.starListUnsort, app.player.GetJieQu());
  }
  getTraineIdsById(group: number): number[] {
    return this.getTraineById(group).map(({ starId }) => starId);
  }

  getMusicLabel(genre: number): string {
    return getMusicLabel(genre);
  }

  // What a group is worth.

  getTeamAbilityByIndex(index: number): number {
    const team = this.founded(index);
    if (!team) return 0;
    const members = team.starids.flatMap((id) => (id && app.starMgr.getStarById(id)) || []);
    return abilityOf(members, this.getTraineById(team.id));
  }

  private levelAt(index: number): Row<'tb_tt_lv'> | undefined {
    const team = this.founded(index);
    return team ? levelOf(team.id, team.lv) : undefined;
  }
  getTeamLvTempIdByIndex(index: number): number {
    return this.levelAt(index)?.id ?? 0;
  }

  /** What the bond of a group adds in a recording, in hundredths of a per cent. */
  getTeamYokeAddById(group: number): number {
    const team = group ? this.getTeamById(group) : null;
    return bondOf(team ? this.levelAt(team.index) : undefined);
  }

  /** What the archives of a group add, as [attribute, value …]. */
  getAddAttrByIndex(index: number): number[] {
    const team = this.founded(index);
    return team ? bonusOf(team.id, (id) => app.player.GetTeamArchiveCollect(id - 1)) : [];
  }

  /** Whether a group can rise. If it cannot, the player may be told why. */
  isUpTeamLevelByIndex(index: number, showTip = false): boolean {
    const level = this.levelAt(index);
    if (!level || !levelAfter(level)) return false;
    const ability = this.getTeamAbilityByIndex(index);
    if (canLeave(level, ability, app.player.GetJieQu())) return true;
    if (!showTip) return false;
    const isWeak = ability < level.ability;
    app.showTip(isWeak ? '团体能力值不足~' : `达到${getJiequName(level.type_limit)}后可继续升级~`);
    return false;
  }

  // Red dots.

  /** A group can be founded. */
  checkCreateTeamRed(index: number): boolean {
    if (!isOpen(SystemId.SYS_TEAN) || this.founded(index) || (index > 0 && !this.founded(index - 1)))
      return false;
    const district = TemplateStore.getTt_configTempById(1)?.combination_open[index];
    if (!district || app.player.GetJieQu() < district) return false;
    return TemplateStore.data.tb_tt_group.some(
      ({ id }) => !this.getTeamById(id) && candidatesOf(id).some(isOwned),
    );
  }

  checkTeamUpRed(index: number): boolean {
    return isOpen(SystemId.SYS_TEAN) && this.isUpTeamLevelByIndex(index);
  }

  /** A chest for the artists of a group can be opened. */
  checkCollectRed(index: number): boolean {
    const team = this.founded(index);
    if (!team || !isOpen(SystemId.SYS_TEAN)) return false;
    return TemplateStore.data.tb_tt_collect.some(({ id }) => this.isChestFull(index, id));
  }

  /** Whether enough artists are there for a chest, and nobody has opened it. */
  isChestFull(index: number, chest: number): boolean {
    const row = TemplateStore.getTt_collectTempById(chest);
    if (!row || app.player.GetTeamStarNumCollect(PLACES * index + chest - 1)) return false;
    return isCollected(...this.getCollected(this.getTeamByIndex(index)?.id ?? 0), row.progress);
  }

  /** An archive is complete and waits to be activated. */
  checkTeamRelationRed(index: number): boolean {
    const team = this.founded(index);
    return !!team && isOpen(SystemId.SYS_TEAN) && archivesOf(team.id).some((row) => this.isComplete(row));
  }

  /** Whether all artists of an archive are there, and it is not active yet. */
  isComplete({ id, star_id }: Row<'tb_tt_interpersonal'>): boolean {
    return !app.player.GetTeamArchiveCollect(id - 1) && star_id.every(isOwned);
  }

  /** Something waits in the practice rooms. */
  checkCollectRedHud(): boolean {
    return this.teams.some(
      ({ index }) =>
        this.checkCreateTeamRed(index) ||
        this.checkCollectRed(index) ||
        this.checkTeamRelationRed(index) ||
        this.checkTeamUpRed(index),
    );
  }
}
