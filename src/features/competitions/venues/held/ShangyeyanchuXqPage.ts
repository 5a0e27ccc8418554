/*
 * Shows one venue with its team and offers what fits the viewer: revenge on another's show, an end
 * to the player's own, or no button for a guild mate's. setData() parses the venue out of the slot
 * before onOpen(), which closes the page if there is none. Revenge goes on to the fight page,
 * while ending asks first and then runs stopShow().
 */
import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { isMe } from '../../../../objects/player/isMe';
import { PageBase } from '../../../../ui/page/PageBase';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { PvpMgr } from '../../PvpMgr';
import { showTeam, showVenue, type Venue, venueRow } from '../Venue';
import { Owner, type ShowSlot, slotOfVenue, venueOf } from './slots';

const PLACES = [0, 1, 2, 3, 4];
const TEAM_X = 14;
/**
 * Has to equal Mode.REVENGE of ShangyeyanchuZdPage, which shows its revenge button for that value.
 */
const REVENGE = 1;
/** The server has ended the show by then. */
const ENDED = 300;

/** A show under way: the player's own, one of his guild, or that of somebody who has robbed him. */
export class ShangyeyanchuXqPage extends PageBase {
  override readonly viewName = 'ShangYeYanChu_YCXQUI';
  private venue: Venue | undefined;
  private type: number = Owner.PLAYER;

  setData(slot: ShowSlot, type: number = Owner.PLAYER): void {
    this.venue = venueOf(slot);
    this.type = type;
  }

  protected override onOpen(): void {
    const { view, scope, venue, type } = this;
    if (!venue) {
      this.close();
      return;
    }
    const player = app.player;
    const guild = player.GetJiTuanGuid();
    const isOwn = isMe(venue.own_guid);
    // An empty guild id is ruled out, as it would otherwise match a venue whose jituan_guid is
    // empty too.
    const isOfGuild = !isOwn && guild !== '' && venue.jituan_guid === guild;
    showVenue(view.view_venue, venue);
    view.txt_force.text = `能力：${TextHelper.sampleNum(venue.hp)}`;
    showTeam(
      PLACES.map((i) => view[`view_star${i}`]),
      venue,
      TEAM_X,
    );
    view.btn_sure.label = type === Owner.OTHER ? '复 仇' : '结束演出';
    view.btn_sure.visible = !isOfGuild;
    view.image_group.visible = isOfGuild;
    // The handler is chosen once, by the same test as the label above, so the two have to change
    // together.
    scope.tap(view.btn_sure, type === Owner.OTHER ? this.revenge : this.askToEnd);
  }

  private revenge(): void {
    const { venue } = this;
    app.open(PageId.SHANGYEYANCHU_ZD_PAGE, venue!, REVENGE);
    this.close();
  }

  private askToEnd(): void {
    const name = HtmlUtil.addHtmlColor(venueRow(this.venue!)?.name ?? '', UIColor.COLOR_ORANGE);
    app.uiRoot.alert(`确定要取消再 ${name} 的演出场次吗？`, () => this.stopShow());
  }

  /** The venue tells which of the places is meant, wherever the player has come from. */
  private stopShow(): void {
    // A place can be 0, so -1 alone means that the player does not perform there. Then nothing is
    // cancelled, but the steps below still run.
    const slot = slotOfVenue(this.venue!.id);
    if (slot >= 0) app.network.call_business_cancel(slot);
    // No answer is awaited here; the update is sent after the delay, and the page closes with it.
    this.scope.play([
      [
        ENDED,
        () => {
          app.pvpMgr.sendHandel(PvpMgr.UPDATA_HOT);
          this.close();
        },
      ],
    ]);
  }
}
