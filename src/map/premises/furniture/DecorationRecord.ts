import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** How a department is decorated. */
export class DecorationRecord {
  readonly type: number;
  readonly name: string;
  readonly furnituresIDArr: readonly number[];
  /** The level has risen, and the player has not seen it yet. */
  isRefresh = false;
  private readonly levels: readonly Row<'tb_zhuangxiu_lv'>[];
  private level = -1;

  /** `id` is that of the building. */
  constructor(readonly id: number) {
    const row = TemplateStore.getBumenTempById(id);
    const type = row?.type ?? 0;
    this.type = type;
    this.name = row?.name ?? '';
    this.levels = (TemplateStore.data.tb_zhuangxiu_lv ?? []).filter((row) => row.type === type);
    this.furnituresIDArr = Object.values(app.gameMgr.getBuilding(id)?.furnituresDic ?? {}).filter(Boolean);
    this.update();
  }

  get beautifulLv(): number {
    return this.level;
  }
  set beautifulLv(level: number) {
    this.isRefresh = this.level >= 0 && this.level !== level;
    this.level = level;
  }

  get isMaxBeautifulLv(): boolean {
    return this.level >= this.levels.length;
  }

  /** What the next rise costs, takes and brings. */
  get levelRow(): Row<'tb_zhuangxiu_lv'> | undefined {
    return this.levels[this.level - 1];
  }

  /** Reads the level from the player's data. */
  update(): void {
    this.beautifulLv = app.player.GetBuildDecorateLv(this.type - 1);
  }
}
