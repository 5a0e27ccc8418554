/*
 * Gathers the page classes of the tutors in one object and makes their types known to the registry
 * of pages. The object serves at runtime and the declaration below serves the compiler. Both rest
 * on the same entries, so they cannot drift apart.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { CollectionInfoPage } from './collections/places/CollectionInfoPage';
import { CollectionOnekeyPage } from './collections/places/CollectionOnekeyPage';
import { CollectionUpResultPage } from './collections/places/CollectionUpResultPage';
import { ItemGetTujingCpPage } from './collections/places/ItemGetTujingCpPage';
import { TutorCollectionPage } from './collections/places/TutorCollectionPage';
import { CollectionUpPage } from './collections/strengthen/CollectionUpPage';
import { CollectionWearPage } from './collections/wear/CollectionWearPage';
import { TutorGuideStarPage } from './guidance/TutorGuideStarPage';
import { TutorInfoPage } from './info/TutorInfoPage';
import { GetNewTutorPage } from './names/GetNewTutorPage';
import { TutorChangeNamePage } from './names/TutorChangeNamePage';
import { TutorOneKeyPage } from './oneKey/TutorOneKeyPage';
import { TutorStarupPage } from './stars/TutorStarupPage';
import { TutorStarupResultPage } from './stars/TutorStarupResultPage';
import { TutorListPage } from './window/TutorListPage';

/**
 * The short form makes the name of each class its key, so renaming a class here also changes the
 * key under which it is found.
 */
export const pages = {
  CollectionInfoPage,
  CollectionOnekeyPage,
  CollectionUpPage,
  CollectionUpResultPage,
  CollectionWearPage,
  GetNewTutorPage,
  ItemGetTujingCpPage,
  TutorChangeNamePage,
  TutorCollectionPage,
  TutorGuideStarPage,
  TutorInfoPage,
  TutorListPage,
  TutorOneKeyPage,
  TutorStarupPage,
  TutorStarupResultPage,
};

declare module '../../ui/registry/PageClass' {
  // The interface merges with the Pages that the registry declares. Its content is derived from
  // the object above, so a new page needs no second entry here.
  interface Pages extends PagesOf<typeof pages> {}
}
