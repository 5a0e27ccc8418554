/*
 * Gathers the page classes of this feature into one object and makes their types known to the
 * shared page registry. The object is the run-time half, and the interface merged below is the
 * compile-time half. The second is derived from the first, so a new page takes one import and one
 * entry here, with no type written by hand.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { ZhengjiaohuiPage } from './listing/ZhengjiaohuiPage';
import { ZhengjiaohuiResultPage } from './listing/ZhengjiaohuiResultPage';
import { Zhengjiaohui3GjgmPage } from './market/extras/Zhengjiaohui3GjgmPage';
import { Zhengjiaohui3GjtqPage } from './market/extras/Zhengjiaohui3GjtqPage';
import { Zhengjiaohui3HbdhPage } from './market/extras/Zhengjiaohui3HbdhPage';
import { Zhengjiaohui3Page } from './market/hall/Zhengjiaohui3Page';
import { Zhengjiaohui3BuyPage } from './market/stock/Zhengjiaohui3BuyPage';
import { Zhengjiaohui3GgxqPage } from './market/stock/Zhengjiaohui3GgxqPage';
import { Zhengjiaohui3LogsPage } from './market/stock/Zhengjiaohui3LogsPage';
import { Zhengjiaohui3NewsPage } from './market/week/Zhengjiaohui3NewsPage';
import { Zhengjiaohui3ResultPage } from './market/week/Zhengjiaohui3ResultPage';
import { Zhengjiaohui3TopPage } from './market/week/Zhengjiaohui3TopPage';
import { CommonServerInfoPage } from './value/CommonServerInfoPage';
import { Zhengjiaohui2DownPage } from './value/Zhengjiaohui2DownPage';
import { Zhengjiaohui2Page } from './value/Zhengjiaohui2Page';
import { Zhengjiaohui2PreviewPage } from './value/Zhengjiaohui2PreviewPage';
import { Zhengjiaohui2RecordPage } from './value/Zhengjiaohui2RecordPage';
import { Zhengjiaohui2RewardPage } from './value/Zhengjiaohui2RewardPage';
import { Zhengjiaohui2TopPage } from './value/Zhengjiaohui2TopPage';
import { Zhengjiaohui2UpPage } from './value/Zhengjiaohui2UpPage';

/**
 * The shorthand entries make the identifier of a class its key too, so renaming a class here also
 * renames what the registry's types see.
 */
export const pages = {
  CommonServerInfoPage,
  Zhengjiaohui2DownPage,
  Zhengjiaohui2Page,
  Zhengjiaohui2PreviewPage,
  Zhengjiaohui2RecordPage,
  Zhengjiaohui2RewardPage,
  Zhengjiaohui2TopPage,
  Zhengjiaohui2UpPage,
  ZhengjiaohuiPage,
  ZhengjiaohuiResultPage,
  Zhengjiaohui3BuyPage,
  Zhengjiaohui3GgxqPage,
  Zhengjiaohui3GjgmPage,
  Zhengjiaohui3GjtqPage,
  Zhengjiaohui3HbdhPage,
  Zhengjiaohui3LogsPage,
  Zhengjiaohui3NewsPage,
  Zhengjiaohui3Page,
  Zhengjiaohui3ResultPage,
  Zhengjiaohui3TopPage,
};

/**
 * The path has to lead to the module that declares `Pages`, since an augmentation merges into an
 * existing module.
 */
declare module '../../ui/registry/PageClass' {
  // Empty on purpose: the members come from `typeof pages`.
  interface Pages extends PagesOf<typeof pages> {}
}
