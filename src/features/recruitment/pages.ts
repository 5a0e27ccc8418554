/*
 * Gathers the page classes of recruitment in one object and adds their types to the shared Pages
 * interface. A page that is missing here is missing from that type as well, and the tests open the
 * feature with this same object.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { SelectEntrancePage } from './entrance/SelectEntrancePage';
import { SelectCardRewardPage } from './preview/SelectCardRewardPage';
import { SelectCardTjxqPage } from './preview/SelectCardTjxqPage';
import { RecycleChosePage } from './recycling/RecycleChosePage';
import { RecycleMainPage } from './recycling/RecycleMainPage';
import { RecycleSelEquipPage } from './recycling/RecycleSelEquipPage';
import { SelectCardOneResultPage } from './result/SelectCardOneResultPage';
import { SelectResultStarPage } from './reveal/SelectResultStarPage';
import { SelectTutorPage } from './search/SelectTutorPage';
import { TonggaoTanxunJlylPage } from './search/TonggaoTanxunJlylPage';
import { SelectXhycPage } from './tour/SelectXhycPage';
import { SelectCardPage } from './window/SelectCardPage';
import { SelectCardQfPage } from './window/SelectCardQfPage';
import { SelectCardTipPage } from './window/SelectCardTipPage';

export const pages = {
  RecycleChosePage,
  RecycleMainPage,
  RecycleSelEquipPage,
  SelectCardOneResultPage,
  SelectCardPage,
  SelectCardQfPage,
  SelectCardRewardPage,
  SelectCardTipPage,
  SelectCardTjxqPage,
  SelectEntrancePage,
  SelectResultStarPage,
  SelectTutorPage,
  SelectXhycPage,
  TonggaoTanxunJlylPage,
};

/**
 * Interfaces of the same name merge, so each feature can add its pages without touching the
 * registry. This exists for the type checker only and leaves nothing at run time.
 */
declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
