import { title } from './artists';
import type { Skin } from './skin';

export const carSkins: Record<string, Skin> = {
  'ui/qiangchewei/tu_xzj.png': title('获得新座驾', 420, 100),
};
