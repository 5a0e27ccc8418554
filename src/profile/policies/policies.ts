/*
 * Holds what the policy pages share: who owns a policy, whether it is new, its pictures and texts,
 * and the order of lists. Lists are sorted as copies, because rows are found by their place in the
 * table and sorting the table itself would break every lookup by id. Each list gets fresh entries
 * with nothing selected.
 */
import { app } from '../../core/app';
import { highestFirst } from '../../core/highestFirst';
import { StringUtil } from '../../core/text/StringUtil';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../../ui/registry/AssetPath';

/** A row of a list of policies. */
export interface PolicyEntry {
  readonly temp: Row<'tb_qiye_policy'>;
  selected: boolean;
}

/**
 * Without the table the list is empty.
 */
export const allPolicies = (): readonly Row<'tb_qiye_policy'>[] => TemplateStore.data.tb_qiye_policy ?? [];
/**
 * Policy 1 is flag 0 of the player.
 */
export const isOwned = ({ id }: Row<'tb_qiye_policy'>): boolean => app.player.GetCompanyPolicyId(id - 1);
export const isNew = ({ id }: Row<'tb_qiye_policy'>): boolean =>
  !app.clientDataRemoteMgr.getNewPolicyState(id);

export const skinOf = (name: string): string => `${AssetPath.ui}laobanshi/${name}`;
export const kindSkin = (kind: number): string => skinOf(`tu_biao${kind}.png`);
export const pictureOf = ({ show }: Row<'tb_qiye_policy'>): string => skinOf(`${show}.jpg`);
export const frameOf = ({ quality }: Row<'tb_qiye_policy'>): string => skinOf(`tu_kuang${quality}.png`);
export const textOf = ({ desc, number }: Row<'tb_qiye_policy'>): string =>
  StringUtil.substitute(desc, number);
export const scaleName = (scale: number): string => TemplateStore.getQiyeTempById(scale)?.name ?? '';

/** The player's own policies come first, and among them the new ones. */
export const listed = (rows: readonly Row<'tb_qiye_policy'>[]): PolicyEntry[] =>
  [...rows]
    .sort(
      highestFirst(
        (row) => Number(isOwned(row)),
        (row) => Number(isNew(row)),
        ({ id }) => -id,
      ),
    )
    .map((temp) => ({ temp, selected: false }));

/** The player has looked at a list. */
export function markSeen(entries: readonly PolicyEntry[]): void {
  // Policies not owned yet keep their state, so they still show as new once the player gets them.
  for (const { temp } of entries)
    if (isOwned(temp) && isNew(temp)) app.clientDataRemoteMgr.setNewPolicyState(temp.id);
}
