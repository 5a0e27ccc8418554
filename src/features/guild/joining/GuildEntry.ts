import { JituanMainData } from '../../../objects/guild/JituanMainData';
import { TemplateStore } from '../../../templates/TemplateStore';

/** A guild as the server lists it. */
export interface GuildEntry {
  readonly guid: string;
  readonly name: string;
  readonly ability: number;
  readonly level: number;
  /** Of its dormitory. */
  readonly dorm_lv: number;
  readonly total_member: number;
  readonly icon_id: number;
  /** 1 if its leaders decide on applications. */
  readonly verify: number;
  /** Those who hold a post. */
  readonly duty?: readonly { readonly zhiwei: number; readonly sex: number; readonly name: string }[];
}

export const capOf = ({ dorm_lv }: GuildEntry): number =>
  TemplateStore.getGroup_build_develop_sort(JituanMainData.JT_BUILD_TYPE_DORMITORY, dorm_lv)?.val ?? 0;

export const isFull = (guild: GuildEntry): boolean => guild.total_member >= capOf(guild);
