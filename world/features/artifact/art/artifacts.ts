/** The artifacts, small paper cut-outs around (0, 0). Each suit has a material and a shape of its own. */
import { at, blob, circle, oval, pts, ribbon, shape, stroked, wash } from '../../../art/draw';
import { count } from '../../../art/marks';
import { ink, jade, seal } from '../../../art/tokens';

const edge = `stroke="${ink[900]}" stroke-width="2.4" stroke-linejoin="round"`;
const thin = `stroke="${ink[900]}" stroke-width="1.6" stroke-linejoin="round"`;
const cut = (d: string, fill: string) => shape(d, fill, edge);
const soft = (points: string, fill: string) => cut(blob(pts(points)), fill);
const inked = (d: string, color: string, width = 2) => stroked(d, color, width);
const tassel = (x: number, y: number, color: string) =>
  cut(ribbon(pts(`${x} ${y}, ${x - 2} ${y + 7}, ${x + 1} ${y + 14}`), [3, 6, 4]), color);

/** 聽濤: what the sea has left. */
const celadon = wash([0, '#C9EDEB'], [1, '#4F9DB8']);
const shellWhite = wash([0, '#FFF8EA'], [1, '#E7C9A8']);
const sea = {
  bell:
    inked('M0 -30V-20', seal[500], 3.4) +
    soft('-3 -23, 12 -20, 24 -6, 22 10, 8 20, -4 28, -8 16, -22 10, -26 -4, -16 -18', shellWhite) +
    inked('M-20 6Q-22 -12 -4 -14Q12 -14 12 0Q8 10 -2 6Q-8 -2 0 -4', '#B98A6A', 2.4) +
    inked('M16 -12Q22 0 14 14M-4 22Q4 14 10 14', '#D9A98A', 2) +
    circle(-7, 25, 4.6, '#F7FCFF', thin),
  jade:
    inked('M0 -30V-20', seal[500], 3.4) +
    soft('-22 -2, -12 -15, 4 -18, 17 -8, 27 -17, 25 0, 29 13, 17 6, 4 14, -12 11', celadon) +
    inked('M-4 -12Q2 0 -4 9M4 -9Q8 -2 5 5M10 -6Q13 -1 11 3', '#2F7088', 1.8) +
    circle(-13, -4, 2.6, ink[900]) +
    inked('M20 -8L25 -12M21 2L26 7', '#2F7088', 1.6) +
    tassel(-3, 14, '#3F7FA8'),
  censer:
    cut('M-20 16L-25 28H-17L-11 18ZM20 16L25 28H17L11 18Z', '#3F8AA5') +
    cut('M-28 -4Q0 6 28 -4Q27 21 0 22Q-27 21 -28 -4Z', celadon) +
    inked('M-14 2L-9 18M0 4V20M14 2L9 18', '#2F7088', 2) +
    soft('-28 -5, -20 -13, -10 -9, 0 -14, 10 -9, 20 -13, 28 -5, 0 2', '#EAF8FA') +
    inked('M-20 -8q5 -5 10 0t10 0t10 0t8 -1', '#5FA9C4', 2) +
    circle(0, -20, 7, '#F7FCFF', edge) +
    circle(-2, -22.4, 2, '#FFFFFF'),
  seal:
    cut('M-21 10H21V27H-21Z', celadon) +
    inked('M-16 20q4 -6 8 0t8 0t8 0t8 0', '#EAF8FA', 2.4) +
    soft('-26 6, -18 0, -8 8, -16 12', '#6FAF9C') +
    soft('17 -5, 26 -14, 32 -8, 28 0, 18 4', '#6FAF9C') +
    soft('-18 9, -17 -8, -3 -18, 12 -13, 20 0, 18 9', '#3D7A6C') +
    inked('M-10 -5L-2 -11L8 -7L8 2L-2 5L-10 2ZM-2 -11V-17M8 -7L13 -11M8 2L17 5M-10 2L-16 5', '#A9D6B8', 1.8) +
    circle(27, -8, 1.8, ink[900]),
};

/** 照影: silver, and the moon in it. */
const silver = wash([0, '#FFFFFF'], [1, '#A79FCB']);
const glass = wash([0, '#F1FAFF'], [1, '#8FA5DA']);
const violet = '#7A63AE';
const moon = {
  bell:
    cut('M8 -29A28 28 0 1 0 27 10A23 23 0 1 1 8 -29Z', silver) +
    inked('M-14 -14A24 24 0 0 0 -8 19', '#FFFFFF', 2.6) +
    inked('M11 -28V-10', violet, 2.6) +
    cut('M4 5Q4 -11 11 -11Q18 -11 18 5L21 9H1Z', '#D8C9F2') +
    circle(11, 12, 3.4, violet, thin),
  jade:
    inked('M0 -30V-22', violet, 3.4) +
    circle(0, -1, 22, silver, edge) +
    count(8, (i) => at(0, -1, circle(0, -18.4, 1.7, violet), 1, i * 45)).join('') +
    circle(0, -1, 14.4, glass, thin) +
    inked('M-8 1L4 -11M-4 7L10 -7', '#FFFFFF', 2.8) +
    tassel(-5, 21, violet) +
    tassel(6, 21, violet),
  censer:
    cut('M-13 27L-6 12H6L13 27Z', silver) +
    cut('M-21 -8H21L14 10Q0 18 -14 10Z', silver) +
    inked('M-14 -2L-9 9M0 -2V13M14 -2L9 9', violet, 1.8) +
    oval(0, -9, 21, 5.4, glass, edge) +
    circle(0, -20, 10, '#FFF6CF', edge) +
    inked('M-14 -9H-6M5 -8H13', '#FFFFFF', 2) +
    shape('M-4 -25A7 7 0 1 0 6 -16A8 8 0 0 1 -4 -25Z', '#E3C98A'),
  seal:
    cut('M-16 27L-22 14L-14 4H14L22 14L16 27Z', silver) +
    inked('M-14 4L-8 15L-10 27M14 4L8 15L10 27M-22 14H22', violet, 1.6) +
    cut('M-11 4L-14 -12L0 -31L14 -12L11 4Z', glass) +
    shape('M0 -29L13 -12L10 3L2 3L4 -12Z', violet, 'opacity=".45"') +
    inked('M0 -30L-4 -12L-2 3M-13 -12H13', '#FFFFFF', 1.8),
};

/** 焚夜: black iron that still burns. */
const iron = wash([0, '#5B4550'], [1, '#241A22']);
const blaze = wash([0, '#FFD66B'], [1, '#E2492A']);
const tongue = (x: number, y: number, size: number, turn = 0) =>
  at(
    x,
    y,
    cut('M0 0C-9 -4 -8 -14 -2 -18C-2 -14 1 -14 2 -22C9 -15 9 -4 0 0Z', blaze) +
      shape('M0 -2C-4 -5 -3 -9 0 -12C4 -8 4 -5 0 -2Z', '#FFF3B8'),
    size,
    turn,
  );
const fire = {
  bell:
    tongue(0, -14, 0.8) +
    cut('M-14 10Q-15 -16 0 -17Q15 -16 14 10L24 22L14 19L9 28L0 20L-9 28L-14 19L-24 22Z', iron) +
    inked('M-12 9Q0 14 12 9M-9 0Q0 4 9 0', '#F2772E', 2.6) +
    circle(0, -8, 3.4, '#FFD66B', thin) +
    circle(0, 25, 3.4, '#FFD66B', thin),
  jade:
    inked('M0 -31V-23', '#3A2A33', 3.4) +
    cut(
      'M0 27C-24 22 -25 0 -12 -12C-12 -4 -7 -3 -5 -9C-4 -16 -3 -22 4 -27C4 -15 14 -14 13 -4C17 -5 17 -9 17 -12C27 2 22 23 0 27Z',
      blaze,
    ) +
    cut('M0 21C-13 17 -11 5 -3 -3C0 3 8 4 8 11C8 17 5 20 0 21Z', '#FFF0B0') +
    circle(-1, 13, 4.6, '#3A2A33'),
  censer:
    tongue(-12, -4, 0.95, -14) +
    tongue(13, -4, 0.95, 14) +
    tongue(0, -3, 1.35) +
    cut('M-18 16L-22 29H-14L-8 19ZM18 16L22 29H14L8 19Z', '#241A22') +
    cut('M-25 -6H25Q28 20 0 21Q-28 20 -25 -6Z', iron) +
    cut('M-28 -10H28V-3H-28Z', '#5B4550') +
    inked('M-15 6L-9 12L-3 5L3 12L9 5L15 11', '#F2772E', 2.6),
  seal:
    cut('M-20 11H20V28H-20Z', iron) +
    inked('M-13 20H-6M-2 20H5M9 20H14', '#F2772E', 3.4) +
    soft('-6 10, -28 2, -30 -16, -19 -9, -17 -22, -8 -12, 0 -2', blaze) +
    soft('4 10, 20 6, 29 -8, 19 -7, 21 -18, 10 -10, 2 0', blaze) +
    soft('-8 11, -8 -4, -2 -16, 4 -24, 12 -20, 8 -12, 9 0, 8 11', '#C5341E') +
    cut('M10 -21L19 -18L10 -15Z', '#FFD66B') +
    circle(6.4, -18.6, 1.7, ink[900]) +
    inked('M1 -24Q-2 -29 -6 -29', '#FFD66B', 2.4),
};

/** 歸藏: gold and jade, as old as the hills. */
const old = wash([0, '#FFE9A8'], [1, '#C98F2E']);
const green = wash([0, '#8FD0B4'], [1, '#2F6F5F']);
const earth = {
  bell:
    inked('M-9 -19Q-9 -30 0 -30Q9 -30 9 -19', ink[900], 7) +
    inked('M-9 -19Q-9 -30 0 -30Q9 -30 9 -19', '#E6B84F', 3.6) +
    cut('M-14 -19H14L23 25Q0 15 -23 25Z', old) +
    cut('M-15.6 -8H15.6L17 0H-17Z', green) +
    [-10, 0, 10]
      .map((x) => circle(x, 8, 3.2, '#FFF3C4', thin) + circle(x * 1.25, 16 + Math.abs(x) * 0.12, 2.6, '#FFF3C4', thin))
      .join('') +
    inked('M-9 -14H9', '#8A5A1E', 1.8),
  jade:
    inked('M0 -31V-23', seal[500], 3.4) +
    cut('M-10 -24H10L24 -10V10L10 24H-10L-24 10V-10Z', old) +
    circle(0, 0, 14, '#F8F1DA', thin) +
    shape('M0 -14A14 14 0 0 1 0 14A7 7 0 0 1 0 0A7 7 0 0 0 0 -14Z', '#2F6F5F') +
    circle(0, -7, 2.4, '#2F6F5F') +
    circle(0, 7, 2.4, '#F8F1DA') +
    count(4, (i) => at(0, 0, inked('M-5 -18.6H5', '#7A4F1E', 2.4), 1, i * 90)).join('') +
    count(4, (i) => at(0, 0, inked('M-4 -20H-1.4M1.4 -20H4', '#7A4F1E', 2.2), 1, 45 + i * 90)).join(''),
  censer:
    cut('M-23 -12V-26H-13V-12ZM23 -12V-26H13V-12Z', old) +
    shape('M-20 -12V-22H-16V-12ZM20 -12V-22H16V-12Z', '#7A4F1E') +
    cut('M-22 12H-13L-15 29H-22ZM22 12H13L15 29H22Z', '#C98F2E') +
    cut('M-25 -8H25L22 15H-22Z', old) +
    cut('M-29 -13H29V-6H-29Z', green) +
    inked('M-14 -1Q-14 7 -6 6Q-2 4 -4 1M14 -1Q14 7 6 6Q2 4 4 1M-6 11H6', '#7A4F1E', 2.4) +
    circle(0, 0, 3.2, seal[500], thin),
  seal:
    cut('M-24 8H24V28H-24Z', old) +
    cut('M-24 8H24V14H-24Z', '#FFF3C4') +
    inked('M-16 19H-6V24M-16 24H-11M2 19V24H16M8 19H16', seal[700], 2.2) +
    cut('M-25 8L-13 -12L-7 -5L2 -29L11 -10L16 -15L25 8Z', green) +
    shape('M2 -28L-3 -14L1 -17L4 -12L7 -17ZM-13 -11L-17 -4L-13 -6L-10 -6ZM16 -14L13 -8L16 -9L19 -7Z', '#FFFFFF') +
    inked('M-8 8L-2 -4M8 8L12 -2', jade[700], 1.8),
};

const suits = { sea, moon, fire, earth };

/** For the column `icon`: "sea_bell" … */
export const artifactThings: Record<string, string> = Object.fromEntries(
  Object.entries(suits).flatMap(([suit, things]) =>
    Object.entries(things).map(([thing, body]) => [`${suit}_${thing}`, body]),
  ),
);
