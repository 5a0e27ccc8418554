/*
 * Turns tables, scenes, pictures, sounds and texts into the files of the game and ends with
 * `version.bin`, made from the versions of all that was written. The tables come first, because
 * they name many of the sounds, figures and pictures. Slow work goes to a `Crew` as jobs: sounds
 * run while the scenes are put together, and pictures wait for the scenes, which help to decide
 * what is wanted. Small files are written here afterwards.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { figure } from '../figures/figure';
import { namedFigures } from '../figures/named';
import { maps } from '../map';
import { customers } from '../pictures/stores';
import { soundNames } from '../sounds/names';
import { gameDir, root, type Written, writeFile, writeIfChanged } from './files';
import { firstFiles } from './first';
import { gameFont } from './font';
import { Crew } from './jobs/Crew';
import type { Job } from './jobs/jobs';
import { mapFile } from './map';
import { atlasOf } from './rendering/atlas';
import { familyOf } from './rendering/families';
import { buildScenes } from './scenes';
import { codePictures } from './sources';
import { readTables, type Tables, tableFiles, tablePictures } from './tables';
import { tableTypes } from './tableTypes';
import { versionFile } from './version';
import { type WantedPictures, wantedPictures } from './wanted';

/** Builds everything that the client loads; says in a few words what it was. */
export async function buildGame(): Promise<string> {
  const tables = await readTables();
  writeIfChanged(join(root, 'build/types/tables.d.ts'), tableTypes(tables));
  const common = join(gameDir, 'common');
  const crew = new Crew(common);
  try {
    // Sounds need no scene: they are made while those are put together.
    const [sounds, [scenes, pictures]] = await Promise.all([
      crew.do(soundJobs(tables)),
      buildScenes().then(async (scenes) => {
        const named = [...tablePictures(tables), ...maps.flatMap((map) => map.pictures), ...codePictures()];
        const pictures = crew.do(pictureJobs(wantedPictures(scenes, named), tables));
        // The tables are checked while pictures are drawn. A fault rejects at once and ends the
        // build through `finally`, without waiting for the drawing; only the pictures' result is
        // passed on.
        return [scenes, (await Promise.all([pictures, checkTables(tables)]))[0]] as const;
      }),
    ]);
    // Writes the ledger of finished jobs, so it has to follow the last `do`. After a failure it is
    // not reached, and the ledger of the build before stays.
    crew.close();
    const plain = Object.entries({
      ...plainFiles(tables),
      ...firstFiles(scenes, Object.values(tableFiles(tables))),
    }).map(([path, data]) => writeFile(common, path, data));
    const written: Written = Object.assign({}, ...sounds, ...pictures, ...plain);
    // Needs the paths of everything written so far, to see which atlases exist already.
    for (const [path, data] of emptyAtlases(Object.keys(written)))
      Object.assign(written, writeFile(common, path, data));
    const versions = Object.entries(written).map(([path, version]) => [`common/${path}`, version]);
    // Comes last, when all files it names are in place; `build` also takes its presence as a sign
    // of a finished game.
    writeFile(gameDir, 'version.bin', versionFile(Object.fromEntries(versions)));
    return `${Object.keys(scenes).length} scenes, ${Object.keys(tables).length} tables, ${Object.keys(written).length} files`;
  } finally {
    // Runs after failures too: workers that are still alive would keep the process from ending.
    await crew.dismiss();
  }
}

async function checkTables(tables: Tables): Promise<void> {
  // Asks the rules of the game, which take a moment to load.
  const { tableFaults } = await import('./tableFaults');
  const faults = tableFaults(tables);
  if (faults.length) throw new Error(`Wrong rows in the tables:\n${faults.join('\n')}`);
}

/** Pages load the atlas of their folder, also where it has nothing but photographs. */
function emptyAtlases(files: readonly string[]): Map<string, string> {
  // Several photographs can share an atlas, and the map keeps one entry for them. `atlasOf` is
  // asked with the ending ".png", as it would be for a drawn picture.
  const atlases = new Map<string, string>();
  for (const photograph of files.filter((path) => /^ui\/.+\.jpg$/.test(path))) {
    const home = atlasOf(photograph.replace('.jpg', '.png'));
    if (home && !files.includes(home.atlas))
      atlases.set(home.atlas, JSON.stringify({ meta: { image: '', prefix: home.prefix }, frames: {} }));
  }
  return atlases;
}

/** Pictures of a folder go into its atlas, photographs stay files of their own. */
function pictureJobs(wanted: WantedPictures, tables: Tables): Job[] {
  // Keyed by the atlas path, so that all pictures with the same home end up in a single job.
  const atlases = new Map<string, Extract<Job, { kind: 'atlas' }>>();
  const singles: Job[] = [];
  for (const [path, size] of wanted) {
    const home = atlasOf(path);
    if (!home) singles.push({ kind: 'picture', path, size });
    else {
      const { atlas, prefix } = home;
      if (!atlases.has(atlas)) atlases.set(atlas, { kind: 'atlas', path: atlas, prefix, wanted: [] });
      atlases.get(atlas)?.wanted.push([path, size]);
    }
  }
  for (const atlas of wholeAtlases(tables)) {
    const family = familyOf(atlas);
    // Replaces what the scenes may have gathered for the same path, so the atlas holds the whole
    // family, without given sizes. Where there is no family, the gathered job stays.
    if (family)
      atlases.set(atlas, {
        kind: 'atlas',
        path: atlas,
        prefix: family.prefix,
        wanted: family.pictures.map((path) => [path]),
      });
  }
  return [...atlases.values(), ...singles];
}

/**
 * The distinct values of a column as text. A missing table gives an empty list, and empty or
 * missing cells are dropped, while the number 0 stays as "0".
 */
const column = (tables: Tables, table: string, name: string): string[] => [
  ...new Set(
    (tables[table]?.rows ?? []).map((row) => String(row[name as keyof typeof row] ?? '')).filter(Boolean),
  ),
];

/**
 * Used for the atlases as well as for the ".sk" files, so that a figure gets both.
 */
const figureNames = (tables: Tables): string[] => [
  ...namedFigures,
  ...['tb_artist', 'tb_clothe', 'tb_daoshi'].flatMap((table) => column(tables, table, 'figure')),
];

/** Atlases of people, whom the tables name. */
function wholeAtlases(tables: Tables): string[] {
  const staff = column(tables, 'tb_staff', 'asset');
  return [
    ...figureNames(tables).map((name) => `custom_atlas/scene/sk/${name}.atlas`),
    ...[...staff, 'baoan'].map((name) => `custom_atlas/scene/avatar/worker/${name}.atlas`),
    ...['robot', 'man', 'woman'].map((name) => `custom_atlas/scene/avatar/other/${name}.atlas`),
    ...[...staff, ...customers].map((name) => `res/atlas/effect/yuangong/${name}.atlas`),
    ...staff.flatMap((name) =>
      ['Work1', 'LuYin', 'XieGe'].map((work) => `custom_atlas/scene/effect/${name}${work}.atlas`),
    ),
  ];
}

const soundJobs = (tables: Tables): Job[] =>
  [
    ...soundNames,
    ...[...column(tables, 'tb_artist', 'sound'), ...column(tables, 'tb_daoshi', 'sounds')].map(
      (name) => `sound/${name}.ogg`,
    ),
  ].map((path) => ({ kind: 'sound', path }));

/**
 * Made anew in each build, without the crew or its ledger; `writeFile` then leaves files with
 * equal content untouched and still returns their version.
 */
function plainFiles(tables: Tables): Record<string, string | Uint8Array> {
  const text = (name: string) => readFileSync(join(root, 'content/texts', name), 'utf8');
  return {
    ...tableFiles(tables),
    ...Object.fromEntries(
      figureNames(tables).map((name) => [`scene/sk/${name}.sk`, JSON.stringify(figure(name))]),
    ),
    'scene/maps/mapsConf.bin': mapFile(maps),
    'ttf/ZiTi.ttf': gameFont(),
    'yonghuxieyi.txt': text('yonghuxieyi.txt'),
    'yinshi.txt': text('yinshi.txt'),
  };
}
