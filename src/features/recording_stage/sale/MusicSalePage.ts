/*
 * Runs a five second scene with an artist on stage and a stream of comments, then opens the
 * detailed sale. init plans three highlights, and onOpen starts the clock and the frame loop. On
 * each frame move lets the comments advance, and a new comment that comes late enough takes the
 * next highlight, which sends notes to the card and changes its score. Without a recording the
 * page closes at once.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { host, timer } from '../../../engine';
import { GRASSROOTS } from '../../../objects/artists';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../ui/page/PageBase';
import type { Step } from '../../../ui/page/Sequence';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { ConcertMood } from '../ConcertMood';
import type { BulletCommentCell } from '../widgets/BulletCommentCell';
import { CommentStack } from '../widgets/CommentStack';
import { NoteFlyNode } from '../widgets/FlyingNode';
import { FlyingNoteLayer } from '../widgets/FlyingNoteLayer';
import { RecordScoreSprite } from '../widgets/RecordScoreSprite';
import { showArtistSkills } from '../widgets/showArtistSkills';

const SHOW_TIME = 5000;
const HIGHLIGHTS = 3;
const FIRST = 200;
const LAST = 700;
const NOTICED_AFTER = 500;
/**
 * Each highlight gets (5000 - 700 - 200) / 3, about 1367 ms.
 */
const SHARE = (SHOW_TIME - LAST - FIRST) / HIGHLIGHTS;
const INFO_Y = 989;
/** Where the score stands on the card of the record. */
const SCORE = { x: 635, y: 18 };

/** An artist on the stage, and what people write while the record is sold. Three of them change the score. */
export class MusicSalePage extends PageBase {
  override readonly viewName = 'LuZhi2_XS1UI';
  /** With those of the pages that follow, which then open without a gap. */
  protected override _asset = ['luzhi_xs', 'luzhi1', 'luzhi_tongyong', 'luzhi3', 'ribaozhoubao_ty'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  private readonly recording = app.musicMgr.getMusicRecordData();
  private readonly notes = new FlyingNoteLayer(NoteFlyNode);
  private comments!: CommentStack;
  private card!: RecordScoreSprite;
  /** When somebody writes what everybody notices, and the score that follows. */
  private highlights: { time: number; score: number }[] = [];
  private start = timer.elapsed;
  private seen = this.start;

  override layout(): void {
    super.layout();
    if (this.view) this.view.view_info.y = INFO_Y + app.bottom_offsetY;
  }

  protected override init(): void {
    const score = this.recording?.show_score ?? 0;
    const change = () => 0.1 + 0.3 * host.random();
    // The score swings 0.1 to 0.4 below, then as much above, and ends on the true value: 8 may
    // show as 7.8, 8.3 and 8.
    this.highlights = [score - change(), score + change(), score].map((changed, i) => ({
      time: FIRST + i * SHARE + Math.floor((SHARE - 499) * host.random()),
      score: Math.round(10 * changed) / 10,
    }));
    this.view.addChild(this.notes);
  }

  protected override onOpen(): void {
    const { view, recording, scope } = this;
    if (!recording) {
      this.close();
      return;
    }
    const { posInfo, state, totalFans, id, name, show_score } = recording;
    const comments = new CommentStack(view.panel_dm, state);
    this.comments = comments;
    scope.add(() => comments.clear());
    const mood = new ConcertMood(view);
    scope.add(() => mood.stop());

    this.setAvaID(singerOf(posInfo));
    this.showCommomAva();
    this.avatar?.playLoopAction(ArtistFigure.POSE);
    view.label_Score.text = TextHelper.sampleNum(totalFans);
    this.card = new RecordScoreSprite(view.view_info, RecordScoreSprite.TYPE_1);
    this.card.setData(id, name);
    this.card.setScore(show_score);

    scope.tap(view.btn_skip, this.leave);
    scope.play([
      [200, () => showArtistSkills(posInfo, 16)],
      [SHOW_TIME, this.leave],
    ]);
    // The clock starts anew here, or the time between making and opening the page would count as
    // part of the show.
    this.start = timer.elapsed;
    this.seen = this.start;
    timer.frameLoop(1, this, this.move);
  }

  private move(): void {
    const now = timer.elapsed;
    // Takes the time since the last frame, not since the start, so seen has to be updated before
    // the early return.
    const isDue = this.comments.pass(now - this.seen);
    this.seen = now;
    if (!isDue) return;
    const comment = this.comments.add();
    const [highlight] = this.highlights;
    // A highlight waits for the first comment written at or after its time. With one planned for
    // 1600 ms and comments at 1500 and 1900, the second gets it.
    if (!highlight || now - this.start < highlight.time) return;
    // Taken off the list right away, so the next comment cannot use it again.
    this.highlights.shift();
    // A point in the panel's own coordinates, at the middle of the comment and the lower edge of
    // the panel. highlight converts it for the layer of the notes.
    const from = { x: comment.realWidth / 2, y: this.view.panel_dm.height - comment.height };
    const steps: Step<this>[] = [
      [NOTICED_AFTER, () => this.highlight(from, comment)],
      [NOTICED_AFTER + 300, () => this.card.setScore(highlight.score)],
    ];
    this.scope.play(steps);
  }

  private highlight(from: { x: number; y: number }, comment: BulletCommentCell): void {
    const { notes, view } = this;
    const { x, y } = notes.toLocal(from, view.panel_dm);
    notes.showNode(15, 50, x, y, SCORE.x, view.view_info.y + SCORE.y);
    comment.showLight();
  }

  private leave(): void {
    // The next page is opened before this one closes, so the sale moves on without falling back to
    // what lies beneath.
    app.uiRoot.general.open(PageId.MUSIC_NEW_SALE_DETAIL);
    this.close();
  }
}

/** Who stands on the stage: the last of the line-up who is somebody. */
function singerOf(artists: readonly number[]): number {
  // The grassroots id and those below it don't count, nor do ids without a star. [15, 20, 1] gives
  // 20 if that star is known, and an empty line-up gives GRASSROOTS.
  const known = artists.filter((artist) => artist > GRASSROOTS && app.starMgr.getStarById(artist));
  return known.at(-1) ?? GRASSROOTS;
}
