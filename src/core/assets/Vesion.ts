import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { Handler } from '../../engine/events/Handler';
import { loader } from '../../engine/load/Loader';
import { miniGame } from '../../engine/platform/MiniGameHost';
import { ByteArray } from '../ByteArray';
import { settings } from '../settings';
import { StringUtil } from '../text/StringUtil';

const FILE = 'version.bin';
/** Parts of addresses that are final as they stand. */
const FINAL = ['?v=', '/share/', 'serverlist', 'ui.json'];

/** The versions of the game's files, and the way from a relative address to the one that is fetched. */
// biome-ignore lint/complexity/noStaticOnlyClass: read once for the whole run
export class Vesion {
  static readonly LOAD_VESION_COMPLETE = 'LOAD_VESION_COMPLETE';

  /** The folder that relative addresses mean. */
  static defaultPath = '';
  /** Where files with a version in their name lie; none do while this is empty. */
  static assetUrl = '';
  private static readonly versions = new Map<string, string>();
  private static readonly searchPaths: string[] = [];
  private static readonly events = new EventDispatcher();
  private static baseFormatURL = loader.format;

  static readonly on = Vesion.events.on.bind(Vesion.events);
  static readonly once = Vesion.events.once.bind(Vesion.events);
  static readonly off = Vesion.events.off.bind(Vesion.events);
  static readonly event = Vesion.events.event.bind(Vesion.events);

  /** Reads the version file. `LOAD_VESION_COMPLETE` follows, also when there is no such file. */
  static loadVesionFile(): void {
    loader.load(FILE, Handler.create(Vesion, Vesion.onFile, null, true), null, 'bytes');
  }

  /** Calls the visitor with every folder that comes before the default one, until it returns true. */
  static foreachSearchPath(visit: (path: string) => unknown): void {
    Vesion.searchPaths.some((path) => visit(path) === true);
  }

  static addSearchPath(path: string, inFront = false): void {
    if (inFront) Vesion.searchPaths.unshift(path);
    else Vesion.searchPaths.push(path);
  }

  /** The address that is fetched. One that is formatted already comes back unchanged. */
  static formatURL(address: string, base = loader.basePath): string {
    if (isFinal(address)) return address;
    let path = address.startsWith(base) ? address.slice(base.length) : address;
    const isAsset = Vesion.assetUrl !== '' && path.startsWith(Vesion.assetUrl);
    if (isAsset) path = path.slice(Vesion.assetUrl.length);
    path = path.replaceAll('\\', '/');
    const isRooted = [Vesion.defaultPath, ...Vesion.searchPaths].some((folder) => path.startsWith(folder));
    path = Vesion.createVersion(isRooted ? path : Vesion.defaultPath + path);
    return Vesion.baseFormatURL(path, isAsset ? '' : base);
  }

  /** Whether the game has a file, by its relative address. */
  static has(path: string): boolean {
    return Vesion.versions.has(Vesion.defaultPath + path);
  }

  /** The atlas in which a picture lies, if it has no file of its own. */
  static atlasOf(path: string): string | undefined {
    const folder = /^ui\/\w+(?=\/[^/]+$)/.exec(path)?.[0];
    const atlas = `res/atlas/${folder}.atlas`;
    return folder && !Vesion.has(path) && Vesion.has(atlas) ? atlas : undefined;
  }

  /** Puts the version of a file into its name, when files have such names. */
  static createVersion(path: string): string {
    const version = Vesion.assetUrl && Vesion.versions.get(path);
    if (!version) return path;
    const file = path.lastIndexOf('/') + 1;
    return `${Vesion.assetUrl}${path.slice(0, file)}${version}_${path.slice(file)}?v=`;
  }

  private static onFile(data: ArrayBuffer | undefined): void {
    loader.clearRes(FILE);
    for (const line of readLines(data)) {
      const fields = line.split(' ');
      if (fields.length === 2) Vesion.versions.set(fields[0], fields[1]);
    }
    miniGame.host?.postMessage({
      type: 'versionFile',
      versionFile: Object.fromEntries(Vesion.versions),
      assetUrl: Vesion.assetUrl,
    });
    loader.format = Vesion.formatURL;
    Vesion.event(Vesion.LOAD_VESION_COMPLETE);
  }
}

function isFinal(address: string): boolean {
  if (!address || /^[a-z][a-z\d+.-]*:/i.test(address)) return true;
  const { avatarHost } = settings;
  return FINAL.some((part) => address.includes(part)) || (avatarHost !== '' && address.includes(avatarHost));
}

/** A missing or damaged file has no lines: the game starts all the same. */
function readLines(data: ArrayBuffer | undefined): string[] {
  try {
    return data ? StringUtil.readZlibData(new ByteArray(data)).split('\n') : [];
  } catch {
    return [];
  }
}
