/*
 * Collects the staff pages in one object and adds their types to the shared Pages interface, so
 * that one entry here serves both.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { StaffAppointPage } from './appointment/StaffAppointPage';
import { StaffEmploySuccessPage } from './headhunting/StaffEmploySuccessPage';
import { StaffGetJlPage } from './headhunting/StaffGetJlPage';
import { StaffSearchPage } from './headhunting/StaffSearchPage';
import { GetNewStaffPage } from './newcomers/GetNewStaffPage';
import { StaffInfoPage } from './profile/StaffInfoPage';
import { StaffUpPage } from './profile/StaffUpPage';
import { StaffUpStarPage } from './profile/StaffUpStarPage';
import { StaffMainPage } from './window/StaffMainPage';

/**
 * The short form makes each class name the key, so renaming a class renames its entry.
 */
export const pages = {
  GetNewStaffPage,
  StaffAppointPage,
  StaffEmploySuccessPage,
  StaffGetJlPage,
  StaffInfoPage,
  StaffMainPage,
  StaffSearchPage,
  StaffUpPage,
  StaffUpStarPage,
};

/**
 * Merges with the interface in PageClass. The types are derived from the object above, so no
 * second list has to be kept in step.
 */
declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
