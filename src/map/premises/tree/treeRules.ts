import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import type { GroupMember } from '../../../features/guild/records/GroupMember';
import { sameGuid } from '../../../objects/guild/sameGuid';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

export const RIPE = 100;

/** A company tree, the player's own or that of a guild member. */
export interface CompanyTree {
  /** Percent; it is ripe at 100. */
  readonly growth: number;
  readonly quality: number;
  /** When it is gone, in server seconds; 0 for never. */
  readonly end: number;
  /** What the player has done with it: watered it today, picked its fruit. */
  readonly isWatered: boolean;
  readonly isPicked: boolean;
}

export function ownTree(): CompanyTree {
  const player = app.player;
  return {
    growth: player.GetTreeExp(),
    quality: player.GetTreeQuality(),
    end: player.GetTreeTime(),
    isWatered: !canTend(),
    isPicked: player.GetPlayerBit(PlayerData.BIT_PICKING_FRUIT),
  };
}

/** None if the member has no tree, or something else stands in its place. */
export function treeOf({ treeInfo }: GroupMember): CompanyTree | undefined {
  const tree = readObject(treeInfo);
  if (!tree) return undefined;
  const guid = app.player.getGuid();
  const isIn = (guids: unknown) =>
    !!guids && typeof guids === 'object' && Object.keys(guids).some((one) => sameGuid(one, guid));
  return {
    growth: Number(tree.jindu) || 0,
    quality: Number(tree.quality) || 0,
    end: Number(tree.time) || 0,
    isWatered: isIn(tree.water),
    isPicked: isIn(tree.extracts),
  };
}

export const isRipe = ({ growth }: CompanyTree): boolean => growth >= RIPE;
export const isGone = ({ end }: CompanyTree): boolean => end > 0 && end <= app.now;

/** The row of `tb_tree` that a tree has grown to. */
export function stageOf({
  growth,
  quality,
}: Pick<CompanyTree, 'growth' | 'quality'>): Row<'tb_tree'> | undefined {
  const stages = (TemplateStore.data.tb_tree ?? []).filter((row) => row.quality === quality);
  return stages.filter(({ water }) => water <= growth).at(-1) ?? stages[0];
}

/** Members of the guild but the player himself, with their living trees. */
export function memberTrees(): { member: GroupMember; tree: CompanyTree }[] {
  const guid = app.player.getGuid();
  return app.groupMgr.allMember.flatMap((member) => {
    const tree = sameGuid(member.guid, guid) ? undefined : treeOf(member);
    return tree && !isGone(tree) ? [{ member, tree }] : [];
  });
}

// What the player can still do today.

/** How often the own tree can be tended in a day; undefined without a configuration. */
export const tendingLimit = (): number | undefined => TemplateStore.getTree_configTempById(1)?.water_time_1;

function canTend(): boolean {
  const player = app.player;
  const end = player.GetTreeTime();
  const isAlive = player.GetTreeQuality() > 0 && (end === 0 || end > app.now);
  return isAlive && player.GetTreeExp() < RIPE && player.GetTreeNurse() < (tendingLimit() ?? 0);
}

/** Fruit that the player may pick in a day; undefined without a row for his VIP level. */
export const pickLimit = (): number | undefined =>
  TemplateStore.getVipTempById(app.player.GetVip())?.pluck_frequency;

export const hasPicksLeft = (): boolean =>
  app.player.GetTreeExtract() < (pickLimit() ?? Number.POSITIVE_INFINITY);

/** The first VIP level that allows more picks, 0 if none does. */
export function nextPickLevel(): number {
  const limit = pickLimit() ?? 0;
  return TemplateStore.data.tb_vip?.find(({ pluck_frequency }) => pluck_frequency > limit)?.id ?? 0;
}
