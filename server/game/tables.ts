import { readTables } from '../../content/build/tables';
import { TemplateStore } from '../../src/templates/TemplateStore';
import type { TableSet } from '../../src/templates/TemplateTables';

// The server plays by the same tables as the client.
const tables = Object.entries(await readTables()).map(([name, { rows }]) => [name, structuredClone(rows)]);
TemplateStore.setData(Object.fromEntries(tables) as TableSet);
TemplateStore.AfreshData();

export { TemplateStore };
