/*
 * Shows several rankings under tabs, with the player's own standing below the list. Choosing a tab
 * goes through `select`, which asks for the ranking if no answer is kept and draws the board at
 * once, with or without data. Guild lists come back as a message to `onGuilds`, other rankings
 * through a callback to `onAnswer`; both bring the data into the same `Answer` form, store it by
 * type and redraw only if that type is still selected. `showBoard` reads nothing but `selected`
 * and `answers`, so it can be called at any time after opening.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { Handler } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { sameGuid } from '../../../objects/guild/sameGuid';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { askRanking, type Ranking } from '../../../ui/results/askRanking';
import type { GuildEntry } from '../../guild/joining/GuildEntry';
import { boards, GUILDS, type RankEntry } from './boards';
import { type OwnAnswer, ownStanding } from './ownStanding';
import { RankRow } from './RankRow';
import { RankTabButton } from './RankTabButton';
import { showFigure } from './showFigure';

const PLACES = 100;

interface Answer extends OwnAnswer {
  readonly rank_list: readonly RankEntry[];
}

/** How companies, records, artists and tutors stand among all of the server. */
export class HudRanksPage extends PageBase {
  override readonly viewName = 'PaiHangBangUI';
  protected override _asset = ['paihangbang', 'groupIcon'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private selected = 0;
  /** Each ranking is asked for once as long as the page is open. */
  private readonly answers = new Map<number, Answer>();
  /**
   * Ends the slide that was started last; it is called before the list is filled anew and when the
   * page closes.
   */
  private endSlide: (() => void) | undefined;

  protected override onOpen(): void {
    const { list_tab, list } = this.view;
    list_tab.itemRender = RankTabButton;
    list_tab.selectHandler = Handler.create(this, this.select, undefined, false);
    list.itemRender = RankRow;
    this.scope.receive(Protocol.MSG_JITUAN_GET_LIST, this.onGuilds);
    this.select(0);
  }

  protected override onClose(): void {
    this.endSlide?.();
  }

  private get board() {
    return boards[this.selected];
  }

  private select(index: number): void {
    // A negative index means that no tab is chosen; `boards` has no row for it, and reading its
    // type would throw.
    if (index < 0) return;
    this.selected = index;
    this.view.list_tab.array = boards.map((_, i) => ({ index: i, isSelected: i === index }));
    // An answer that is already kept is shown without a new request. If there is none, `showBoard`
    // empties the list until one comes in.
    if (!this.answers.has(this.board.type)) this.ask(this.board.type);
    this.showBoard();
  }

  private ask(type: number): void {
    if (type === GUILDS) app.network.call_jituan_get_list(type, 1, '');
    else askRanking(this.scope, type, PLACES, (ranking) => this.onAnswer(type, ranking));
  }

  private onGuilds(_: number, { typ, info }: MessageRecord<'jituan_get_list'>): void {
    if (typ !== GUILDS || !info) return;
    const guilds = readList<GuildEntry>(info);
    const own = app.player.GetJiTuanGuid();
    // Without an own guild in the list this is -1, which makes `mine` undefined and `my_rank` 0,
    // the sign for not being ranked. The second guild of the list gives index 1 and rank 2.
    const place = guilds.findIndex(({ guid }) => sameGuid(guid, own));
    // Guilds are ranked by `ability`, which becomes the `val` that the rows and the own line read;
    // they have no head of a person.
    const rank_list = guilds.map((guild) => ({ ...guild, head: '', val: guild.ability }));
    const mine = rank_list[place];
    // `mine` is spread first so that name, emblem and members of the own guild reach `showOwn`
    // along with its rank and value.
    this.answers.set(typ, { ...mine, my_rank: place + 1, my_val: mine?.val ?? 0, rank_list });
    if (typ === this.board.type) this.showBoard();
  }

  /** Late answers are only kept. */
  private onAnswer(type: number, { entries, place, value, more }: Ranking<RankEntry>): void {
    // `more` goes first, so the named fields win over fields of the same name in it.
    this.answers.set(type, { ...more, my_rank: place, my_val: value, rank_list: entries });
    if (type === this.board.type) this.showBoard();
  }

  private showBoard(): void {
    const { view, board } = this;
    const answer = this.answers.get(board.type);
    // An entry without a rank, or with rank 0, takes its position instead: the first one gets 0 +
    // 1 = 1.
    const places = (answer?.rank_list ?? []).map((entry, i) => ({ entry, rank: entry.rank || i + 1, board }));
    this.endSlide?.();
    view.list.array = places;
    view.list.scrollTo(0);
    // The sign for an empty ranking needs an answer with no places in it; while the answer is
    // still awaited, the list is merely blank.
    view.box_empty.visible = !!answer && places.length === 0;
    this.endSlide = slideInCells(view.list);
    this.showOwn(answer);
  }

  private showOwn(answer: Answer | undefined): void {
    const { view, board } = this;
    const isGuild = board.type === GUILDS;
    const own = answer && ownStanding(board.type, answer);
    // Fans are a bare number in the rows but carry a label in the own line, so `writeOwn` goes
    // first where a board has it. Without a standing the text stays empty.
    const value = own ? (board.writeOwn ?? board.write)(own.val) : '';
    view.txt_rank.text = answer?.my_rank ? TextHelper.sampleNum(answer.my_rank) : '未上榜';
    view.txt_title.text = board.title;
    view.txt_val.text = isGuild ? '' : value;
    view.box_guild.visible = isGuild;
    view.txt_guild.text = TextHelper.getPlayerName(own?.name ?? '');
    view.txt_guild_force.text = value;
    view.txt_guild_members.text = own ? `${own.total_member ?? 0}` : '';
    // An empty figure hides both the record and the person left from another tab.
    showFigure(view, own ?? {});
  }
}
