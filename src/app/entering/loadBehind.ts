import { Vesion } from '../../core/assets/Vesion';
import { Handler } from '../../engine/events/Handler';
import { loader, type ResourceType } from '../../engine/load/Loader';
import { AssetPath } from '../../ui/registry/AssetPath';

/** The address of the code that runs the game behind the login. */
export const GAME_CODE = 'code:game';
export const SCENES = 'ui.json';
export const FONT = 'ttf/ZiTi.ttf';
/** The font with the signs of the game's own texts, where the game has it apart. What players write may need the whole. */
export const GAME_FONT = 'ttf/ZiTi.game.ttf';
export const TEMPLATES = 'data/template.json';

/** The font that must be there before the main screen. */
export const neededFont = () => (Vesion.has(GAME_FONT) ? GAME_FONT : FONT);

/** In the order in which the player meets them. */
const files = (): (readonly [address: string, type?: ResourceType])[] => [
  [TEMPLATES, 'text'],
  [GAME_CODE, 'code'],
  [SCENES, 'json'],
  [neededFont()],
  [`${AssetPath.atlas_ui}hud.atlas`],
  ...['part', 'build_item', 'map_item'].map((name) => [`custom_atlas/maps/${name}.atlas`] as const),
];

/**
 * Loads what every player needs next, while he is at the login. One file after the other, so that what he asks for
 * meanwhile finds the line free.
 */
export async function loadBehind(): Promise<void> {
  for (const [address, type] of files())
    await new Promise<void>((resolve) =>
      loader.load(
        address,
        Handler.create(null, () => resolve()),
        null,
        type,
      ),
    );
}
