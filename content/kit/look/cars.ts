import { title } from './artists';
import type { Skin } from './skin';

export const carSkins: Record<string, Skin> = {
  'ui/qiangchewei/tu_xzj.png': title('获得新座驾', 420, 100),
  'ui/qiangchewei/tu_max.png': title('已满级', 240, 70),
  'ui/qiangchewei/bt_ck.png': title('车 库', 240, 72),
  'ui/qiangchewei/bt_zzcj.png': title('制造车间', 320, 72),
  'ui/qiangchewei/bt_4ssc.png': title('4S商城', 300, 72),
};
