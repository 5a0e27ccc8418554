/*
 * Fits the common rename page to tutors: it supplies the present name, the price, the proposals
 * and the call that sends the new name. The getters look the tutor up by id each time they are
 * read, so they follow changes of his data. setData must have stored the id before they are used.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { TutorData } from '../../../objects/company/TutorData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RenamePageBase, renameTexts } from '../../../ui/popups/RenamePageBase';
import { UIColor } from '../../../ui/registry/UIColor';

const PROPOSALS = 3;

/** Gives a tutor another name, the first time for nothing. */
export class TutorChangeNamePage extends RenamePageBase {
  protected override readonly kind = '导师\n改名';
  protected override readonly refusal = 'OPRATE_STAR_NAME_FUCK_PINGBI';
  protected override readonly affordableColor = UIColor.COLOR_GREEN;
  protected override readonly texts = { ...renameTexts, same: '名称与原来一致' };
  private id = 0;

  setData(id: number): void {
    this.id = id;
  }

  protected override get currentName(): string {
    return app.tutorMgr.getTutorById(this.id)?.name ?? '';
  }
  /**
   * An empty list means that the name is free. The bit of the tutor decides it, and bits count
   * from 0 while ids count from 1, so tutor 3 has bit 2.
   */
  protected override get price(): readonly number[] {
    const isPaid = app.tutorMgr.GetTutorBit(this.id - 1, TutorData.TUTOR_BIT_RENAME);
    return (isPaid && TemplateStore.getConfigTempById(1)?.re_tutorname_cost) || [];
  }
  protected override get proposals(): readonly string[] {
    const names = app.tutorMgr.getTutorById(this.id)?.temp?.random_name;
    // The names stand in one string, as in 'a|b|c|d', of which a, b and c are taken. Without names
    // the result is one empty string, not an empty list.
    return `${names || ''}`.split('|').slice(0, PROPOSALS);
  }

  protected override onOpen(): void {
    super.onOpen();
    this.scope.listen(app.tutorMgr, EngineEvent.CHANGE, this.onChange);
  }

  protected override send(name: string): void {
    app.network.call_tutor_rename(this.id, name);
  }
}
