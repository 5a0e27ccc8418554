import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import { headPicture, ownHead } from '../display/headPicture';
import { PageBase } from '../page/PageBase';
import { AssetPath } from '../registry/AssetPath';
import { PageId } from '../registry/PageId';
import { openGuild, openPage } from '../root/openPage';

/** A fight with another company, as it has ended. */
export interface FightOutcome {
  /** 1 for a victory. */
  readonly type: number;
  /** It was about the scale of the company, and not about a venue. */
  readonly is_qiye: boolean;
  /** Empty if no player stands behind the rival; then his head is the name of a picture. */
  readonly t_guid: string;
  readonly t_head: string;
  readonly t_name: string;
  readonly t_force: number;
  /** The venue. */
  readonly t_c_name: string;
  readonly my_force: number;
  readonly award: readonly number[];
}

const DEFEAT = '对手实力过强，提升阵容实力后，再来和他一教高下吧！';
const VICTORY = '恭喜你成功击败对手';
const VENUE_WON = '恭喜你成功击败对手，夺得了 {0} 的场馆场次！';

const forceText = (force: number) => `总能力：${TextHelper.sampleNum(force)}`;

/** Tells how a fight has ended. Who has lost is shown how to become stronger. */
export class ShangyeyanchuBattleResultPage extends PageBase {
  override readonly viewName = 'ShangYeYanChu_ZDSJUI';
  private outcome: FightOutcome | undefined;

  setData(outcome: FightOutcome): void {
    this.outcome = outcome;
  }

  protected override onOpen(): void {
    const { view, scope, outcome } = this;
    if (!outcome) {
      this.close();
      return;
    }
    const { type, is_qiye, t_guid, t_head, t_name, t_force, t_c_name, my_force } = outcome;
    const isWon = type === 1;
    view.img_head0.skin = ownHead();
    view.txt_name0.text = TextHelper.getPlayerName(app.player.GetName());
    view.txt_force0.text = forceText(my_force);
    view.img_head1.skin = t_guid ? headPicture(t_head) : `${AssetPath.head}${t_head}.jpg`;
    view.txt_name1.text = t_guid ? TextHelper.getPlayerName(t_name) : t_name;
    view.txt_force1.text = forceText(t_force);
    view.img_glow.visible = isWon;
    view.box_lose.visible = !isWon;
    view.img_result.skin = `${AssetPath.ui}shangyeyanchu1/${isWon ? 'tu_cg' : 'tu_sb'}.png`;
    view.txt_desc.text = !isWon ? DEFEAT : is_qiye ? VICTORY : StringUtil.substitute(VENUE_WON, t_c_name);
    (isWon ? view.ani_win : view.ani_lose).play(0, false);
    app.soundMgr.playSound(isWon ? SoundMgr.SOUND_42 : SoundMgr.SOUND_25);
    scope.tap(view.btn_tutor, this.lead, [() => openPage(PageId.TUTOR_LIST_PAGE)]);
    scope.tap(view.btn_star, this.lead, [() => openPage(PageId.STAR_MAIN_PAGE)]);
    scope.tap(view.btn_group, this.lead, [openGuild]);
  }

  protected override onClose(): void {
    const { is_qiye = false, award = [] } = this.outcome ?? {};
    if (!is_qiye && award.length > 0) app.uiRoot.topUnder.showReward([...award], null, false);
  }

  private lead(open: () => void): void {
    this.close();
    open();
  }
}
