/*
 * Describes the two kinds of boxes that become a piece, keyed by item type, so that the pages need
 * no cases of their own. A kind holds its texts, its two properties with the values on offer, and
 * the functions that find a piece and order the request. The chosen values go to find in the order
 * of properties, and order then arranges them for the server. Both kinds return the same Piece,
 * though their tables name the columns differently.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import {
  getArtistIdentifyImg,
  getCollectionPosSkin,
  getEquipPosSkin,
  getSkinByAttrType,
} from '../../../ui/display/pictures';
import { getAttrTetByType } from '../../../ui/display/texts';
import type { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { StarHeadCell } from '../../artists/equipment/StarHeadCell';
import { specialText } from '../../artists/equipment/showPiece';
import { CollectionWearerHead } from './CollectionWearerHead';

const { icon } = AssetPath;
const [EQUIP_BOX, COLLECTION_BOX] = [30, 31];

/** What tells a piece from others of its quality. */
interface Property {
  /** Over the options, and in the place of what is not chosen yet. */
  title: string;
  hint: string;
  /**
   * Position i here is option i in the popup, which has five places, so a longer list would lose
   * its end.
   */
  values: readonly number[];
  nameOf(value: number): string;
  pictureOf(value: number): string;
}

/** What a box can become. */
export interface Piece {
  name: string;
  picture: string;
  attribute: number;
  /**
   * Shown with a plus sign beside the picture of the attribute.
   */
  worth: number;
  description: string;
  /** Who in the company could wear it. */
  wearers: readonly number[];
}

/** A kind of boxes that become one piece, which the player names by two properties. */
export interface BoxKind {
  title: string;
  wearers: string;
  nobody: string;
  /** What has to be chosen first. */
  missing: string;
  /**
   * The index matters: the value of the first property becomes the first argument of find and
   * order.
   */
  properties: readonly [Property, Property];
  /**
   * The class itself, which the page hands to its list as the renderer for wearers.
   */
  Head: new () => ItemViewBase;
  /** Who tells that the piece has come. */
  manager(): typeof app.equipMgr | typeof app.collectionMgr;
  /**
   * Gives undefined when no row fits, as happens while a property is still open.
   */
  find(quality: number, first: number, second: number): Piece | undefined;
  /** The properties in the order of the request. */
  order(first: number, second: number): readonly [number, number];
}

/**
 * Names values that count up from first: named(1, ...) gives its second name for 2. Values outside
 * the names give an empty text.
 */
const named =
  (first: number, ...names: string[]) =>
  (value: number): string =>
    names[value - first] ?? '';

export const boxKinds: Readonly<Record<number, BoxKind>> = {
  [EQUIP_BOX]: {
    title: '装备详情',
    wearers: '可穿戴艺人',
    nobody: '您暂无可穿戴该装备的艺人',
    missing: '选择身份类型和装备位置后出现对应装备详情',
    properties: [
      {
        title: '身份选择',
        hint: '身份类型',
        values: [1, 2, 3],
        nameOf: named(1, '主唱', '舞者', '演奏'),
        pictureOf: getArtistIdentifyImg,
      },
      {
        title: '位置选择',
        hint: '装备位置',
        values: [0, 1, 2, 3, 4],
        nameOf: named(0, '音箱', '八音盒', '作曲本', '耳机', '麦克风'),
        pictureOf: getEquipPosSkin,
      },
    ],
    Head: StarHeadCell,
    // A function, so the manager is looked up when a page asks and not when this table is built.
    manager: () => app.equipMgr,
    find(quality, identity, place) {
      const row = TemplateStore.data.tb_equip.find(
        ({ equip_quality, special_need, pos }) =>
          equip_quality === quality && special_need === identity && pos === place,
      );
      // A piece whose item is missing is still found, with an empty name and picture.
      const item = row && TemplateStore.getItemTempById(row.equip_id);
      // The place also serves as the attribute. The worth is that of level 1, from the column for
      // the quality: quality 4 reads add_4, and a missing value counts as 0.
      return (
        row && {
          name: item?.name ?? '',
          picture: item ? `${icon}${item.icon}.png` : '',
          attribute: row.pos,
          worth: TemplateStore.getEquip_levelTempById(1)?.[`add_${row.equip_quality}`] ?? 0,
          description: specialText(row),
          wearers: app.equipMgr.getWearStarById(row.pos),
        }
      );
    },
    order: (identity, place) => [identity, place],
  },
  [COLLECTION_BOX]: {
    title: '藏品详情',
    wearers: '可穿戴导师',
    nobody: '您暂无可穿戴该藏品的导师',
    missing: '选择藏品属性和藏品位置后出现对应藏品详情',
    properties: [
      {
        title: '属性选择',
        hint: '藏品属性',
        values: [0, 1, 2, 3, 4],
        nameOf: getAttrTetByType,
        pictureOf: getSkinByAttrType,
      },
      {
        title: '位置选择',
        hint: '藏品位置',
        values: [1, 2, 3, 4],
        nameOf: named(1, '位置一', '位置二', '位置三', '位置四'),
        pictureOf: getCollectionPosSkin,
      },
    ],
    Head: CollectionWearerHead,
    manager: () => app.collectionMgr,
    find(quality, attribute, place) {
      // In this table the quality is star_level and the attribute is tips.
      const row = TemplateStore.data.tb_daoshi_cangpin.find(
        ({ star_level, tips, pos }) => star_level === quality && tips === attribute && pos === place,
      );
      return (
        row && {
          name: row.name,
          picture: `${icon}${row.icon}.png`,
          attribute: row.tips,
          worth: row.attr,
          description: TemplateStore.getItemTempById(row.tem_number)?.itemdesc ?? '',
          wearers: app.collectionMgr.getWearTutorsById(row.id),
        }
      );
    },
    // The server wants the place first, the reverse of the order in which the player chooses.
    order: (attribute, place) => [place, attribute],
  },
};
