import { app } from '../../core/app';
import { AssetGroupLoader } from '../../core/assets/AssetGroupLoader';
import { Handler, loader, shell } from '../../engine';
import { readMapFile } from '../../map/config/readMapFile';
import { parseTemplate } from '../../templates/parseTemplate';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageClass } from '../../ui/registry/PageClass';
import { FONT, neededFont, SCENES } from './loadBehind';
import { loadKept, loadNeeded } from './loadNeeded';
import { takeScenes } from './takeScenes';

const atlases = (...names: string[]) => names.map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
/** Pictures of the main screen. */
const pictures = [
  ...atlases('hud', 'shengji', 'tongyong'),
  ...['item_1', 'item_2'].map((name) => `${AssetPath.icon}${name}.png`),
];
/** What every page of the studio shares. */
const studioPictures = atlases('luzhi', 'luzhi_xzcd');
/** Tables that are so large that they come in files of their own. */
const tables = ['tb_item', 'tb_message'] as const;

const held = new AssetGroupLoader();
const heldLater = new AssetGroupLoader();
const COMPLAINT = '加载模板失败，请检查下网络...';

/** Whatever the first pages have done without: all scenes, and the whole font. */
let isWhole = false;

/** Loads what must be there before anybody can play: scenes, font, pictures, the rest of the tables, the city. */
export async function loadGame(): Promise<void> {
  // Tables stay for the whole run.
  const missing = tables.filter((name) => !TemplateStore.data[name]);
  for (const name of missing) loader.load(fileOf(name), null, null, 'text');
  loader.load(AssetPath.mapConf);
  if (!isWhole) {
    await loadNeeded(SCENES, 'json', takeScenes, COMPLAINT);
    if (!shell.present) await loadKept([neededFont()], COMPLAINT);
    isWhole = true;
  }
  await new Promise<void>((resolve) => held.load(pictures, Handler.create(null, resolve, null, true)));
  for (const name of missing) {
    await loadNeeded(fileOf(name), 'text', (text: string) => addTable(name, text), COMPLAINT);
  }
  TemplateStore.AfreshData();
  await loadNeeded(AssetPath.mapConf, 'bytes', addMaps, COMPLAINT);
}

/** Players call themselves whatever they like. The native shell brings the font along. */
export function loadWholeFont(): void {
  if (!shell.present) loader.load(FONT);
}

/** Loads what the player needs next, while he looks at the main screen. */
export function loadRest(): void {
  loadWholeFont();
  PageClass.load();
  heldLater.load(studioPictures);
}

const fileOf = (name: string) => `data/${name}.json`;

function addTable(name: (typeof tables)[number], text: string): void {
  if (!TemplateStore.addTempdata(name, parseTemplate(text))) throw new Error('this is no table');
}

function addMaps(file: ArrayBuffer): void {
  app.mapManager.initMapConf(readMapFile(file));
}
