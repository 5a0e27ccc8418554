/*
 * Fetches the built files of the sample game once and installs them again for each test that asks.
 * The first call starts the reading and later ones wait for the same promise, then fill the scene
 * map and the template store.
 */
import { type SceneMap, sceneMap } from '../engine';
import { parseTemplate } from '../templates/parseTemplate';
import { TemplateStore } from '../templates/TemplateStore';

interface SampleGame {
  scenes: SceneMap;
  tables: string;
  items: unknown;
  messages: unknown;
}

/**
 * Holds the promise, not its result, so overlapping calls share one read. A rejection is kept as
 * well.
 */
let files: Promise<SampleGame> | undefined;

/** Puts the scenes and the tables of the sample game in the place of those that a test before has set. */
export async function useSampleGame(): Promise<void> {
  files ??= readGame();
  const { scenes, tables, items, messages } = await files;
  sceneMap.set(scenes);
  // The tables stay text and are parsed on every call, while items and messages are handed over as
  // the same objects each time.
  TemplateStore.setData(parseTemplate(tables));
  TemplateStore.addTempdata('tb_item', items);
  TemplateStore.addTempdata('tb_message', messages);
  TemplateStore.AfreshData();
}

async function readGame(): Promise<SampleGame> {
  const read = async (path: string) => {
    const answer = await fetch(`/build/game/${path}`);
    // fetch resolves even for a 404, so the status has to be checked here.
    if (!answer.ok) throw new Error('There is no sample game yet: run `npm run content` first.');
    return answer.text();
  };
  const data = 'common/data';
  const [scenes, tables, items, messages] = await Promise.all(
    ['ui.json', `${data}/template.json`, `${data}/tb_item.json`, `${data}/tb_message.json`].map(read),
  );
  return {
    scenes: JSON.parse(scenes),
    tables,
    items: JSON.parse(items),
    messages: JSON.parse(messages),
  };
}
