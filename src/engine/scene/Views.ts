import type { View } from './View';

/** All views by name, with their controls as fields: the build of the scenes declares them. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Views {}

/** A view whose name is only known at run time: any field may be asked for. */
export type AnyView = View & Record<string, any>;

/** Whether a name is put together at run time, as `component.${text}`. */
type IsOpen<Name extends string> = Record<never, never> extends Record<Name, 1> ? true : false;

/** The type of the view with this name; a name that no scene has gives a view without controls. */
export type ViewOf<Name extends string> = Name extends keyof Views
  ? Views[Name]
  : Name extends `ui.${infer Rest}`
    ? ViewOf<Rest>
    : IsOpen<Name> extends true
      ? AnyView
      : [keyof Views] extends [never]
        ? AnyView
        : View;
