/** A tag of a scene before it is laid out. */
export interface SceneElement<P = any> {
  /** A piece of the kit, or the name of a control. */
  type: Component<P> | string;
  props: P;
  /** Where the tag stands. */
  source?: Source;
}

export type Component<P = any> = (props: P) => SceneChild;
export type SceneChild = SceneElement | SceneChild[] | string | number | boolean | null | undefined;

export interface Source {
  fileName: string;
  lineNumber: number;
}

export namespace JSX {
  export type Element = SceneElement;
  export type ElementType = Component;
  export interface ElementChildrenAttribute {
    children: unknown;
  }
}

/** For compilers that pass no position: it is read from the call stack, and only if an error asks for it. */
export function jsx(type: Component, props: any): SceneElement {
  const trace: { stack?: string } = {};
  const limit = Error.stackTraceLimit;
  Error.stackTraceLimit = 1;
  Error.captureStackTrace(trace, jsx);
  Error.stackTraceLimit = limit;
  return {
    type,
    props,
    get source() {
      const [, file, line] = /\(?((?:file:\/\/)?\/[^\n]*?):(\d+):\d+\)?$/m.exec(trace.stack ?? '') ?? [];
      return file ? { fileName: file.replace('file://', ''), lineNumber: Number(line) } : undefined;
    },
  };
}

export const jsxs = jsx;

export function jsxDEV(
  type: Component,
  props: any,
  _key?: unknown,
  _static?: boolean,
  source?: Source,
): SceneElement {
  return { type, props, source };
}

/** `<>…</>` only keeps its children together. */
export const Fragment: Component<{ children?: SceneChild }> = ({ children }) => children;
