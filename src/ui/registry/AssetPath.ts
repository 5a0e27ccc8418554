import { StringUtil } from '../../core/text/StringUtil';

const map = 'scene/maps/';
const atlas_avatar = 'custom_atlas/scene/avatar/';

/** Where the files of the game lie: folders, which end in "/", and a few files. */
export const AssetPath = {
  scene: 'scene/',
  scene_mask: 'scene/mask/',
  scene_sf: 'scene/sf/',
  scene_title: 'scene/title/',
  scene_sk_ani: 'scene/sk/',
  scene_sk_skin: 'scene/sk/skin/',
  map,
  scene_pve_maps: 'scene/pveMaps/',
  map_part_color: 'scene/maps/part/color/',
  map_part: 'maps/part/',
  map_item: 'maps/map_item/',
  map_build: 'maps/build_item/',
  mapConf: `${map}mapsConf.bin`,
  ui_json: 'uiJson/',
  ui: 'ui/',
  head: 'ui/q_head/',
  icon: 'ui/icon/',
  ui_effect: 'effect/',
  atlas_ui_effect: 'res/atlas/effect/',
  atlas_ui: 'res/atlas/ui/',
  atlas_scene: 'custom_atlas/scene/',
  atlas_avatar,
  atlas_effect: 'custom_atlas/scene/effect/',
  atlas_avatar_worker: `${atlas_avatar}worker/`,
  scene_avatar_worker: 'scene/avatar/worker/',
  atlas_avatar_other: `${atlas_avatar}other/`,
  scene_avatar_other: 'scene/avatar/other/',
  scene_effect: 'scene/effect/',
  template: 'data/{0}template.json',
  item_template: 'data/tb_item.json',
  share: 'share/',
  sharelist: 'share/sharelist.json',
  luzhi_music: 'music/luzhi/',
  cp_music: 'music/cp/',
  jz_music: 'music/cp_long/',
  sound: 'sound/',
  bg_music: 'music/bgm/',

  /** The names of numbered frames: the pattern with `count` numbers from `start` on, or those from last to first. */
  getSeqFrames(pattern: string, count: number, start = 0, reverse = false): string[] {
    const names = Array.from({ length: count }, (_, i) => StringUtil.substitute(pattern, start + i));
    return reverse ? names.reverse() : names;
  },
} as const;
