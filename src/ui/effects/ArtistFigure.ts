import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { Box, EngineEvent } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../registry/AssetPath';
import { PageId } from '../registry/PageId';
import { EffectSkeleton } from './EffectSkeleton';
import { EffectSprite } from './EffectSprite';

/** While one of these is open, artists wear their own clothes: they are what is offered there. */
const showrooms = [PageId.ACTIVITY_XYZM_MAIN_PAGE, PageId.JIJIN_MASS_PAGE];
/** The two leads of the story keep their pose. */
const leads = ['nanzhujue', 'nvzhujue'];
/** He is drawn larger than the others and always keeps his own scale. */
const GIANT = 27;

const STAND = 'stand';
const POSE = 'pose';
const POSE1 = 'pose1';
const POSE2 = 'pose2';
/** Actions that come to an end; anything else is standing. */
const timed = [POSE, POSE1, POSE2, 'win', 'loss'];

/** An artist, or a figure of the story, standing on its position. It may pose and speak when it is tapped. */
export class ArtistFigure extends Box {
  static readonly STAND = STAND;
  static readonly POSE = POSE;
  static readonly POSE1 = POSE1;
  static readonly POSE2 = POSE2;

  /** Whether the artist speaks when he poses. */
  isPlaySount = true;

  private readonly figure = this.addChild(new EffectSkeleton());
  private readonly touch = this.addChild(new Box());
  private entrance: EffectSprite | undefined;
  private artist = 0;
  private figureName = '';
  private current = '';
  private isStill = false;
  private voice = '';

  constructor() {
    super();
    this.touch.setSize(246, 310);
    this.touch.position.set(-123, -310);
    this.figure.listen(EngineEvent.STOPPED, this, this.stand);
  }

  /**
   * Shows an artist by id, in what he wears, or any figure by `figureName`. `scale` 0 is the figure's own. A figure
   * that is shown already stays as it is.
   */
  loadSkeleton(
    id: number,
    x: number,
    y: number,
    mirrored = false,
    action = STAND,
    tappable = true,
    figureName = '',
    scale = 0,
    loop = true,
    aniMode = 0,
    onBuilt?: () => void,
  ): void {
    const look = figureName ? { name: figureName, scale: 0.5 } : lookOf(id);
    if (!look || look.name === this.figureName) return;
    this.reset();
    this.artist = id;
    this.figureName = look.name;
    this.isStill = !loop;
    this.position.set(x, y);
    this.SetScale = scale && id !== GIANT ? scale : look.scale;
    if (mirrored) this.figure.scale.x *= -1;
    if (tappable) this.touch.listen(EngineEvent.CLICK, this, this.pose);
    this.action = action;
    this.figure.build(`${AssetPath.scene_sk_ani}${look.name}.sk`, aniMode, onBuilt);
    if (id && !figureName) this.enter();
  }

  set SetScale(scale: number) {
    this.figure.scale.set(scale * Math.sign(this.figure.scale.x), scale);
  }

  get skeleton(): EffectSkeleton {
    return this.figure;
  }

  /** What the figure does. Everything but standing comes to an end, and then it stands. */
  get action(): string {
    return this.current;
  }
  set action(wanted: string) {
    const action = timed.includes(wanted) ? wanted : STAND;
    if (action === this.current) return;
    this.current = action;
    const loops = action === STAND ? !this.isStill : action === POSE && leads.includes(this.figureName);
    this.figure.play(action, loops);
    if (action === STAND) app.soundMgr.musicVoice = 1;
    if (action === POSE) this.speak();
  }

  playLoopAction(action: string): void {
    this.current = action;
    this.figure.play(action, true);
  }

  isActionPlaying(): boolean {
    return this.figure.isPlaying;
  }

  /** Puts a picture on a part of the figure. */
  huanzhuang(slot: string, url: string): void {
    this.figure.setSlotSkin(slot, url);
  }

  clear(): void {
    this.reset();
    this.isPlaySount = true;
  }

  protected override onDestroy(): void {
    this.reset();
  }

  private reset(): void {
    this.touch.unlistenAll();
    if (this.voice) app.soundMgr.stopSoundUrl(this.voice);
    if (this.figureName) app.soundMgr.musicVoice = 1;
    this.entrance?.destroy();
    this.entrance = undefined;
    this.figure.clear();
    this.figure.scale.set(1);
    this.voice = '';
    this.artist = 0;
    this.figureName = '';
    this.current = '';
  }

  private pose(): void {
    this.action = POSE;
  }

  private stand(): void {
    this.action = STAND;
  }

  private enter(): void {
    this.entrance = this.addChild(new EffectSprite(EffectTable.EFFECT_SHANGZHEN, true));
    this.entrance.blendMode = 'add';
    this.entrance.position.set(0, -105);
    this.entrance.listen(EngineEvent.COMPLETE, this.entrance, this.entrance.destroy);
    this.entrance.play();
  }

  /** The music steps back while an artist speaks. */
  private speak(): void {
    const sound = TemplateStore.getArtistTempById(this.artist)?.sound;
    if (!sound || !this.isPlaySount || app.soundMgr.mutedSound) return;
    this.voice = `${AssetPath.sound}${sound}.ogg`;
    app.soundMgr.playSoundUrl(this.voice);
    app.soundMgr.musicVoice = 0.2;
  }
}

/** The figure of an artist, in what he wears. */
export function lookOf(id: number): { name: string; scale: number } | undefined {
  const artist = TemplateStore.getArtistTempById(id);
  if (!artist) return undefined;
  const inShowroom = showrooms.some((page) => app.uiRoot?.general.isOpened(page));
  const clothes = inShowroom ? 0 : (app.starMgr.getStarById(id)?.starClothesId ?? 0);
  const worn = clothes ? TemplateStore.getClotheTempById(clothes) : undefined;
  return worn
    ? { name: worn.figure, scale: worn.scale / 100 }
    : { name: artist.figure, scale: artist.action_zoom / 100 };
}
