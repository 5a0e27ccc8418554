export * from './boxes';
export * from './buttons';
export type { Animation } from './controls';
export * from './fields';
export * from './game';
export * from './lists';
export * from './samples';
export * from './texts';
export * from './windows';
