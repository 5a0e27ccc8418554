import { SystemId } from '../../ui/registry/SystemId';

/** The ways in the park and in the international area: the system behind each, and the end of its control names. */
export const areaLocks = [
  [SystemId.SYS_FESTIVAL, 'yyj'],
  [SystemId.SYS_AVENUE, 'xgdd'],
  [SystemId.SYS_DRAFT, 'gwzb'],
  [SystemId.SYS_XUNHUI, 'xhyc'],
  [SystemId.SYS_EXPLORE, 'cjxt'],
  [SystemId.SYS_YRTG, 'yrtg'],
  [SystemId.SYS_PVE, 'sczl'],
  [SystemId.SYS_DL, 'dl'],
  [SystemId.SYS_SH3, 'zq'],
] as const;

/** Buttons of the company that are gray as long as their system is closed. */
export const companyLocks = [
  [SystemId.SYS_STAR, 'btn_star'],
  [SystemId.SYS_DS, 'btn_tutor'],
  [SystemId.SYS_FANGKE, 'btn_fk'],
  [SystemId.SYS_GROUP, 'btn_group'],
  [SystemId.SYS_JIAJU, 'btn_zhuangxiu'],
] as const;
