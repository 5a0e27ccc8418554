/*
 * Builds one flat list of paths for sounds and music. Two blocks of text become the `.wav` and
 * `.ogg` paths, and the music is added from short lists and numbers. The patterns in `effects.ts`
 * fit these names with their odd spellings, such as `perfact` and `prefect`, so a spelling changed
 * in one place only may lead to another sound.
 */
import { parkSongs } from '../tables/records/songs';

/**
 * Each word here gets the ending `.wav`; line breaks and indentation only separate.
 */
const effects = `
  sfx_ui_select_01 sfx_ui_select_02 sfx_ui_select_03 sfx_ui_select_04 sfx_ui_get sfx_ui_get_coin sfx_ui_get_coin_click sfx_ui_get_number
  sfx_ui_box_open sfx_ui_Refresh_01 sfx_ui_build sfx_ui_Next_01 sfx_ui_Next_02 sfx_ui_Next_03 sfx_Record_water sfx_Record_Synthesis
  sfx_Record_drum_good sfx_Record_drum_prefect sfx_Record_drum_miss sfx_Record_drum_Continued_01 sfx_Record_drum_Continued_02
  sfx_Record_drum_Continued_03 sfx_Record_drum_Continued_04 sfx_Record_drum_Continued_05 sfx_Record_drum_Continued_06 sfx_Record_Connect
  sfx_Record_number sfx_Record_Cheer sfx_Record_Unsalable sfx_musical sfx_experience sfx_Recharge sfx_Luck sfx_Challenge sfx_fail sfx_Scout
  sfx_tear sfx_Fracture sfx_Percentage sfx_card sfx_start sfx_block sfx_fire sfx_Count sfx_Flash sfx_turn sfx_Record_Fireworks sfx_victory
  sfx_company sfx_Park sfx_attribute_Refresh sfx_ui_up_coin sfx_ui_income_coin sfx_photo sfx_Game_Cannon_Switch sfx_Game_Cannon_Launch_01
  sfx_Game_Cannon_Launch_02 sfx_Game_Launch_Collision sfx_Game_character_Fall sfx_Game_Note_Touch`;

/**
 * These get `.ogg` instead, as `build` becomes `sound/build.ogg`, so moving a word between the two
 * texts changes its path.
 */
const others = `
  build right error PveJinBi sfx_ability_VS sfx_attack_fist sfx_attack sfx_attack_number sfx_Record_perfact_01 sfx_Record_perfact_02
  sfx_Record_good sfx_Record_miss sfx_Record_yellow_Continued sfx_Record_yellow_attack sfx_Record_yellow_perfact sfx_Record_disappear
  sfx_Record_Violet_Continued sfx_Record_Violet_Continued_02 sfx_Record_Violet_attack sfx_Record_Violet_perfact sfx_challenger sfx_UI_VS
  sfx_answer_01 sfx_answer_02 sfx_ability djzy_stand djzy_stand1 djzy_load djzy_play`;

/**
 * Without the trim, the line break that opens each text would yield an empty first word and so the
 * path `sound/.wav`.
 */
const words = (text: string): string[] => text.trim().split(/\s+/);

/** Every sound and music that the game plays by a fixed name, and the songs of the genres. Voices stand in the tables. */
export const soundNames: string[] = [
  ...words(effects).map((name) => `sound/${name}.wav`),
  ...words(others).map((name) => `sound/${name}.ogg`),
  ...['loginMusic', 'backMusic', 'banjiang'].map((name) => `music/bgm/${name}.mp3`),
  'music/cp_long/kuanmian.mp3',
  ...[1, 2, 3, 4, 5, 6, 7, 8].flatMap((n) => [`music/cp/cp_${n}.mp3`, `music/cp_long/cp_${n}.mp3`]),
  ...parkSongs.map((n) => `music/cp_long/cp_${n}.mp3`),
  ...[1, 2, 3, 4].map((n) => `music/luzhi/m${n}.mp3`),
];
