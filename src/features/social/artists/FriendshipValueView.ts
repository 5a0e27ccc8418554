import { app } from '../../../core/app';
import { tween, type ViewOf } from '../../../engine';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Scope } from '../../../ui/page/Scope';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

const MAX_HG_VALUE = 99;
/** Where a change of the friendship begins to rise, and where it comes to rest. */
const [LOW, HIGH, RISE] = [102, 67, 500];

/** The head of somebody on the phone. Artists have a heart with their friendship, which leads to their gifts. */
export class FriendshipValueView {
  private readonly scope: Scope<this> = new Scope(this);
  private artist = 0;
  /** Nothing for those who are no artists. */
  private value: number | undefined;

  constructor(
    owner: Pick<Scope<object>, 'add'>,
    private readonly view: ViewOf<'kit.FriendHeadUI'>,
  ) {
    owner.add(() => this.scope.end());
    view.box_hg.visible = view.txt_add.visible = false;
    this.scope.tap(view.box_hg, this.showGifts);
  }

  setStar(artist: number, friendship: number): void {
    const row = TemplateStore.getArtistTempById(artist);
    if (!row) return;
    this.artist = artist;
    this.show(`tu_pz${row.quality}`, row.icon, friendship);
  }

  setPlayer(sex: number): void {
    this.show('tu_pz_zz', `lead_${sex === PlayerData.SEX_MAN ? 1 : 2}`);
  }

  /** The secretary. */
  setMS(): void {
    this.show('tu_pz_zz', 'npc_5');
  }

  /** Tells by how much the friendship has changed, and then shows the new one. */
  showAdd(change: number): void {
    const { txt_add } = this.view;
    if (this.value !== undefined) this.value += change;
    tween.clearAll(txt_add);
    txt_add.text = `${change < 0 ? '-' : '+'}${Math.abs(change)}`;
    txt_add.visible = true;
    txt_add.alpha = 0;
    txt_add.y = LOW;
    tween.to(txt_add, { y: HIGH, alpha: 1 }, RISE, 'sineOut', () => {
      txt_add.visible = false;
      this.showValue();
    });
  }

  private show(frame: string, picture: string, value?: number): void {
    const { image_quality, image_head, txt_add } = this.view;
    tween.clearAll(txt_add);
    txt_add.visible = false;
    image_quality.skin = `${AssetPath.ui}haoyou_pyq/${frame}.png`;
    image_head.skin = `${AssetPath.icon}${picture}.png`;
    this.value = value;
    this.showValue();
  }

  private showValue(): void {
    const { box_hg, txt_hg } = this.view;
    box_hg.visible = this.value !== undefined;
    txt_hg.text = `${Math.min(this.value ?? 0, MAX_HG_VALUE)}`;
  }

  private showGifts(): void {
    app.open(PageId.STAR_FRIEND_AWARD, this.artist);
  }
}
