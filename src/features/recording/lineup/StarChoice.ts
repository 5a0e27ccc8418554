/*
 * Shows the candidates for a place in a list that slides in while the stage shrinks, and out
 * again. Requests to open or close go through turnTo, which lets a running motion finish and keeps
 * the latest request until rest picks it up. fill asks the Lineup for candidates and wraps each
 * with what its cell needs. The page reads place and isOpen from here, so they must stay right
 * during the motion as well.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type PointerInput, timer, tween, type ViewOf } from '../../../engine';
import { getArtistIdentifyImg, getMusicLabelSkin, getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { getProfessionByPos } from '../../../ui/display/texts';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { gates } from '../gates';
import type { Lineup } from './Lineup';
import type { MusicStarSelectPage } from './MusicStarSelectPage';
import { StarSelectCell, type StarSelectData } from './StarSelectCell';

/** While the list comes or goes, nothing else begins. */
const MOTION = 500;
const OUTSIDE = 1280;
const INSIDE = 603;
const stage = { far: { scaleX: 0.8, scaleY: 0.8, y: 347 }, near: { scaleX: 1, scaleY: 1, y: 522 } };

/** The list of artists who could take a place. It slides in from below, and the stage makes room for it. */
export class StarChoice {
  /** The place that is being filled, -1 for none. */
  place = -1;
  isOpen = false;
  private isMoving = false;
  /** What was asked for meanwhile: a place, or -1 to close. */
  private next: number | undefined;

  constructor(
    private readonly page: MusicStarSelectPage,
    private readonly view: ViewOf<'LuZhi2_XZMXUI'>,
    private readonly lineup: Lineup,
  ) {
    const { list_Star, box_star, box_black } = view;
    list_Star.itemRender = StarSelectCell;
    list_Star.mouseHandler = Handler.create(this, this.select);
    list_Star.visible = false;
    list_Star.array = [];
    box_star.visible = false;
    box_black.visible = false;
    box_black.listen(EngineEvent.CLICK, this, this.close);
  }

  layout(): void {
    tween.clearAll(this.view.box_star);
    // Jumps to where the slide would end, because the offset at the bottom may have changed.
    this.view.box_star.y = (this.isOpen ? INSIDE : OUTSIDE) + app.bottom_offsetY;
  }

  open(place: number): void {
    this.turnTo(place);
  }
  close(): void {
    // isOpen already holds during the slide in, so closing then is queued and not lost.
    if (this.isOpen) this.turnTo(-1);
  }

  /** The artist has been chosen: no other tap counts. */
  hideList(): void {
    this.view.list_Star.visible = false;
  }

  clear(): void {
    const { box_star, box_StarShow, list_Star } = this.view;
    // Stops the timer for rest, so a waiting request is not carried out after the page has gone.
    timer.clearAll(this);
    for (const node of [box_star, box_StarShow]) tween.clearAll(node);
    this.endGrowth();
    list_Star.mouseHandler = undefined;
  }

  private turnTo(place: number): void {
    if (this.isMoving) {
      // A later request replaces an earlier one: place 2 and then -1 during a motion leaves only
      // the closing.
      this.next = place;
      return;
    }
    const wasOpen = this.isOpen;
    this.isOpen = place >= 0;
    if (this.isOpen) this.place = place;
    // Going from place 0 to 2 with the list open moves nothing; only the content is filled anew.
    if (this.isOpen !== wasOpen) this.move();
    if (this.isOpen) this.fill();
  }

  private move(): void {
    const { isOpen, view } = this;
    const { box_top, box_bottom, box_start, box_black, box_StarShow, box_star } = view;
    this.isMoving = true;
    // Both slides, of 300 and 350, are over by then.
    timer.once(MOTION, this, this.rest);
    for (const box of [box_top, box_bottom, box_start]) box.visible = !isOpen;
    box_black.visible = isOpen;
    box_star.visible = true;
    for (const node of [box_StarShow, box_star]) tween.clearAll(node);
    tween.to(box_StarShow, isOpen ? stage.far : stage.near, 300, 'sineOut');
    const y = (isOpen ? INSIDE : OUTSIDE) + app.bottom_offsetY;
    tween.to(box_star, { y }, 350, 'sineOut', () => {
      // Hidden only on arrival, so that the list can be seen sliding out.
      box_star.visible = this.isOpen;
    });
  }

  private rest(): void {
    const { next } = this;
    this.isMoving = false;
    this.next = undefined;
    // The place is given up only after the motion, so the page still knows it while the list
    // slides out.
    if (!this.isOpen) this.place = -1;
    // After closing, place is -1: a waiting -1 is dropped, a waiting 1 opens the list again.
    if (next !== undefined && next !== this.place) this.turnTo(next);
  }

  private fill(): void {
    const { view, place, lineup, page } = this;
    const { list_Star, box_empty } = view;
    const stage = view[`box_Star${place + 1}`];
    // In front of its neighbours.
    stage.parent?.addChild(stage);
    const { list, needsExtra } = lineup.candidates(place);
    const { cpTemp } = page;
    const data: StarSelectData[] = list.map((candidate) => ({
      ...candidate,
      index: place,
      cpID: cpTemp.id,
      cpTemp,
      page,
    }));
    this.showHead();
    this.showHint(needsExtra);
    // Cells may still be growing from the last filling; they are finished before new data and new
    // growth arrive.
    this.endGrowth();
    list_Star.visible = true;
    list_Star.array = data;
    list_Star.scrollTo(0);
    box_empty.visible = data.length === 0;
    this.cells.forEach(({ view: cell }, i) => {
      cell.scaleBoth(0);
      // The cells follow each other by 80: the third starts after 160.
      tween.to(cell, { scaleX: 1, scaleY: 1 }, 120, 'sineOut', undefined, 80 * i);
    });
  }

  private showHead(): void {
    const { view, place, lineup } = this;
    const { posType, cpStyle } = lineup.slots[place];
    // A posType of 0 asks for no profession, so there is no picture and the text says that anyone
    // will do.
    view.image_id.visible = posType > 0;
    if (posType) view.image_id.skin = `${AssetPath.ui}tongyong/tu_sf_${posType}.png`;
    view.label_id.text = posType ? `${getProfessionByPos(posType)}艺人` : '不限';
    view.box_style.visible = gates.isOpenQFQH;
    view.image_headStyle.skin = getMusicLabelSkin2(cpStyle);
    // Styles count from 1, the player's levels from 0: style 3 is read at index 2.
    view.label_lv1.text = `Lv.${app.player.GetRecordStyleLevel(cpStyle - 1)}`;
  }

  /** Nobody is free: tells whom the place needs. */
  private showHint(isNeeded: boolean): void {
    const { view, place, lineup } = this;
    const { posStyle, posType, isIgnorePosType } = lineup.slots[place];
    const isForAll = !posType || isIgnorePosType;
    // The hint needs all three: nobody free, a genre wanted by the place, and the feature open.
    view.box_tips.visible = isNeeded && posStyle > 0 && gates.isOpenQFQH;
    view.box_tips1.visible = !isForAll;
    view.box_tips2.visible = isForAll;
    for (const image of [view.image_tipStyle1, view.image_tipStyle2])
      image.skin = getMusicLabelSkin(posStyle);
    view.image_tipType.skin = getArtistIdentifyImg(posType);
    view.label_tipType.text = getProfessionByPos(posType);
  }

  private select(event: PointerInput, index: number): void {
    const { list_Star } = this.view;
    // The handler gets other pointer events than clicks too. After hideList the list is invisible,
    // and clicks still arriving are ignored.
    if (event.type !== EngineEvent.CLICK || !list_Star.visible) return;
    const tapped = list_Star.getCell(index);
    // Going through all the cells also takes the mark from the one chosen before.
    for (const cell of this.cells) cell.isSelect = cell === tapped;
  }

  private get cells(): readonly StarSelectCell[] {
    return this.view.list_Star.cells as readonly StarSelectCell[];
  }

  /** Cells that were still to grow are there at once. */
  private endGrowth(): void {
    for (const { view } of this.cells) {
      // The tween goes first, or it would set the scale back on its next step.
      tween.clearAll(view);
      view.scaleBoth(1);
    }
  }
}
