import { BuildingId } from '../../ui/registry/BuildingId';
import { GuidePlace } from '../../ui/registry/GuidePlace';

/** The areas of the main screen. */
export const Area = { COMPANY: 1, PARK: 2, INTERNATIONAL: 3 } as const;

/** A control of the main screen, or a building of the company with a control on the page that it opens. */
export interface Place {
  /** None for a place that does not lie in an area: it is always there. */
  area?: number;
  /** The path of the control, "" for none. */
  control: string;
  /** Milliseconds before the control of the main screen is pointed at. */
  delay?: number;
  building?: number;
}

const button = (control: string, delay = 300): Place => ({ area: Area.COMPANY, control, delay });
const inPark = (control: string): Place => ({ area: Area.PARK, control, delay: 300 });
const inside = (building: number, control = ''): Place => ({ area: Area.COMPANY, building, control });

const {
  BUILD_LUYIN,
  BUILD_GONGGUAN,
  BUILD_FAXING,
  BUILD_TUIGUANG,
  BUILD_TUANTI,
  BUILD_LAOBANSHI,
  BUILD_PARKING,
  BUILD_TREE,
  BUILD_RENSHI,
  BUILD_ZHENGJIAO,
  BUILD_PLANE,
} = BuildingId;

/** Where `gotoPage` leads, by number. */
export const places: Readonly<Record<number, Place>> = {
  [GuidePlace.ARTISTS]: button('btn_star', 600),
  2: button('btn_tutor', 600),
  [GuidePlace.STUDIO]: inside(BUILD_LUYIN, 'view_luzhi,btn_faxing'),
  [GuidePlace.RELEASES]: inside(BUILD_FAXING, 'view_faxing,btn_faxing'),
  5: inPark('btn_xcb'),
  [GuidePlace.RECRUITMENT]: inPark('btn_ck'),
  7: inside(BUILD_GONGGUAN, 'view_gongguan,btn_group'),
  8: button('btn_fk', 600),
  9: inside(BUILD_LUYIN, 'view_yg_0'),
  [GuidePlace.STUDIO_LEVEL]: inside(BUILD_LUYIN, 'btn_lvup'),
  11: button('image_RW'),
  [GuidePlace.STORES]: inPark('btn_scb'),
  13: inside(BUILD_FAXING, 'view_yg_0'),
  14: inside(BUILD_FAXING, 'btn_lvup'),
  [GuidePlace.SONGS]: inPark('btn_xcb'),
  16: inside(BUILD_GONGGUAN, 'btn_lvup'),
  [GuidePlace.GIGS]: inPark('box_mxzl'),
  18: button('btn_group'),
  [GuidePlace.CONTESTS]: inPark('btn_pvp'),
  [GuidePlace.FESTIVAL]: inPark('btn_sd'),
  21: inside(BUILD_TUIGUANG, 'btn_lvup'),
  22: inside(BUILD_TUIGUANG, 'view_sw,btn_faxing'),
  [GuidePlace.AVENUE]: inPark('btn_gwzb'),
  [GuidePlace.CHOSEN_BUILDING]: inside(0, 'btn_build'),
  25: inside(BUILD_GONGGUAN, 'view_yg_0'),
  26: inside(BUILD_TUIGUANG, 'view_yg_0'),
  [GuidePlace.BAG]: button('btn_bag', 600),
  28: inPark('btn_yxzx'),
  29: inside(BUILD_LUYIN, 'view_luzhi,box_gq'),
  30: inside(BUILD_LUYIN, 'view_luzhi,box_gb'),
  31: button(''),
  32: inside(BUILD_TUANTI),
  [GuidePlace.SYNTHESIZER]: inside(BUILD_LUYIN, 'view_luzhi,box_hc'),
  34: inside(BUILD_LUYIN, 'yyhcq'),
  [GuidePlace.OVERSEAS]: inside(BUILD_FAXING, 'view_faxing,box_hwfx'),
  [GuidePlace.OFFICE]: inside(BUILD_LAOBANSHI),
  37: inside(BUILD_GONGGUAN, 'view_gongguan,btn_faxing'),
  38: inside(BUILD_TUIGUANG, 'view_sw,btn_auction'),
  39: inside(BUILD_PARKING),
  40: button('btn_zhuangxiu', 600),
  41: inside(BUILD_PLANE),
  42: { control: 'btm_friend', delay: 600 },
  43: inside(BUILD_TREE, 'qyzs'),
  44: inside(BUILD_ZHENGJIAO),
  45: inside(BUILD_RENSHI),
  [GuidePlace.EXCHANGE]: inside(BUILD_ZHENGJIAO, 'zjh'),
  [GuidePlace.STOCK_MARKET]: { area: Area.INTERNATIONAL, control: 'btn_zq', delay: 300 },
};
