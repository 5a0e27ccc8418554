/** Signs drawn with a round pen on a field of 24 × 24; solid ones are filled too. */
export const glyphs: Record<string, { d: string; solid?: boolean }> = {
  close: { d: 'M6 6L18 18M18 6L6 18' },
  plus: { d: 'M12 5V19M5 12H19' },
  minus: { d: 'M5 12H19' },
  check: { d: 'M5 12.5L10 17.5L19.5 7' },
  arrow: { d: 'M9 5L16 12L9 19' },
  back: { d: 'M11 5L4 12L11 19M5 12H20' },
  play: { d: 'M8 5.5V18.5L18.5 12Z', solid: true },
  max: { d: 'M12 19V6M6 11.5L12 5.5L18 11.5M5 2.6H19' },
  lock: {
    d: 'M6 11H18V19.5H6ZM8.5 11V8A3.5 3.5 0 0 1 15.5 8V11H13.5V8.2A1.5 1.5 0 0 0 10.5 8.2V11Z',
    solid: true,
  },
  help: { d: 'M8.5 8.5A3.6 3.6 0 1 1 12 12.6V14.5M12 19V19.1' },
  gear: {
    d: 'M12 8.5A3.5 3.5 0 1 0 12 15.5A3.5 3.5 0 1 0 12 8.5M12 3V5M12 19V21M3 12H5M19 12H21M5.6 5.6L7 7M17 17L18.4 18.4M18.4 5.6L17 7M7 17L5.6 18.4',
  },
  note: { d: 'M9 17.5V6L18 4V15.5M9 17.5A2.3 2 0 1 1 8.9 17.4M18 15.5A2.3 2 0 1 1 17.9 15.4', solid: false },
  heart: {
    d: 'M12 19C5 14 3.5 11 4 8.2C4.6 5 9.5 4 12 8C14.5 4 19.4 5 20 8.2C20.5 11 19 14 12 19Z',
    solid: true,
  },
  male: { d: 'M10 9.5A4.5 4.5 0 1 0 10 18.5A4.5 4.5 0 1 0 10 9.5M13.5 10.5L19 5M14.5 5H19V9.5' },
  female: { d: 'M12 4A4.5 4.5 0 1 0 12 13A4.5 4.5 0 1 0 12 4M12 13V21M8.5 17.5H15.5' },
  up: { d: 'M12 4L20 12.5H15.5V20H8.5V12.5H4Z', solid: true },
  person: { d: 'M12 4A4 4 0 1 1 11.9 4M4.5 20C5 14.5 8 13.5 12 13.5C16 13.5 19 14.5 19.5 20Z', solid: true },
  edit: { d: 'M5 19L6 15L15.5 5.5L18.5 8.5L9 18Z' },
};
