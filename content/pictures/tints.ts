import { type ToneName, tones } from '../kit/palette';

/** Things that the set draws in gray, and the colour that they have here. */
const tints: Record<string, ToneName> = {
  headphone: 'pink',
  'studio-microphone': 'amber',
  microphone: 'violet',
  'musical-score': 'violet',
  'office-building': 'blue',
  'classical-building': 'amber',
  gear: 'violet',
  wheel: 'violet',
  printer: 'blue',
  camera: 'pink',
  'old-key': 'amber',
  'speaker-high-volume': 'orange',
  'telephone-receiver': 'green',
  'musical-keyboard': 'violet',
  locked: 'amber',
  'top-hat': 'violet',
};

const channels = (color: string): number[] => {
  const hex = color.length === 4 ? color.replace(/[^#]/g, '$&$&') : color;
  return [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16));
};

/** Steel counts as gray; gold and glass keep their colours. */
function isGray(color: string): boolean {
  const [r, g, b] = channels(color);
  const [low, high] = [Math.min(r, g, b), Math.max(r, g, b)];
  return high - low < 36 || (r === low && (high - low) / high < 0.7 && b - g < 30);
}

/** The same icon with its grays turned into shades of a colour; white stays. */
export function tinted(name: string, body: string): string {
  const tone = tints[name] && tones[tints[name]];
  if (!tone) return body;
  const ramp = [tone.edge, tone.lip, tone.face[1], tone.face[0], '#ffffff'].map(channels);
  return body.replace(/#(?:[0-9a-f]{6}|[0-9a-f]{3})\b/g, (color) => {
    if (!isGray(color)) return color;
    const [r, g, b] = channels(color);
    const at = ((r * 0.3 + g * 0.59 + b * 0.11) / 255) * (ramp.length - 1);
    const [from, to] = [ramp[Math.floor(at)], ramp[Math.ceil(at)]];
    const mixed = from.map((value, i) => Math.round(value + (to[i] - value) * (at % 1)));
    return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
  });
}
