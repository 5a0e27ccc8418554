import type { NativeObject, NativeShell } from './NativeShell';

type NativeMethod = (text: string, answer: (text: string) => void) => unknown;

/**
 * A native shell for tests and for the desktop. A method answers with the text that it returns, or later through
 * `answer`; one that is not there does nothing.
 */
export class FakeShell implements NativeShell {
  /** Every call so far, the latest last. */
  readonly calls: { className: string; method: string; text: string }[] = [];

  constructor(
    readonly os: 'android' | 'ios',
    private readonly methods: Record<string, NativeMethod> = {},
  ) {}

  /** Makes this the shell of the game; the function that it returns takes it away again. */
  install(): () => void {
    globalThis.nativeShell = this;
    return () => {
      globalThis.nativeShell = undefined;
    };
  }

  create(className: string): NativeObject {
    return {
      call: (method, text, answer = () => {}) => {
        this.calls.push({ className, method, text });
        const result = this.methods[method]?.(text, answer);
        if (typeof result === 'string') queueMicrotask(() => answer(result));
      },
    };
  }
}
