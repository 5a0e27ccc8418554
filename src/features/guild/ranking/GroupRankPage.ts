/*
 * Asks the server for the guild ranking, puts the first guild on the podium and the others in the
 * list, then scrolls to the player's own. The handler is registered before the first request goes
 * out. A change of JiTuanRankTm asks again, so onRanking() can run repeatedly while the page is
 * open and has to replace whatever the last answer left.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { sameGuid } from '../../../objects/guild/sameGuid';
import { guildLogo } from '../../../ui/display/guildLogo';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';
import type { GuildEntry } from '../joining/GuildEntry';
import { GroupRankRow } from './GroupRankRow';

const RANKING = 1;
const LEADERS = [0, 1, 2] as const;
const SCALE = 0.62;

/** All guilds of the server. Those who lead the best one stand on the podium. */
export class GroupRankPage extends PageBase {
  override readonly viewName = 'JiTuan_PHBUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`, `${AssetPath.atlas_ui}groupIcon.atlas`];
  private readonly figures = LEADERS.map(() => new ArtistFigure());
  private endSlide: (() => void) | undefined;

  protected override onOpen(): void {
    const { view, scope, figures } = this;
    followGuild(this, scope);
    view.list.itemRender = GroupRankRow;
    // Hidden until a ranking arrives.
    view.list.visible = false;
    for (const i of LEADERS) {
      view[`view_player${i}`].image_ava.addChild(figures[i]);
      scope.add(() => figures[i].clear());
    }
    const { globalObj } = app.globalMgr;
    if (globalObj) scope.watch(globalObj, 'JiTuanRankTm', this.ask);
    scope.receive(Protocol.MSG_JITUAN_GET_LIST, this.onRanking);
    this.ask();
  }

  protected override onClose(): void {
    this.endSlide?.();
  }

  private ask(): void {
    app.network.call_jituan_get_list(RANKING, 0, '');
  }

  private onRanking(_: number, { typ, info }: MessageRecord<'jituan_get_list'>): void {
    // The type sent with the request comes back in the answer; lists of another type are not for
    // this page.
    if (typ !== RANKING || !info) return;
    const guilds = readList<GuildEntry>(info);
    const guid = app.player.GetJiTuanGuid();
    // Counts from 1. A guild that is not found gives -1 + 1 = 0, which the label below shows as
    // unranked.
    const own = guilds.findIndex((guild) => sameGuid(guild.guid, guid)) + 1;
    const { list, label_rank } = this.view;
    const [first, ...others] = guilds;
    // Ends the slide of the former answer before the cells get new data.
    this.endSlide?.();
    // The first guild is left out, so index 0 holds rank 2.
    list.array = others.map((guild, i) => ({ guild, rank: i + 2 }));
    list.visible = true;
    this.endSlide = slideInCells(list, 150, 80);
    label_rank.text = `您的商会排名：${own || '未上榜'}`;
    this.showFirst(first);
    // Rank 1 stands on the podium and needs no scrolling. Rank 5 is at index 3 of the list, hence
    // the 2.
    if (own > 1) timer.once(1000, this, this.showOwn, [own - 2]);
  }

  private showOwn(index: number): void {
    // The further down, the longer it takes: 360 for index 3, 500 for index 10.
    this.view.list.tweenTo(index, 20 * index + 300);
  }

  private showFirst(first: GuildEntry | undefined): void {
    const { view, figures } = this;
    // Lowest zhiwei first, sorted in a copy so that the entry keeps its order. Without a first
    // guild all three places are shown as vacant.
    const leaders = [...(first?.duty ?? [])].sort((a, b) => a.zhiwei - b.zhiwei);
    for (const i of LEADERS) {
      const leader = leaders[i];
      view[`view_player${i}`].label_name.text = leader ? TextHelper.getPlayerName(leader.name) : '虚位以待';
      // Cleared even if nobody follows, or the former leader would remain on a vacant place.
      figures[i].clear();
      const name = leader?.sex === 1 ? 'Boy' : 'Girl';
      if (leader) figures[i].loadSkeleton(0, 0, 0, false, ArtistFigure.STAND, false, name, SCALE);
    }
    view.image_logo.skin = first ? guildLogo(first.icon_id) : '';
    view.label_name.text = TextHelper.getPlayerName(first?.name ?? '');
    view.label_force.text = TextHelper.sampleNum(first?.ability ?? 0);
  }
}
