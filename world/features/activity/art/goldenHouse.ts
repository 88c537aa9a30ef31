// The golden house on its terrace, and the ring of awards before its gate.
import { at, between, circle, type Drawing, edge, glow, random, rect, shape, stroked, wash } from '../../../art/draw';
import { count } from '../../../art/marks';
import { roundIcon } from '../../../art/named';
import { object } from '../../../art/object';
import { disc, fog, moods, mountains } from '../../../art/scene';
import { lamp, pine } from '../../../art/scenery';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const EDGE = edge(3);
const line = (color: string, width: number) => `stroke="${color}" stroke-width="${width}"`;

/** A roof with its eaves turned up; its ridge is `rise` above the middle of its foot. */
function roof(half: number, y: number, rise: number): string {
  const ridge = half * 0.56;
  const tiles = count(15, (i) => {
    const along = (i - 7) / 7;
    return stroked(
      `M${along * ridge} ${y - rise + 6}Q${along * ridge * 1.04} ${y - rise * 0.4} ${along * half * 0.9} ${y + 4}`,
      gold[700],
      3,
      'opacity=".6"',
    );
  });
  const tips = [-1, 1].map((side) => circle(side * (half + 16), y - 34, 8, seal[500], EDGE));
  return (
    shape(
      `M${-half - 16} ${y - 34}Q${-half + 20} ${y + 8} ${-half * 0.5} ${y + 12}H${half * 0.5}Q${half - 20} ${y + 8} ${half + 16} ${y - 34}Q${ridge + 30} ${y - rise * 0.5} ${ridge} ${y - rise}H${-ridge}Q${-ridge - 30} ${y - rise * 0.5} ${-half - 16} ${y - 34}Z`,
      wash([0, '#FFE59A'], [0.55, gold[300]], [1, gold[700]]),
      EDGE,
    ) +
    tiles.join('') +
    stroked(`M${-ridge - 10} ${y - rise}H${ridge + 10}`, ink[900], 15) +
    stroked(`M${-ridge - 7} ${y - rise}H${ridge + 7}`, gold[100], 8) +
    tips.join('')
  );
}

function storey(half: number, y: number, height: number): string {
  const bays = 7;
  const width = (2 * half) / bays;
  const windows = count(bays, (i) =>
    rect(-half + i * width + 9, y - height + 16, width - 18, height - 26, '#FFE9AE', 3, line('#8E3A2C', 4)),
  );
  const pillars = count(bays + 1, (i) => rect(-half + i * width - 6, y - height, 12, height, seal[500], 2, EDGE));
  return rect(-half, y - height, 2 * half, height, '#6E2A22', 0, EDGE) + windows.join('') + pillars.join('');
}

/** Three storeys of gold in the evening. */
export function goldenHouse(): Drawing {
  const mood = moods.dusk;
  const r = random('golden house');
  const rain = count(26, () =>
    at(between(r, 20, 700), between(r, 130, 560), object('coin', 0, 0, between(r, 0.25, 0.6)), 1, between(r, -50, 50)),
  );
  const palace =
    storey(290, 560, 150) +
    roof(360, 414, 96) +
    storey(210, 322, 84) +
    roof(270, 246, 80) +
    storey(128, 170, 62) +
    roof(184, 114, 84) +
    object('ingot', 0, 14, 1.5);
  const body =
    rect(0, 0, 720, 1580, wash([0, '#3A1F3A'], [0.35, '#A2483A'], [0.62, '#EDAA5C'], [1, '#7A3A22'])) +
    disc(360, 330, 300, mood, 'golden house') +
    mountains(720, 760, 330, mood.hill, 'golden house far', { alpha: 0.4, peaks: 6 }) +
    fog(720, 600, 200, mood.mist, 0.6) +
    rain.join('') +
    at(360, 158, palace) +
    rect(0, 690, 720, 890, wash([0, '#C98A4A'], [0.25, '#8A4A2C'], [1, '#4A2420'])) +
    count(7, (i) => stroked(`M0 ${700 + i * 30}H720`, ink[900], 2, 'opacity=".25"')).join('') +
    pine(16, 760, 1.6, mood, 'golden house') +
    pine(706, 770, 1.5, mood, 'golden house right') +
    [70, 650].map((x) => lamp(x, 770, 1.8, true)).join('') +
    rect(0, 0, 720, 130, wash([0, lacquer[900], 0.75], [1, lacquer[900], 0]));
  return { width: 720, height: 1580, body };
}

/** A golden frame with a road of 16 places around the pool. */
export function ringFrame(): Drawing {
  const studs = count(4, (side) =>
    count(11, (i) => {
      const along = 36 + i * 64;
      const [x, y] = [
        [along, 8],
        [704, along],
        [along, 704],
        [8, along],
      ][side];
      return circle(x, y, 5, i % 2 ? seal[500] : paper[50], EDGE);
    }).join(''),
  );
  const waves = count(5, (i) =>
    stroked(`M160 ${430 + i * 26}q24 -14 49 0t49 0t49 0t49 0t49 0t49 0t49 0t49 0`, gold[300], 3, 'opacity=".16"'),
  );
  const body =
    shape(bitten(2, 6, 708, 704, 26), ink[900], 'opacity=".35"') +
    shape(bitten(2, 2, 708, 704, 26), wash([0, gold[100]], [0.5, gold[300]], [1, gold[700]]), EDGE) +
    shape(bitten(16, 16, 680, 680, 20), wash([0, '#7A2E28'], [1, lacquer[700]]), EDGE) +
    shape(bitten(136, 136, 440, 440, 22), glow([0, '#8E4A1E'], [0.7, '#5E2A1A'], [1, '#331B1E']), EDGE) +
    shape(bitten(145, 145, 422, 422, 18), 'none', line(gold[300], 2.4)) +
    waves.join('') +
    studs.join('');
  return { width: 712, height: 712, body };
}

/** Where the big award hasn't been chosen. */
export const chooseMark = (): Drawing => ({
  width: 88,
  height: 88,
  body:
    object('chest', 44, 50, 1.1) +
    stroked('M44 34V62M30 48H58', gold[100], 9) +
    stroked('M44 34V62M30 48H58', seal[500], 5),
});

export const houseIcon = (): Drawing => ({
  width: 88,
  height: 88,
  body:
    at(44, 78, storey(150, 0, 110) + roof(200, -104, 96), 0.2) +
    object('ingot', 44, 66, 0.85) +
    object('coin', 68, 70, 0.6) +
    object('coin', 20, 70, 0.6),
});

export const giftsIcon = (): Drawing => roundIcon('chest', 88);
