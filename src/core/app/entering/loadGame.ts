import { Handler } from '../../../engine';
import { readMapFile } from '../../../map/config/readMapFile';
import { parseTemplate } from '../../../templates/parseTemplate';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { app } from '../../base/app';
import { AssetGroupLoader } from '../../base/assets/AssetGroupLoader';
import { loadNeeded } from './loadNeeded';

/** Pictures of the main screen. */
const pictures = [
  ...['hud', 'shengji', 'tongyong'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`),
  ...['item_1', 'item_2'].map((name) => `${AssetPath.icon}${name}.png`),
];
/** Tables that are so large that they come in files of their own. */
const tables = ['tb_item', 'tb_message'] as const;

const held = new AssetGroupLoader();
const loading = new Map<string, Promise<void>>();

/** Loads what must be there before anybody can play: pictures, the rest of the tables, the city. */
export async function loadGame(): Promise<void> {
  await new Promise<void>((resolve) => held.load(pictures, Handler.create(null, resolve, null, true)));
  await Promise.all(tables.map(loadTable));
  TemplateStore.AfreshData();
  await loadNeeded(
    AssetPath.mapConf,
    'bytes',
    (file: ArrayBuffer) => app.mapManager?.initMapConf(readMapFile(file)),
    '加载地图失败，请检查下网络...',
  );
}

/** Tables stay for the whole run; one that is on its way is asked for once. */
function loadTable(name: (typeof tables)[number]): Promise<void> | undefined {
  if (TemplateStore.data[name]) return undefined;
  let table = loading.get(name);
  if (!table) {
    const read = (text: string) => {
      if (!TemplateStore.addTempdata(name, parseTemplate(text))) throw new Error('this is no table');
    };
    table = loadNeeded(`data/${name}.json`, 'text', read, '加载模板失败，请检查下网络...');
    loading.set(name, table);
    table.then(() => loading.delete(name));
  }
  return table;
}
