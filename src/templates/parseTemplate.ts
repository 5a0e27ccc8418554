/** Reads a table file. Its texts write an apostrophe with a backslash, which JSON does not know. */
export function parseTemplate(text: string): any {
  return JSON.parse(text.replace(/\\[\s\S]/g, (pair) => (pair === "\\'" ? "'" : pair)));
}
