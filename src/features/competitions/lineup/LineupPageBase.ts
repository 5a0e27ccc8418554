import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { getArtistIdentifyImg, getArtistRateImg } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { PageBase } from '../../../ui/page/PageBase';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../../artists/StarData';
import type { SkillNotice } from './SkillNotice';

const MOST = 8;
const ROW = 3;
const PLACE = { x: 56, y: 40, width: 168, right: 220, down: 262 };
const ROOM = { above: 90, below: 60, button: 22 };
const NAME_WIDTH = 10;

/** Who stands for the company in a contest. Nothing is stored before the player says so. */
export abstract class LineupPageBase extends PageBase {
  override readonly viewName = 'XingGuangDaDao_CCZRUI';
  protected override _asset = ['xingguangdadao', 'zhenrong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  /** Artists in the order of their places, 0 for an empty one. */
  protected lineup: number[] = [];
  protected count = 5;
  /** Tells whose skills help, where some do. */
  protected readonly notice?: SkillNotice;

  /** What an artist can do there, and what all can do together. */
  protected abstract abilityText(star: StarData): string;
  protected abstract totalText(): string;
  protected abstract pick(place: number): void;

  protected place(i: number) {
    return this.view[`view_star_${i}`];
  }

  /** Shows so many places with what has been stored. Whoever has left the company since then leaves his empty. */
  protected begin(stored: string, policy: number): void {
    const lineup = readList<number>(stored);
    this.lineup = Array.from({ length: this.count }, (_, i) =>
      app.starMgr.getStarById(lineup[i] ?? 0) ? lineup[i] : 0,
    );
    this.arrange();
    const badge = new PolicyBadge(this.view.view_zc);
    if (policy) badge.init(policy, false);
    this.scope.add(() => badge.clear());
    for (let i = 0; i < this.count; i++) this.scope.tap(this.place(i), this.onPlace, [i]);
    this.draw();
    this.notice?.keep(this.lineup);
  }

  protected draw(): void {
    this.lineup.forEach((id, i) => {
      // The roster has places without anybody, too.
      this.showArtist(this.place(i), id > 0 ? app.starMgr.getStarById(id) : null);
    });
    this.view.txt_total.text = this.totalText();
  }

  /** Puts the best there; places beyond them become empty. */
  protected fill(best: readonly number[]): void {
    this.mark(-1);
    this.lineup = this.lineup.map((_, i) => best[i] ?? 0);
    this.draw();
    this.notice?.update(this.lineup);
  }

  /** Nobody stands in two places. */
  protected put(place: number, artist: number): void {
    this.lineup = this.lineup.map((id, i) => (i === place ? artist : id === artist ? 0 : id));
    this.draw();
    this.notice?.update(this.lineup);
  }

  private onPlace(i: number): void {
    this.mark(i);
    this.pick(i);
  }

  private mark(chosen: number): void {
    for (let i = 0; i < this.count; i++) this.place(i).image_sel.visible = i === chosen;
  }

  /** Rows of three; the last one stands in the middle. */
  private arrange(): void {
    const { count } = this;
    const { image_frame, box_buttons, box_lineup } = this.view;
    const rows = Math.ceil(count / ROW);
    for (let i = 0; i < MOST; i++) {
      const place = this.place(i);
      place.visible = i < count;
      const row = Math.floor(i / ROW);
      const missing = row === rows - 1 ? rows * ROW - count : 0;
      place.position.set(PLACE.x + PLACE.right * ((i % ROW) + missing / 2), PLACE.y + PLACE.down * row);
    }
    image_frame.height = ROOM.above + ROOM.below + PLACE.down * rows;
    box_buttons.y = image_frame.height + ROOM.button;
    box_lineup.height = box_buttons.y + box_buttons.height;
  }

  private showArtist(place: ViewOf<'XingGuangDaDao_CCZRUI'>['view_star_0'], star: StarData | null): void {
    const { quality = 0, identity = 0 } = star?.starTemp ?? {};
    place.box_info.visible = !!star;
    place.image_add.visible = !star;
    place.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_yr${star ? quality : 5}.png`;
    if (!star) return;
    place.image_icon.skin = app.starMgr.getStarIcon(star.starId);
    place.image_quality.skin = getArtistRateImg(quality);
    place.image_type.skin = getArtistIdentifyImg(identity);
    place.txt_name.text = TextHelper.getLimitStr(TextHelper.getPlayerName(star.starAllName), NAME_WIDTH);
    place.txt_value.text = this.abilityText(star);
    showArtistStars(place.view_star, Math.max(star.starXing, 1), false);
  }
}
