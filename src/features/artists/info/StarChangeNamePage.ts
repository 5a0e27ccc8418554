/*
 * Supplies the rename page base with what is particular to an artist: his current name, the price,
 * the proposed names and the request to send. setData must come first, as the getters and onOpen
 * all read the star.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RenamePageBase, renameTexts } from '../../../ui/popups/RenamePageBase';
import type { StarData } from '../StarData';

/** Gives an artist another name, the first time for nothing. */
export class StarChangeNamePage extends RenamePageBase {
  protected override readonly kind = '艺人\n改名';
  protected override readonly refusal = 'OPRATE_STAR_NAME_FUCK_PINGBI';
  protected override readonly isCleared = true;
  protected override readonly texts = { ...renameTexts, done: '修改成功' };
  private star!: StarData;

  setData(star: StarData): void {
    this.star = star;
  }

  protected override get currentName(): string {
    return this.star.starAllName;
  }
  protected override get price(): readonly number[] {
    // A true result leads to the price here, whatever the method's name suggests; a false one, or
    // a config without a price, gives an empty list.
    const isPaid = app.starMgr.IsStarFirstName(this.star.index);
    return (isPaid && TemplateStore.getConfigTempById(1)?.re_starname_cost) || [];
  }
  protected override get proposals(): readonly string[] {
    // Without any names the split still gives one entry, an empty string.
    return `${this.star.starTemp?.random_name || ''}`.split('|');
  }

  protected override onOpen(): void {
    super.onOpen();
    this.scope.listen(this.star, EngineEvent.CHANGE, this.onChange);
  }

  protected override send(name: string): void {
    app.network.call_star_name(name, this.star.starId);
  }
}
