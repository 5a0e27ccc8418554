import { round } from '../svg';

const shapes = /<(path|circle|ellipse|rect|text)\b([^>]*?) opacity="([\d.]+)"([^>]*)>/g;

/**
 * Makes shapes translucent through their paints. A shape that is translucent as a whole is drawn in a layer of its own,
 * which is slow, and the renderer fails where one lies outside of the picture.
 */
export const plainOpacity = (svg: string): string =>
  svg.replace(shapes, (_, tag: string, before: string, opacity: string, after: string) => {
    let rest = before + after;
    const paints = ['fill-opacity', 'stroke-opacity'].map((name) => {
      const own = new RegExp(` ${name}="([\\d.]+)"`).exec(rest);
      if (own) rest = rest.replace(own[0], '');
      return `${name}="${round(Number(opacity) * Number(own?.[1] ?? 1))}"`;
    });
    return `<${tag} ${paints.join(' ')}${rest}>`;
  });
