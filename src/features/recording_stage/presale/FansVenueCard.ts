/*
 * Shows one venue for selling the record and sends the player's choice of it to the server. The
 * constructor fills in what stays the same, while `refresh` sets what hangs on VIP level, company
 * level and price, so the owner has to call it once after building the card and again when these
 * change. `clear` passes the end of the card on to its policy badge.
 */
import { app } from '../../../core/app';
import { tween, type ViewOf } from '../../../engine';
import { PolicyKind } from '../../../objects/company/policyKinds';
import type { Row } from '../../../templates/rows';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { releasePrice } from '../../recording/rules/releasePrice';
import { showPrice } from './cost';

const FOLDER = `${AssetPath.ui}luzhi_xzcd/`;

/** A house where the record can be sold. */
export class FansVenueCard {
  private readonly policy: PolicyBadge;

  constructor(
    readonly view: ViewOf<'LuZhi2_XZCD1#view_1UI'>,
    private readonly venue: Row<'tb_fans_venue'>,
  ) {
    const { id, name, describe_time, limit, show } = venue;
    view.image_bg.skin = `${FOLDER}tu_jq${id}.png`;
    view.image_type.skin = `${FOLDER}tu_jq5_${id}.png`;
    view.image_eff.skin = `${FOLDER}tu_jq4_${id}.png`;
    view.image_icon.skin = `${AssetPath.ui}luzhi_tongyong/tu_jz${id}.png`;
    view.label_name.text = name;
    view.label_desc.innerHTML = describe_time;
    view.label_limit.text = `VIP${limit}开启`;
    view.lab_jiesuo.text = `企业等级${show}后解锁`;
    this.policy = new PolicyBadge(view.view_zc);
    if (this.price.length) this.policy.init(PolicyKind.RELEASE_COSTS);
    view.box_root.scaleBoth(0);
    // The cards grow in by venue id: id 1 starts at once, id 3 after 160 ms.
    tween.to(view.box_root, { scaleX: 1, scaleY: 1 }, 250, 'backOut', undefined, 80 * (id - 1));
  }

  refresh(): void {
    const { view, venue, price } = this;
    const player = app.player;
    const isAllowed = player.GetVip() >= venue.limit;
    view.box_limit.visible = !isAllowed;
    view.btn_zu.visible = isAllowed;
    // The company level is tested apart from the VIP level, so both covers can show together.
    view.box_lock.visible = player.GetCompanyLv() < venue.show;
    view.img_cost_1.visible = price.length > 0;
    if (price.length) showPrice(price, view.img_cost_1, view.lab_cost_1);
    else view.lab_cost_1.text = '免费';
  }

  choose(): void {
    // Nothing on the card changes here; without enough items no request goes out.
    if (app.itemMgr.checkItemCount(this.price)) app.network.call_record_select_house(this.venue.id);
  }

  clear(): void {
    this.policy.clear();
  }

  private get price(): readonly number[] {
    return releasePrice({ venue: this.venue });
  }
}
