import { TemplateStore } from '../../../../templates/TemplateStore';

/** A record that can be picked. */
export class OverseaRecordItem {
  /** Its first genre. */
  style = 0;
  quality = 0;
  star = 0;
  isGold = false;
  name = '';
  sale = 0;
  /** How well it has sold. */
  state = 0;
  /** Until when it can be used, in server seconds. */
  endTime = 0;
  private song = 0;

  constructor(id = 0) {
    this.id = id;
  }

  get id(): number {
    return this.song;
  }
  set id(id: number) {
    const row = TemplateStore.getChangpianTempById(id);
    this.song = id;
    this.style = row?.label[0] ?? 0;
    this.quality = row?.quality ?? 0;
  }
}
