import type { Reader } from './Loader';

/** A font is known to texts by the name of its file: "ttf/ZiTi.ttf" is the font "ZiTi", as "ttf/ZiTi.first.ttf" is. */
export const fontReader: Reader<FontFace> = {
  async read(address, fetch) {
    const name = address.split(/[?#]/, 1)[0].replace(/^.*\/|\..*$/g, '');
    const font = new FontFace(name, await (await fetch(address)).arrayBuffer());
    await font.load();
    // A file with more signs takes the place of the one before.
    for (const old of [...document.fonts]) if (old.family === name) document.fonts.delete(old);
    document.fonts.add(font);
    return font;
  },
  release: (font) => void document.fonts.delete(font),
};
