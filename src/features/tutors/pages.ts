import type { PagesOf } from '../../ui/registry/PageClass';
import { TutorGuideStarPage } from './guidance/TutorGuideStarPage';
import { TutorInfoPage } from './info/TutorInfoPage';
import { GetNewTutorPage } from './names/GetNewTutorPage';
import { TutorChangeNamePage } from './names/TutorChangeNamePage';
import { TutorOneKeyPage } from './oneKey/TutorOneKeyPage';
import { TutorStarupPage } from './stars/TutorStarupPage';
import { TutorStarupResultPage } from './stars/TutorStarupResultPage';
import { TutorListPage } from './window/TutorListPage';

export const pages = {
  GetNewTutorPage,
  TutorChangeNamePage,
  TutorGuideStarPage,
  TutorInfoPage,
  TutorListPage,
  TutorOneKeyPage,
  TutorStarupPage,
  TutorStarupResultPage,
};

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
