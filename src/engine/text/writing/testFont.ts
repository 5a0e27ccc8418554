import file from '@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff2?url';
import { fontsChanged, GAME_FONT } from './textStyle';

/** Gives tests the font of the game: the machine may have none with Chinese letters. */
export async function loadGameFont(): Promise<void> {
  if ([...document.fonts].some((font) => font.family === GAME_FONT)) return;
  document.fonts.add(await new FontFace(GAME_FONT, `url(${file})`).load());
  fontsChanged();
}
