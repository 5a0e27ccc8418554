const { prototype } = WebGL2RenderingContext;
const names = [
  'clear',
  'drawElements',
  'drawElementsInstanced',
  'drawArrays',
  'drawArraysInstanced',
] as const;
const calls = names.map((name) => [name, prototype[name]] as const);

/**
 * Whether frames reach the canvas. Without a graphics card the painting takes longer than all the rest, and few tests
 * look at colours; everything before it happens as ever.
 */
export function paint(isWanted: boolean): void {
  for (const [name, call] of calls) Object.assign(prototype, { [name]: isWanted ? call : () => {} });
}
