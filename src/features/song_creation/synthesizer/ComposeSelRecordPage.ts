/*
 * Lets the player pick one of his songs for a place in the mix. setData stores what the place asks
 * for and must run before onOpen, which uses it to collect the fitting ids once. From then on
 * select rebuilds the rows from those ids whenever the choice or the used materials change, and
 * the use button passes the chosen id to the main page.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import { getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { showItemStars } from '../../../ui/display/stars';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { ComposeMaterialCell, type MaterialRow } from './ComposeMaterialCell';
import { suits, usedMaterials } from './synthesis';

const Wanted = { GENRE: 1, STARS: 2 } as const;

/** What a place asks for: a quality, and a genre or so many stars. */
export interface MaterialFilter {
  readonly quality: number;
  readonly type: (typeof Wanted)[keyof typeof Wanted];
  readonly val: number;
}

/** The player's songs that fit into a place of the mix. */
export class ComposeSelRecordPage extends PageBase {
  override readonly viewName = 'HeChengQi_CPXZUI';
  protected override _asset = [`${AssetPath.atlas_ui}hechengqi.atlas`];

  /** The row that is chosen, -1 for none. */
  selpos = -1;
  private filter: MaterialFilter = { quality: 0, type: Wanted.STARS, val: 0 };
  private genre = 1;
  private songs: readonly number[] = [];

  setData(filter: MaterialFilter, genre = 1): void {
    this.filter = filter;
    this.genre = genre;
  }

  protected override onOpen(): void {
    const { view, filter } = this;
    const isGenre = filter.type === Wanted.GENRE;
    view.list.itemRender = ComposeMaterialCell;
    // The page keeps the choice itself, in selpos, and writes it into the rows.
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onRow);
    view.label_tips2.text = '没有符合要求唱片';
    showItemStars(view.view_star, isGenre ? 0 : filter.val);
    view.image_type.visible = isGenre;
    if (isGenre) view.image_type.skin = getMusicLabelSkin2(filter.val);
    this.songs = this.findSongs();
    view.box_empty.visible = this.songs.length === 0;
    this.select(-1);
    this.scope.tap(view.btn_use, this.use);
    // The ids are not collected again, so the old position still means the same song; only the
    // used marks are refreshed.
    this.scope.watch(app.player, 'CphcUseMaterialId', () => this.select(this.selpos));
  }

  private findSongs(): number[] {
    const { quality, type, val } = this.filter;
    return app.musicRecordMgr
      .getRecordsByQuality(quality)
      .filter(({ temp, starLv }) => {
        // val has two readings: for a genre it must equal the first label, for stars it is the
        // minimum, so 3 admits songs with 3 or more.
        const isWanted = type === Wanted.GENRE ? temp!.label[0] === val : starLv >= val;
        return isWanted && suits(temp!, this.genre);
      })
      .map(({ id }) => id);
  }

  private onRow({ type }: PointerInput, position: number): void {
    // Pointer events other than a click are ignored. A click on a used song drops the present
    // choice instead of taking that song.
    if (type === EngineEvent.CLICK) this.select(this.view.list.array[position].isUsed ? -1 : position);
  }

  private select(position: number): void {
    const used = usedMaterials(app.player.GetCphcUseMaterialId());
    this.selpos = position;
    this.view.list.array = this.songs.map((id, i): MaterialRow => {
      return { id, isUsed: used.includes(id), isSelected: i === position };
    });
  }

  private use(): void {
    if (this.selpos < 0) {
      app.showTip('请选择唱片~');
      return;
    }
    app.uiRoot.general.getPage(PageId.COMPOSE_MAIN_PAGE)?.selectMatriCp(this.songs[this.selpos]);
    this.close();
  }
}
