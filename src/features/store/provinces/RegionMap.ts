import { app } from '../../../core/app';
import { ratio, whole } from '../../../core/math/rounding';
import { tween, type ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Scope } from '../../../ui/page/Scope';
import { AssetPath } from '../../../ui/registry/AssetPath';

export interface PveMapInfo {
  /** The province where the company is. */
  readonly p_id: number;
  /** The one before it has just been won. */
  readonly is_complete: boolean;
  /** The city where the company is. */
  readonly pve_id: number;
}

type Province = Row<'tb_mdjy_province'>;

/** The looks of a province: its picture, its dot, its line. */
const looks = {
  current: { picture: 1, dot: 2, line: 2 },
  won: { picture: 2, dot: 3, line: 2 },
  ahead: { picture: 3, dot: 1, line: 1 },
  /** It has just been reached, and the player does not know yet. */
  reached: { picture: 3, dot: 2, line: 2 },
} as const;
const UNLOCK = { delay: 500, grow: 200, stay: 1000 };
const { ui } = AssetPath;

/** The map of the region where the company is, by how far it has come. */
export class RegionMap {
  constructor(
    private readonly view: ViewOf<'MenDianJingYing_JDYLUI'>,
    private readonly info: PveMapInfo,
    private readonly scope: Scope<object>,
  ) {}

  draw(): void {
    const { view, info } = this;
    const { p_id, is_complete } = info;
    const region = TemplateStore.getMdjy_provinceTempById(p_id)?.region_id;
    for (const box of view.box_area.children) box.visible = box.name === `box_${region}`;
    if (region === undefined) return;
    const provinces = TemplateStore.data.tb_mdjy_province.filter(({ region_id }) => region_id === region);
    const won = provinces.filter(({ id }) => app.pveMgr.GetStoreProvinceBit(id));
    for (const province of provinces) {
      if (won.includes(province)) this.show(province, 'won');
      else if (province.id !== p_id) this.show(province, 'ahead');
      else this.show(province, is_complete ? 'reached' : 'current');
    }
    const part = ratio(won.length, provinces.length);
    view.txt_rate.text = `${whole(100 * part)}%`;
    view.pro.value = part;
    view.image_new.visible = false;
    const current = provinces.find(({ id }) => id === p_id);
    if (is_complete && current) this.unlock(current, part);
  }

  private show({ id, name, province_icon, region_id }: Province, look: keyof typeof looks): void {
    const region = this.view.box_area.getChildByName(`box_${region_id}`);
    const [map, marker] = [region?.getChildByName(`map_${id}`), region?.getChildByName(`view_${id}`)];
    if (!map || !marker) return;
    const { picture, dot, line } = looks[look];
    map.skin = `${ui}mendianjingying_dt/${province_icon}_${picture}.png`;
    marker.image_dot.skin = `${ui}mendianjingying/tu_dian${dot}.png`;
    marker.image_line.skin = `${ui}mendianjingying/tu_xian${line}.png`;
    marker.box_cur.visible = look === 'current';
    marker.box_other.visible = look !== 'current';
    marker.txt_name.text = marker.txt_name1.text = name;
    marker.txt_pro.text = look === 'reached' ? '0%' : `省份进度：${provinceProgress(this.info.pve_id)}%`;
  }

  /** The province that has just been reached lights up. */
  private unlock(province: Province, part: number): void {
    const { pro, image_new } = this.view;
    this.scope.play([
      [
        UNLOCK.delay,
        () => {
          image_new.visible = true;
          image_new.scaleBoth(0);
          tween.to(image_new, { scaleX: 1, scaleY: 1 }, UNLOCK.grow, 'sineOut');
          pro.value = 0;
          tween.to(pro, { value: part }, UNLOCK.grow, 'sineOut');
        },
      ],
      [
        UNLOCK.delay + UNLOCK.stay,
        () => {
          image_new.visible = false;
          this.show(province, 'current');
        },
      ],
    ]);
    this.scope.add(() => {
      tween.clearAll(pro);
      tween.clearAll(image_new);
    });
  }
}

/** How many of the cities of the province are won, in per cent. */
function provinceProgress(level: number): number {
  const passed = (TemplateStore.getMdjy_cityTempById(level)?.pass_city ?? 1) - 1;
  return whole(100 * ratio(passed, app.pveMgr.cityGuanKaAllInfo.length));
}
