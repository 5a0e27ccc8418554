import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { TextHelper } from '../../core/text/TextHelper';
import { type Box, timer } from '../../engine';
import { getItemIcon } from '../display/pictures';
import { PageBase } from '../page/PageBase';
import { AssetPath } from '../registry/AssetPath';
import { PageId } from '../registry/PageId';
import { isOwnedOutfit, type Reward, readRewards } from '../root/rewards';
import { RewardCell } from './RewardCell';
import { type FansBar, rewardParts } from './rewardParts';

type Done = (() => void) | null;

const PER_ROW = 6;
const { WIDTH: CELL, HEIGHT: ROW } = RewardCell;
/** The whole room, and what its parts measure with a single row. */
const WIDTH = 590;
const LEFT = 61;
const PAPER_HEIGHT = 318;
const LIST_HEIGHT = 20;
const NOTE = 40;
/** More rows than these are scrolled: the popup must leave room to close it. */
const MOST_ROWS = 6;
/** The cells come when the popup has begun to open. */
const CELLS_AFTER = 200;
const FANS_Y = 912;

/** "恭喜获得": what the player has just got. It can be filled anew while it is open. */
export class CommonRewardPage extends PageBase {
  static readonly TYPE_TONGGAO = 1;
  static readonly TYPE_INVEST = 3;

  override readonly viewName = 'T_HDWPUI';
  protected override _isPlayOCSound = false;

  private rewards: readonly Reward[] = [];
  private done: Done | undefined;
  private type = 0;
  private extra: readonly number[] = [];
  private isStamina = false;
  private note: Box | undefined;
  private fans: FansBar | undefined;

  /**
   * Takes [id, count, id, count …] and runs `done` when it has closed. Whoever opened the page lets the rewards fly.
   * `extra` is a reward that stands by itself.
   */
  setData(
    list: readonly number[],
    _fly = true,
    done?: Done,
    type = 0,
    extra?: readonly number[] | null,
    staminaNote = false,
    fansBefore = 0,
    fansAdded = 0,
  ): void {
    this.rewards = readRewards(list, false);
    this.done = done;
    this.type = type;
    this.extra = extra ?? [];
    this.isStamina = staminaNote;
    this.arrange();
    timer.once(CELLS_AFTER, this, this.showCells);
    app.soundMgr.playSound(SoundMgr.SOUND_2);
    if (fansBefore && fansAdded) this.showFans(fansBefore, fansAdded);
  }

  protected override init(): void {
    const { list, box_value, box_gz, box_tl } = this.view;
    list.itemRender = RewardCell;
    list.spaceX = 0;
    list.spaceY = 0;
    for (const box of [box_value, box_gz, box_tl]) box.visible = false;
  }

  protected override onOpen(): void {
    const { view } = this;
    const title = this.type === CommonRewardPage.TYPE_INVEST ? 'bt_tzcg' : 'bt_huode';
    for (const picture of [view.img_title, view.img_copy])
      picture.skin = `${AssetPath.ui}tongyong/${title}.png`;
    view.ani1.play(0, false);
    this.note = this.showNote();
    if (this.note) this.note.visible = true;
    this.arrange();
    this.scope.result('OPRATE_SHARE_SUCCESS', this.close);
  }

  /** An outfit that the player has already turns into something else. */
  protected override onClose(): void {
    const outfit = this.rewards.find(isOwnedOutfit);
    if (outfit) app.open(PageId.STAR_DRESS_REPEAT_PAGE, outfit[0]);
  }

  /** By now the rewards fly, and the next popup can take this one's place. */
  protected override onClosed(): void {
    this.done?.();
  }

  private arrange(): void {
    const { note } = this;
    const { img_bg1, list, box_reward } = this.view;
    const count = this.rewards.length;
    const rows = Math.min(Math.floor(count / PER_ROW) + 1, MOST_ROWS);
    const width = count < PER_ROW ? CELL * count : WIDTH;
    img_bg1.height = PAPER_HEIGHT + ROW * (rows - 1) + (note ? NOTE : 0);
    list.height = ROW * rows + LIST_HEIGHT;
    box_reward.width = width;
    box_reward.x = LEFT + (WIDTH - width) / 2;
    if (note) note.y = box_reward.y + list.height + 10;
  }

  private showCells(): void {
    this.view.list.array = this.rewards;
  }

  /** The one thing that is told below the rewards, if there is any. */
  private showNote(): Box | undefined {
    const { view, extra } = this;
    if (extra.length > 0) {
      const [item, count] = extra;
      view.img_reward.skin = `${AssetPath.icon}${getItemIcon(item)}.png`;
      view.lab_reward.text = `x${TextHelper.sampleNum(count)}`;
      return view.box_gz;
    }
    // What the company is worth waits for the next popup that has room for it.
    const exchange = app.zhengjiaohuiMgr;
    if (exchange.val > 0) {
      exchange.showListeUI(view.view_value, exchange.diff, exchange.val);
      exchange.val = 0;
      exchange.diff = 0;
      return view.box_value;
    }
    return this.isStamina ? view.box_tl : undefined;
  }

  private showFans(before: number, added: number): void {
    if (!rewardParts.fansBar) return;
    this.fans ??= this.view.addChild(new rewardParts.fansBar()) as FansBar;
    this.fans.y = FANS_Y;
    this.fans.setData(before, added);
  }
}
