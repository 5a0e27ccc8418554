import { app } from '../../../core/base/app';
import { readObject } from '../../../core/base/readJson';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { sameGuid } from '../../../objects/guild/sameGuid';
import { SharedDefs } from '../../../objects/SharedDefs';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { type AvenuePlace, AvenueRankRow } from './AvenueRankRow';

const { RANK_TYPE_AOS } = SharedDefs;
const TOP = 100;
const SLIDE = { delay: 200, step: 80 };

/** Who has come furthest on the star avenue. */
export class AvenueRankPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_PHBUI';
  protected override _asset = [`${AssetPath.atlas_ui}xingguangdadao.atlas`];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = AvenueRankRow;
    view.list.array = [];
    view.box_empty.visible = true;
    view.label_tips2.text = '快去挑战吧';
    view.txt_my.text = '';
    scope.receive(Protocol.SMSG_GET_RANK_INFO_RESULT, this.onAnswer);
    app.network.call_get_rank_info(RANK_TYPE_AOS, 1, TOP);
  }

  private onAnswer(_: number, { typ, data }: MessageRecord<'get_rank_info_result'>): void {
    const answer = typ === RANK_TYPE_AOS ? readObject(data) : undefined;
    if (!answer) return;
    const { view } = this;
    const all: AvenuePlace[] = Array.isArray(answer.rank) ? answer.rank : [];
    const end = all.findIndex(({ guid }) => !guid);
    const places = end < 0 ? all : all.slice(0, end);
    if (places.length > 0) {
      view.box_empty.visible = false;
      view.list.array = places;
      this.scope.add(slideInCells(view.list, SLIDE.delay, SLIDE.step));
    }
    const own = places.find(({ guid }) => sameGuid(guid, app.player.getGuid()));
    if (own) view.txt_my.text = own.rank > TOP ? '暂未进入榜单，请在努力一下哦' : `当前排名:${own.rank}`;
  }
}
