/** Bullets, skills and shields of the air war. The hero's are bright blades and paper; what hurts him is an ember in ink. */
import { at, circle, edge, glow, oval, pts, rect, ribbon, shape, stroked, text, wash } from '../../../art/draw';
import { type Effect, loop, once } from '../../../art/effect';
import { burst, count, hill, turn } from '../../../art/marks';
import { gold, ink, paper, seal } from '../../../art/tokens';

const SMALL = { width: 72, height: 72, align: 0 };
const LIGHT = '#BFEFFF';

const sword = (t: number) =>
  shape(ribbon(pts(`0 -14, 0 10, 0 ${30 + 4 * hill(t)}`), [9, 7, 0.5]), LIGHT, 'opacity=".6"') +
  shape('M0 -34L6 -22V8H-6V-22Z', wash([0, '#FFFFFF'], [1, '#8FD0EC']), edge(1.6, '#2F6C8C')) +
  shape('M-10 8H10L7 14H-7Z', gold[300], edge(1.4, '#7A5410'));

const talisman = (t: number) =>
  at(
    0,
    0,
    shape('M-11 -20H11V20L0 15L-11 20Z', '#FFF3C8', edge(2, '#A9792B')) +
      stroked('M-5 -12H5M0 -12V6M-5 -3H5M-4 8L4 8', '#2F8C7C', 2.6),
    `${0.72 + 0.28 * Math.abs(Math.cos(t * Math.PI))} 1`,
  );

const pearl = (t: number) =>
  circle(0, 0, 24, glow([0, '#E8FBFF', 0.9], [0.5, '#8FE0D0', 0.5], [1, '#8FE0D0', 0])) +
  circle(0, 0, 11, wash([0, '#FFFFFF'], [1, '#7FD6C2']), edge(1.6, '#2F6C5F')) +
  circle(-3, -4, 2.6 + hill(t), '#FFFFFF');

const feather = (t: number) =>
  at(
    0,
    0,
    shape(ribbon(pts('0 -26, 5 -6, 0 24'), [1, 16, 3]), '#FFFFFF', edge(1.6, '#5B9CC4')) +
      stroked('M0 -22Q4 -4 0 28', '#5B9CC4', 1.8) +
      stroked('M-6 2L2 8M-5 10L1 15', '#BFE6FF', 1.6),
    1,
    8 * Math.sin(t * 2 * Math.PI),
  );

/** Each has a red-hot rim round ink, so that it stands out from every sky. */
const ember = (t: number) =>
  circle(0, 0, 22, glow([0, '#FF5A2A', 0.95], [0.6, '#FF5A2A', 0.6], [1, '#FF5A2A', 0])) +
  circle(0, 0, 12.5, ink[900], edge(3.4, '#FF7A3A')) +
  circle(0, 0, 4.4 + hill(t) * 1.4, '#FFD1A0');

const needle = (t: number) =>
  shape('M0 -32L11 8L0 30L-11 8Z', '#FF5A2A', `opacity="${0.5 + 0.3 * hill(t)}"`) +
  shape('M0 -26L7 8L0 22L-7 8Z', ink[900], edge(2.8, '#FF7A3A')) +
  circle(0, 7, 3, '#FFD1A0');

const wisp = (t: number) => {
  const tail = Math.sin(t * 2 * Math.PI) * 6;
  return (
    circle(0, -6, 24, glow([0, '#FF3F7A', 0.9], [0.6, '#FF3F7A', 0.5], [1, '#FF3F7A', 0])) +
    shape(ribbon(pts(`0 -6, ${tail * 0.6} 14, ${-tail} 32`), [18, 12, 0.5]), ink[900], edge(2.4, '#FF5A8A')) +
    circle(0, -6, 11, ink[900], edge(3, '#FF5A8A')) +
    circle(-4, -8, 2.4, '#FFE0E8') +
    circle(4, -8, 2.4, '#FFE0E8')
  );
};

const BEAM = { width: 60, height: 700, origin: [30, 690] as [number, number], align: 0 };
/** First a thread that warns, then the blow. */
const beam = (t: number) => {
  const strength = t < 0.5 ? 0 : hill((t - 0.5) / 0.5);
  const width = 3 + 22 * strength;
  return (
    rect(-width, -690, width * 2, 690, '#FF5A2A', 0, `opacity="${0.3 + 0.3 * strength}"`) +
    rect(
      -width * 0.6,
      -690,
      width * 1.2,
      690,
      strength ? ink[900] : '#FF7A3A',
      0,
      `opacity="${0.6 + 0.4 * strength}"`,
    ) +
    (strength ? rect(-2 - 2 * strength, -690, 4 + 4 * strength, 690, '#FFD1A0') : '') +
    circle(0, 0, 8 + 18 * strength, '#FF7A3A', 'opacity=".9"')
  );
};

const hit = (t: number, key: string) => at(0, 0, burst(t, '#E8FBFF', key) + burst(t * 0.9, ink[700], `${key}i`), 0.55);

const STAGE = { width: 360, height: 640, align: 0 };
/** Blades of light in all directions, from one stroke over the whole sky. */
const flash = (t: number) => {
  const grown = Math.min(1, t * 2.2);
  const rays = count(18, (i) => {
    const a = (i / 18) * 2 * Math.PI + t * 0.5;
    return shape(
      ribbon([turn(a, 20), turn(a, 150 * grown), turn(a, 360 * grown)], [2, 20, 0.5]),
      i % 2 ? paper[50] : LIGHT,
    );
  }).join('');
  const veil = rect(-180, -320, 360, 640, '#FFFFFF', 0, `opacity="${0.75 * hill(Math.min(1, t * 1.6))}"`);
  return `<g opacity="${Math.min(1, (1 - t) * 2.4)}">${veil}${rays}${circle(0, 0, 60 * grown, '#FFFFFF')}</g>`;
};

const SURGE = { width: 760, height: 200, align: 0 };
/** A crest of sword light from one side to the other. It rises. */
const surge = (t: number) => {
  const crest = count(20, (i) => {
    const x = -380 + i * 40;
    const lift = Math.sin(i * 1.1 + t * 2 * Math.PI) * 12;
    return `${x} ${-36 + lift - 26 * Math.sin(((i + 0.5) / 20) * Math.PI)}`;
  }).join(', ');
  const blades = count(13, (i) => {
    const x = -330 + i * 55;
    const high = 40 + 26 * Math.abs(Math.sin(i * 1.7 + t * Math.PI * 2));
    return shape(`M${x - 9} -30L${x} ${-34 - high}L${x + 9} -30Z`, '#FFFFFF', edge(2, '#7FC8E6'));
  }).join('');
  return (
    rect(-380, -40, 760, 130, wash([0, LIGHT, 0.85], [1, LIGHT, 0])) +
    blades +
    shape(
      ribbon(
        pts(crest),
        count(20, () => 22),
      ),
      '#FFFFFF',
      'opacity=".95"',
    ) +
    stroked('M-380 -16Q0 -74 380 -16', '#7FC8E6', 4)
  );
};

const BUBBLE = { width: 200, height: 200, align: 0 };
const bubble = (t: number) =>
  circle(0, 0, 84, glow([0, '#BFEFFF', 0], [0.7, '#BFEFFF', 0.16], [1, '#BFEFFF', 0.55]), edge(3, '#DFF8FF')) +
  count(3, (i) => {
    const a = t * 2 * Math.PI + (i / 3) * 2 * Math.PI;
    return shape(ribbon([turn(a, 80), turn(a + 0.35, 83), turn(a + 0.7, 80)], [1, 9, 1]), '#FFFFFF');
  }).join('');

const HALO = { width: 130, height: 130, align: 0 };
const halo = (t: number) =>
  circle(0, 0, 60, glow([0, '#FFE39A', 0.9], [0.6, '#FFD65A', 0.4], [1, '#FFD65A', 0])) +
  count(8, (i) => {
    const a = ((i + t) / 8) * 2 * Math.PI;
    return shape(ribbon([turn(a, 36), turn(a, 58)], [7, 0.5]), '#FFF3C8', 'opacity=".9"');
  }).join('');

const word = (glyph: string) =>
  text(0, 0, glyph, { size: 150, align: 'middle', color: paper[50], rim: ink[900], rimWidth: 14 });
const VICTORY = { width: 560, height: 320, align: 0 };
const victory = (t: number, key: string) => {
  const grown = Math.min(1, t * 3);
  const stamp = 1.5 - 0.5 * grown;
  return `<g opacity="${Math.min(1, grown, (1 - t) * 5)}">${
    oval(0, 0, 250 * grown, 120 * grown, glow([0, gold[100], 0.8], [1, gold[100], 0])) +
    shape(ribbon(pts('-260 30, -120 -14, 40 10, 260 -26'), [1, 96, 104, 1]), seal[500]) +
    at(-96, 0, word('大'), stamp) +
    at(96, 0, word('捷'), stamp) +
    at(0, 0, burst(Math.min(1, t * 1.4), gold[100], key), 2.4 * grown)
  }</g>`;
};

export const airWarEffects: Record<string, Effect> = {
  air_sword: loop(sword, 4, 2, SMALL),
  air_talisman: loop(talisman, 6, 2, SMALL),
  air_pearl: loop(pearl, 4, 2, SMALL),
  air_feather: loop(feather, 6, 2, SMALL),
  air_ember: loop(ember, 4, 2, SMALL),
  air_needle: loop(needle, 4, 2, SMALL),
  air_wisp: loop(wisp, 6, 2, SMALL),
  air_beam: once(beam, 14, 2, { ...BEAM, key: 10 }),
  air_hit: once(hit, 7, 1, { width: 110, height: 110 }),
  air_flash: once(flash, 14, 1, STAGE),
  air_wave: loop(surge, 8, 2, SURGE),
  airwar_hudun: loop(bubble, 12, 2, BUBBLE),
  airwar_dropeff: loop(halo, 8, 2, HALO),
  airwar_victory: once(victory, 26, 2, VICTORY),
};
