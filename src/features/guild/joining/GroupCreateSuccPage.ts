/*
 * Shows name and emblem of the new guild by letting four parts of the view slide in from the left,
 * one after the other. Only after the last one has been started does the page set the flag that
 * allowClose is there for.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer, tween } from '../../../engine';
import { guildLogo } from '../../../ui/display/guildLogo';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const OUTSIDE = -720;
const STEP = 80;
const SLIDE = 300;

/** Announces the guild that the player has founded. */
export class GroupCreateSuccPage extends PageBase {
  override readonly viewName = 'JiTuan_CJCGUI';
  protected override _asset = [`${AssetPath.atlas_ui}groupIcon.atlas`];

  protected override onOpen(): void {
    const { view } = this;
    const { groupMgr } = app;
    view.label_name.text = TextHelper.getPlayerName(groupMgr.GetName(), false, 20);
    view.image_logo.skin = guildLogo(groupMgr.GetIconId());
    const parts = [view.image_logo, view.label_name, view.label_desc, view.txt_close];
    parts.forEach((part, i) => {
      // The place from the layout is kept before the part is moved out, as it is the goal of the
      // slide.
      const { x } = part;
      part.x = OUTSIDE;
      // The parts start at 0, 80, 160 and 240 ms, and the last one arrives at about 540 ms.
      timer.once(STEP * i, part, () => tween.to(part, { x }, SLIDE, 'sineOut'));
    });
    // With four parts this is 320 ms after opening.
    timer.once(STEP * parts.length, this, this.allowClose);
  }

  private allowClose(): void {
    this._isClick_black = true;
  }
}
