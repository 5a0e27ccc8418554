import type { Reader } from './Loader';

/** A font is known to texts by the name of its file: "ttf/ZiTi.ttf" is the font "ZiTi", as "ttf/ZiTi.first.ttf" is. */
export const fontReader: Reader<FontFace> = {
  async read(address, fetch) {
    const name = address.split(/[?#]/, 1)[0].replace(/^.*\/|\..*$/g, '');
    const font = new FontFace(name, await (await fetch(address)).arrayBuffer());
    document.fonts.add(await font.load());
    return font;
  },
  release: (font) => void document.fonts.delete(font),
};
