/** Every colour, size and time of the look. Screens take their values from here and define none of their own. */
export const ink = { 900: '#1A1D26', 700: '#2F3542', 500: '#565E6C', 300: '#8E959B' };
export const paper = { 50: '#FCF6E8', 100: '#F5EBD4', 200: '#EADBBB', 300: '#D8C39A', line: '#A98C5C' };
export const lacquer = { 900: '#1E1215', 700: '#331B1E', 500: '#54292B' };
export const gold = { 100: '#F6E3AF', 300: '#DDB973', 500: '#B58B47', 700: '#7B5A2B' };
export const seal = { 300: '#E8705A', 500: '#C5341E', 700: '#8E1F12' };
export const jade = { 300: '#8FB9A8', 500: '#3F7C70', 700: '#24504B' };

/** Texts on lacquer, ink, and scenes under a veil. */
export const onDark = {
  text: '#F7ECD2',
  soft: '#CDBB98',
  good: '#71FF45',
  warn: '#FF9C27',
  bad: '#FF6A5A',
  number: '#FFF799',
};
/** Texts on panels and rows. */
export const onPaper = {
  text: '#33241C',
  soft: '#7A6248',
  good: '#147514',
  warn: '#B85608',
  bad: '#A00F00',
  number: '#884C17',
};

/** From white to gold. `line` is the frame, `deep` the ground, `text` the name on paper, `pale` a word on the ground. */
export const quality = [
  { line: '#C9C2B2', deep: '#6F6C66', text: '#5B5348', pale: '#EDE7D8', grade: '凡' },
  { line: '#7DB661', deep: '#35573A', text: '#2C6B25', pale: '#CDEBB8', grade: '良' },
  { line: '#5FA3DA', deep: '#27486B', text: '#1F5C95', pale: '#C4E2F7', grade: '優' },
  { line: '#AE7FDB', deep: '#4B3069', text: '#6F3AA6', pale: '#E4CFF7', grade: '珍' },
  { line: '#F08B2E', deep: '#7A3A12', text: '#B4560A', pale: '#FFD9AE', grade: '極' },
  { line: '#E94B3C', deep: '#6B1717', text: '#B01A12', pale: '#FFC9B8', grade: '絕' },
  { line: '#FFD65A', deep: '#7A5410', text: '#8A6100', pale: '#FFEDB0', grade: '神' },
] as const;

export const fontSize = { tiny: 18, small: 20, body: 22, label: 24, button: 30, heading: 32, title: 38, hero: 56 };
export const space = { xs: 4, s: 8, m: 16, l: 24, xl: 32, page: 20 };

/** Milliseconds. */
export const motion = { stamp: 140, unroll: 240, fold: 160, row: 180, stagger: 30 };
