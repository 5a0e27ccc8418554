import { app } from '../../core/app';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** The row of a department's extension, or of one before or after it. */
export const extensionOf = (type: number, ahead = 0): Row<'tb_bumen_build'> | null =>
  TemplateStore.getBumen_buildTempById(app.player.GetBuildExtendLv(type - 1) + ahead);
