/*
 * Fills a ranking tab: the first company as a figure beside the rewards of its place, the others
 * as a list. Opening puts the view into its empty state, registers the handler for the answer and
 * then sends the request. The answer comes as JSON text and is split into the champion and the
 * rest. The figure and the reward row outlive a close, which just detaches the figure, and are
 * released when the panel is destroyed.
 */
import { app } from '../../../../core/app';
import { readObject } from '../../../../core/readJson';
import { TextHelper } from '../../../../core/text/TextHelper';
import { Protocol } from '../../../../net/protocol/Protocol';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { ArtistFigure } from '../../../../ui/effects/ArtistFigure';
import { RewardRow } from '../../../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../../../ui/page/TabPanelBase';
import { showCompany } from '../showCompany';
import { type WorldDraftPlace, WorldDraftRankRow } from './WorldDraftRankRow';

const OF_AUDITIONS = 1;
const FIGURE = { x: 82, y: 250 };
const CELLS = 4;
const REWARDS = { width: 301, cell: 78 };
const SLIDE = 80;

/** Who has sung best in the auditions, and what the first place brings. */
export class WorldDraftRankPanel extends TabPanelBase<'DingLiuZhiZhanUI'> {
  private readonly part = this.view.view_rank;
  private readonly figure = new ArtistFigure();
  private rewards: RewardRow | undefined;

  protected override onOpen(): void {
    const { part, scope } = this;
    const award: readonly number[] = TemplateStore.getHx_rankTempById(1)?.award ?? [];
    this.rewards ??= new RewardRow(part, 'view_reward{0}', 0, CELLS);
    this.rewards.update(award);
    // The award list counts two entries per cell, so half its length is the number of filled
    // cells. With 4 entries, 2 of the 4 cells are empty and the width is 301 - 78 * 2 = 145.
    // Math.max keeps a longer list from making the box wider than 301.
    part.box_reward.width = REWARDS.width - REWARDS.cell * Math.max(CELLS - award.length / 2, 0);
    part.visible = true;
    part.list_rank.visible = false;
    part.list_rank.itemRender = WorldDraftRankRow;
    part.image_ava.skin = '';
    part.txt_zj_name.text = '虚位以待';
    part.label_ability.text = part.txt_zj_top.text = '';
    scope.receive(Protocol.MSG_WORLD_DRAFT_RANK, (_, { data }) => this.showPlaces(data));
    app.network.call_world_draft_rank(OF_AUDITIONS, '');
  }

  protected override onClose(): void {
    this.figure.clear();
    this.figure.removeSelf();
    this.part.visible = false;
  }

  override destory(): void {
    super.destory();
    // A panel that was never opened has no reward row yet, hence the optional call.
    this.rewards?.clear();
    this.figure.destroy();
  }

  private showPlaces(data: string): void {
    const answer = readObject(data);
    if (!answer) return;
    const { list_rank, txt_zj_top } = this.part;
    // An answer without a list counts as an empty ranking: the placeholder name stays and the list
    // is hidden.
    const [champion, ...others]: WorldDraftPlace[] = Array.isArray(answer.top) ? answer.top : [];
    txt_zj_top.text = answer.my_top ? `第${answer.my_top}名` : '未上榜';
    if (champion) this.showChampion(champion);
    list_rank.visible = others.length > 0;
    // The champion has been taken off the front, so index 0 is place 2. The row needs the place
    // for its medal and its rewards.
    list_rank.array = others.map((one, i) => ({ ...one, place: i + 2 }));
    this.openEffList(list_rank, SLIDE, SLIDE);
  }

  private showChampion(champion: WorldDraftPlace): void {
    const { image_ava, txt_zj_name, label_ability } = this.part;
    showCompany(image_ava, this.figure, champion, FIGURE.x, FIGURE.y);
    txt_zj_name.text = TextHelper.getPlayerName(champion.name, true);
    label_ability.text = TextHelper.sampleNum(champion.rank);
  }
}
