/** Every colour, size and time of the look. Screens take values from here and define none of their own. */
export const ink = { 900: '#1A1D26', 700: '#2F3542', 500: '#565E6C', 300: '#8E959B' };
export const paper = { 50: '#FCF6E8', 100: '#F5EBD4', 200: '#EADBBB', 300: '#D8C39A', line: '#A98C5C' };
export const lacquer = { 900: '#1E1215', 700: '#331B1E', 500: '#54292B' };
export const gold = { 100: '#F6E3AF', 300: '#DDB973', 500: '#B58B47', 700: '#7B5A2B' };
export const seal = { 300: '#E8705A', 500: '#C5341E', 700: '#8E1F12' };
export const jade = { 300: '#8FB9A8', 500: '#3F7C70', 700: '#24504B' };

/** Text colours. `on dark` is lacquer, ink and scenes under a veil; `on paper` is panels and rows. */
export const onDark = {
  text: '#F7ECD2',
  soft: '#CDBB98',
  good: '#71FF45',
  warn: '#FF9C27',
  bad: '#FF6A5A',
  number: '#FFF799',
};
export const onPaper = {
  text: '#33241C',
  soft: '#7A6248',
  good: '#147514',
  warn: '#B85608',
  bad: '#A00F00',
  number: '#884C17',
};

export type Quality = 'white' | 'green' | 'blue' | 'purple' | 'orange' | 'red' | 'gold';
/** line: frame; deep: ground of the cell; text: the name on paper; pips: notches that tell the grade without colour. */
export const quality: Record<Quality, { line: string; deep: string; text: string; pips: number }> = {
  white: { line: '#C9C2B2', deep: '#6F6C66', text: '#5B5348', pips: 0 },
  green: { line: '#7DB661', deep: '#35573A', text: '#2C6B25', pips: 1 },
  blue: { line: '#5FA3DA', deep: '#27486B', text: '#1F5C95', pips: 2 },
  purple: { line: '#AE7FDB', deep: '#4B3069', text: '#6F3AA6', pips: 3 },
  orange: { line: '#F08B2E', deep: '#7A3A12', text: '#B4560A', pips: 4 },
  red: { line: '#E94B3C', deep: '#6B1717', text: '#B01A12', pips: 5 },
  gold: { line: '#FFD65A', deep: '#7A5410', text: '#8A6100', pips: 6 },
};

export type Element = 'metal' | 'wood' | 'water' | 'fire' | 'earth';
export const element: Record<Element, { name: string; color: string; deep: string }> = {
  metal: { name: '金', color: '#D9B45B', deep: '#6E5420' },
  wood: { name: '木', color: '#6FA65A', deep: '#2C4F2B' },
  water: { name: '水', color: '#5B9CC4', deep: '#234A66' },
  fire: { name: '火', color: '#DE5A35', deep: '#742213' },
  earth: { name: '土', color: '#B98A58', deep: '#593B1F' },
};

/** Pictures carry titles only; everything else is written by the client. */
export const font = 'Noto Serif CJK TC';
export const size = { tiny: 18, small: 20, body: 22, label: 24, button: 28, heading: 32, title: 40, hero: 56 };
export const space = { xs: 4, s: 8, m: 16, l: 24, xl: 32, page: 20 };
export const stroke = { hair: 1.5, line: 2.5, frame: 4 };
/** Milliseconds and easing. Stamp: buttons and rewards. Unroll: panels. Drift: scenes. */
export const motion = {
  stamp: { ms: 140, ease: 'backOut' },
  unroll: { ms: 240, ease: 'cubicOut' },
  fold: { ms: 160, ease: 'cubicIn' },
  list: { ms: 180, stagger: 30, ease: 'sineOut' },
  drift: { ms: 24000, ease: 'linear' },
  breathe: { ms: 2600, ease: 'sineInOut' },
};
