/** An object on the native side. */
export interface NativeObject {
  /** Calls a method with one text; the answer, if it gives any, is one text at any later time. */
  call(method: string, text: string, answer?: (text: string) => void): void;
}

/** The native app around the game. It puts itself into the global `nativeShell` before the game starts. */
export interface NativeShell {
  os: 'android' | 'ios';
  /** Makes an object of a native class. */
  create(className: string): NativeObject;
}

declare global {
  var nativeShell: NativeShell | undefined;
}

/** The way to the native shell. In a browser there is none: then nothing is done and nothing answers. */
export const shell = {
  get present(): boolean {
    return globalThis.nativeShell !== undefined;
  },
  get os(): NativeShell['os'] | '' {
    return globalThis.nativeShell?.os ?? '';
  },
  create(className: string): NativeObject {
    return globalThis.nativeShell?.create(className) ?? { call() {} };
  },
};
