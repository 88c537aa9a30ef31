import { circle, type Drawing, rect, stroked, text, wash } from '../../../art/draw';
import { gold, ink, paper, seal } from '../../../art/tokens';

const EDGE = `stroke="${ink[900]}" stroke-width="3"`;
const NUMBERS = '一二三四五六七';
const looks = {
  select: { light: seal[300], deep: seal[700], rim: gold[300], color: paper[50] },
  unselect: { light: '#4D7A72', deep: '#1F4A44', rim: gold[500], color: gold[100] },
};

const disc = (light: string, deep: string, rim: string) =>
  circle(47, 50, 41, ink[900], 'opacity=".3"') +
  circle(47, 47, 41, wash([0, light], [1, deep]), EDGE) +
  circle(47, 47, 34, 'none', `stroke="${rim}" stroke-width="2.4"`);

const padlock = (y: number, color: string) =>
  stroked(`M${38} ${y}v-8a9 9 0 0 1 18 0v8`, color, 4.4) + rect(33, y - 1, 28, 21, color, 4, EDGE);

/** The number of a day that can be chosen. */
export function dayBadge(state: string, day: string): Drawing | null {
  const look = looks[state as keyof typeof looks];
  const number = NUMBERS[Number(day) - 1];
  if (!look || !number) return null;
  const { light, deep, rim, color } = look;
  return {
    width: 94,
    height: 94,
    body: disc(light, deep, rim) + text(47, 46, number, { size: 42, align: 'middle', color }),
  };
}

export const closedDay = (): Drawing => ({
  width: 94,
  height: 94,
  body: disc('#A79F90', '#6E675B', '#C9C0AE') + padlock(46, gold[300]),
});

/** Lies over tomorrow's, whose number can be read. */
export const tomorrow = (): Drawing => ({
  width: 94,
  height: 94,
  body:
    circle(47, 47, 41, ink[900], 'opacity=".4"') +
    circle(72, 70, 19, '#2B3B3A', EDGE) +
    `<g transform="translate(43 42) scale(.62)">${padlock(43, '#D8D2C4')}</g>`,
});

export const dayBadges = Object.keys(looks).flatMap((state) => [...NUMBERS].map((_, i) => `num_${state}_${i + 1}`));
