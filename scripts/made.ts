import { type Plugin, runnerImport } from 'vite';

/** What "….ts?made" imports: what the file exports by default, as a value without the code that makes it. */
export const made: Plugin = {
  name: 'made',
  async load(id) {
    const [file, query] = id.split('?');
    if (query !== 'made') return undefined;
    const { module, dependencies } = await runnerImport<{ default: unknown }>(file);
    for (const path of [file, ...dependencies]) this.addWatchFile(path);
    return `export default ${JSON.stringify(module.default)};`;
  },
};
