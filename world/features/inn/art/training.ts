/** The yard behind the inn where partners train, and the stake that takes it. */
import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  glow,
  oval,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { type Effect, once } from '../../../art/effect';
import { machinery } from '../../../art/machinery';
import { burst, count } from '../../../art/marks';
import { alpha, wood } from '../../../art/places/land';
import { bamboo as grove } from '../../../art/places/plants';
import { lampPost, rack } from '../../../art/places/things';
import { landscape, mistBand, moods } from '../../../art/scene';
import { fence, house, stone } from '../../../art/scenery';
import { element, gold, ink, paper, seal } from '../../../art/tokens';

const [WIDTH, HEIGHT, GROUND] = [720, 1580, 380];

const mood = { ...moods.dusk, ground: '#D9C296' };

/** Weapons that lean in a row. */
const armoury = (x: number, y: number) => {
  const blade = (i: number) =>
    at(
      i * 26 - 52,
      -4,
      stroked('M0 0V-96', ink[900], 7) +
        stroked('M0 0V-96', wood.light, 3.8) +
        shape('M-6 -92L0 -122L6 -92Z', '#C3D0D2', edge(2)) +
        stroked('M-6 -88H6', seal[500], 5),
      1,
      i * 3 - 6,
    );
  return at(
    x,
    y,
    oval(0, 4, 80, 12, ink[900], alpha(0.2)) +
      count(5, blade).join('') +
      rect(-72, -52, 144, 12, wood.plain, 3, edge()) +
      rect(-70, -52, 10, 56, wood.dark, 2, edge(2)) +
      rect(60, -52, 10, 56, wood.dark, 2, edge(2)),
  );
};

export function yard(): Drawing {
  const r = random('training yard');
  const sand = count(90, () => {
    const [x, y] = [between(r, 20, 700), between(r, GROUND + 40, HEIGHT)];
    return stroked(`M${x} ${y}q14 -5 30 1`, '#B99A68', 2.4, alpha(0.4));
  });
  const raked = count(14, (i) => {
    const y = 470 + i * 82;
    return stroked(`M0 ${y}Q180 ${y - 20} 360 ${y}T720 ${y - 6}`, '#EBD9AE', 5, alpha(0.35));
  });
  const grown = [
    [-10, 700],
    [740, 780],
    [-6, 1010],
    [734, 1090],
    [-10, 1330],
    [736, 1400],
  ].map(([x, y]) => at(x, y, grove(r, moods.day, 1.5).body));
  return {
    width: WIDTH,
    height: HEIGHT,
    body:
      landscape(WIDTH, 460, mood, 'training', 0.72, { x: 360, y: 214, r: 92 }) +
      rect(
        0,
        GROUND - 60,
        WIDTH,
        HEIGHT,
        wash([0, '#E7D4A8', 0], [0.06, '#E2CD9D'], [0.6, '#D2B684'], [1, '#BF9F6C']),
      ) +
      house(360, 400, 1.9, 'dojo', { sign: '武', lit: true }) +
      fence(-10, 410, 150) +
      fence(580, 410, 160) +
      raked.join('') +
      sand.join('') +
      armoury(110, 408) +
      at(610, 420, rack(seal[500], '#E7E0CC', '#5B9CC4').body, 0.8) +
      at(308, 424, lampPost(true).body, 0.6) +
      at(412, 424, lampPost(true).body, 0.6) +
      grown.join('') +
      stone(380, 720, 0.7, 't1') +
      stone(350, 1030, 0.8, 't2') +
      mistBand(-60, 330, 320, mood.mist, 'training', 0.6),
  };
}

const [FLOOR, FLOOR_HIGH] = [300, 150];

/** A low stage of planks; one that is closed lies under ropes and weeds. */
export function floor(isOpen: boolean): Drawing {
  const planks = count(7, (i) => {
    const t = -0.86 + i * 0.286;
    const half = Math.sqrt(1 - t * t) * 138;
    return stroked(`M${-half} ${t * 54}H${half}`, wood.dark, 2, alpha(0.6));
  });
  const [light, dark] = isOpen ? ['#C99A62', '#9C6C3E'] : ['#A89A80', '#7F735D'];
  const ropes =
    stroked('M-128 -8Q0 34 128 -8M-104 28Q0 -26 104 28', '#E3D3A4', 5) + circle(0, 8, 13, seal[500], edge());
  return {
    width: FLOOR,
    height: FLOOR_HIGH,
    body: at(
      FLOOR / 2,
      66,
      oval(0, 18, 146, 60, ink[900], alpha(0.22)) +
        oval(0, 14, 144, 58, dark, edge(2.4)) +
        oval(0, 0, 144, 58, light, edge(2.4)) +
        planks.join('') +
        oval(0, 0, 118, 45, 'none', `stroke="${isOpen ? gold[300] : '#8B7F69'}" stroke-width="2.6"`) +
        (isOpen ? '' : ropes),
    ),
  };
}

const stake = (beat: number): string => {
  const lean = Math.sin(beat * Math.PI * 2) * 1.6;
  const arm = (y: number, turn: number) =>
    at(0, y, stroked('M-6 0H40', ink[900], 13) + stroked('M-6 0H40', wood.light, 9), 1, turn);
  return (
    oval(0, 2, 44, 10, ink[900], alpha(0.25)) +
    at(
      0,
      0,
      arm(-108, 196) +
        rect(-17, -158, 34, 160, wash([0, wood.light], [1, wood.plain]), 9, edge(2.6)) +
        rect(-19, -132, 38, 34, '#D9C08A', 6, edge()) +
        stroked('M-19 -124H19M-19 -115H19M-19 -106H19', '#A8884E', 2) +
        arm(-84, 160) +
        arm(-66, 176) +
        stroked('M4 -40L22 -20', ink[900], 12) +
        stroked('M4 -40L22 -20', wood.light, 8) +
        circle(0, -146, 4, seal[700]),
      1,
      lean,
    )
  );
};

export const {
  FIGURE: STAKE,
  assetsRows,
  roleRows,
  frames,
} = machinery('thing_train_', 9800030, { stake: { draw: (_, beat) => stake(beat), high: 160, lively: true } });

/** Where a partner strikes, in the colour of his element. */
export const trainEffects: Record<string, Effect> = Object.fromEntries(
  Object.values(element).map(({ color }, i) => [
    `train_hit_${i + 1}`,
    once(
      (t, key) =>
        circle(0, 0, 40 * (1 - t), glow([0, paper[50], 0.8], [1, color, 0])) + burst(Math.min(1, 0.2 + t), color, key),
      9,
    ),
  ]),
);

export const finished = (): Drawing => ({
  width: 132,
  height: 64,
  body: at(
    66,
    32,
    shape('M-62 -20Q0 -34 62 -20L54 4L62 24Q0 12 -62 24L-54 4Z', seal[500], `stroke="${gold[100]}" stroke-width="3"`) +
      text(0, -2, '練成', { size: 34, align: 'middle', color: paper[50], rim: ink[900], rimWidth: 5, gap: 5 }),
  ),
});
