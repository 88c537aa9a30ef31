/** The clan battle: its camp, the land between two clans, their cities, and the seals that end it. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  line,
  oval,
  type Point,
  polygon,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { type ObjectName, object } from '../../../art/object';
import { alpha, rock, times } from '../../../art/places/land';
import { disc, fog, ground, landscape, mistBand, moods, mountains, sky } from '../../../art/scene';
import { house, lamp, pine, shadow, stone } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { flag, battle as gateTower } from './buildings';

const { dawn, dusk } = moods;
const stage = (...parts: string[]): Drawing => ({ width: 720, height: 1580, body: parts.join('') });

/** Jade for the player's clan, red for the other one. */
const colors: Record<string, [flag: string, light: string, dark: string]> = {
  own: [jade[700], '#8FB9A8', jade[700]],
  rival: [seal[500], seal[300], seal[700]],
};

/** The camp at dawn, where a clan waits for the drum. */
export function camp(): Drawing {
  const tent = (x: number, y: number, size: number, color: string) =>
    at(
      x,
      y,
      shadow(0, 4, 190) +
        shape('M-92 0L-64 -66L0 -124L64 -66L92 0Z', wash([0, paper[50]], [1, paper[300]]), edge(2.4)) +
        shape('M-64 -66L0 -124L64 -66Q0 -50 -64 -66Z', color, edge()) +
        shape('M-22 0L0 -58L22 0Z', lacquer[900], edge(2)) +
        stroked('M0 -124V-152', ink[900], 4),
      size,
    );
  const soldier = (id: number, x: number, y: number, way = 1) =>
    shadow(x, y, 66) + at(x, y, hero(id), `${0.62 * way} 0.62`);
  return stage(
    landscape(720, 900, dawn, 'camp', 0.62, { x: 360, y: 330, r: 130 }),
    ground(720, 560, 1580, dawn, [], 'camp'),
    at(360, 700, clipped('M-220 -400H220V8H-220Z', gateTower()), 1.1),
    mistBand(60, 640, 600, dawn.mist, 'camp gate', 0.8),
    pine(50, 760, 1.3, dawn, 2) + pine(690, 740, 1.2, dawn, 5),
    tent(130, 850, 1, jade[700]) + tent(600, 860, 1, jade[700]),
    flag(236, 860, 190, '盟', jade[700]) + flag(460, 860, 190, '戰', jade[700]),
    lamp(236, 950, 0.9, true) + lamp(500, 950, 0.9, true),
    object('drum', 360, 900, 1.5),
    soldier(110112, 270, 984) + soldier(110124, 360, 1010) + soldier(110101, 450, 984, -1),
  );
}

/** Where a river parts the lands of two clans, seen from the own side. */
export function frontier(): Drawing {
  const river: Point[] = [
    [-30, 760],
    [120, 740],
    [300, 830],
    [480, 920],
    [610, 1040],
    [750, 1070],
  ];
  const r = random('frontier');
  const scattered = times(26, () => [between(r, 10, 710), between(r, 520, 1480)] as Point)
    .filter(([x, y]) => Math.abs(y - (740 + x * 0.42)) > 110)
    .sort((a, b) => a[1] - b[1])
    .map(([x, y], i) => (i % 3 ? stone(x, y, 0.7, i) : pine(x, y, 0.5, dusk, i)));
  return stage(
    sky(720, 560, dusk),
    disc(510, 250, 112, dusk, 'frontier'),
    mountains(720, 500, 260, dusk.hill, 'frontier far', { alpha: 0.4, peaks: 5, steep: 1.1 }),
    fog(720, 330, 190, dusk.mist),
    mountains(720, 580, 180, dusk.hill, 'frontier near', { alpha: 0.75, peaks: 7 }),
    ground(720, 470, 1580, dusk, [], 'frontier'),
    shape(`${line(river)}V520H-30Z`, seal[700], alpha(0.16)),
    shape(`${line(river)}V1580H-30Z`, jade[700], alpha(0.18)),
    shape(ribbon(river, [36, 38, 34, 40, 34, 36]), wash([0, '#7FA9B4'], [1, '#4E7683']), edge(2.4)),
    times(16, (i) => {
      const [x, y] = [20 + i * 44, 748 + i * 20];
      return stroked(`M${x} ${y - 14}q10 -7 20 0t20 0`, paper[50], 2, alpha(0.5));
    }).join(''),
    scattered.join(''),
  );
}

/** The inside of a city, around its heart. */
export function square(): Drawing {
  const wall = (y: number) =>
    rect(0, y, 720, 60, wash([0, rock.light], [1, rock.plain]), 0, edge(2.4)) +
    times(13, (i) => rect(i * 58 - 6, y - 20, 36, 24, rock.light, 0, edge(2))).join('') +
    stroked(`M0 ${y + 22}H720M0 ${y + 42}H720`, rock.dark, 1.6, alpha(0.6));
  return stage(
    landscape(720, 640, dusk, 'square', 0.62, { x: 190, y: 210, r: 92 }),
    house(120, 470, 0.9, 'left', { floors: 2, lit: true }) + house(610, 474, 1, 'right', { floors: 3, lit: true }),
    mistBand(140, 420, 420, dusk.mist, 'square', 0.7),
    wall(470),
    ground(720, 524, 1580, dusk, [], 'square'),
    circle(360, 830, 330, wash([0, '#CDB991'], [1, '#B39A72']), `${alpha(0.75)} ${edge(3)}`),
    times(3, (i) =>
      circle(360, 830, 300 - 90 * i, 'none', `stroke="${lacquer[500]}" stroke-width="2" opacity=".35"`),
    ).join(''),
    times(8, (i) => at(360, 830, stroked('M0 -112V-326', lacquer[500], 2, alpha(0.25)), 1, i * 45)).join(''),
  );
}

/** Ways between the cities, with a bridge over the river. Each goes from one place to the next. */
export function roads(): Drawing {
  const ways = [
    'M174 650Q90 540 104 395Q220 380 378 478Q500 560 545 665Q380 760 174 650',
    'M508 30Q620 150 586 286Q470 300 315 250Q180 190 136 88Q300 -20 508 30',
    'M378 478Q340 370 315 250',
  ].join('');
  return {
    width: 720,
    height: 750,
    body:
      stroked(ways, ink[900], 17, alpha(0.3)) +
      stroked(ways, '#D9C49A', 12) +
      stroked(ways, lacquer[500], 2, `${alpha(0.5)} stroke-dasharray="12 12"`),
  };
}

/** A walled city under its clan's flag. The capital has the higher halls. */
export function city(name: string): Drawing | null {
  const [side = '', kind] = name.split('_');
  if (!Object.hasOwn(colors, side)) return null;
  const [color] = colors[side];
  const isCapital = kind === 'capital';
  const half = isCapital ? 96 : 78;
  const merlons = times(9, (i) => rect(-half + i * ((2 * half - 14) / 8), -46, 14, 12, rock.light, 0, edge(1.8)));
  return {
    width: 220,
    height: 230,
    body: at(
      110,
      212,
      oval(0, 2, half + 12, 16, ink[900], alpha(0.3)) +
        house(-44, -30, isCapital ? 0.52 : 0.42, `${side}a`, { floors: 1 }) +
        house(42, -30, isCapital ? 0.52 : 0.42, `${side}b`, { floors: 1 }) +
        house(0, -26, isCapital ? 0.74 : 0.54, side, { floors: isCapital ? 3 : 2, lit: true }) +
        merlons.join('') +
        shape(
          `M${-half - 6} 4L${-half} -36H${half}L${half + 6} 4Z`,
          wash([0, rock.light], [1, rock.plain]),
          edge(2.4),
        ) +
        stroked(`M${-half} -16H${half}`, rock.dark, 1.6) +
        shape('M-18 4V-16A18 18 0 0 1 18 -16V4Z', color, edge()) +
        flag(-half + 8, -30, 84, isCapital ? '帥' : '守', color),
      1,
    ),
  };
}

/** What a defender stands on. */
export function platform(name: string): Drawing | null {
  if (!Object.hasOwn(colors, name)) return null;
  const [color, light, dark] = colors[name];
  return {
    width: 190,
    height: 84,
    body:
      shape('M8 38Q12 78 95 80Q178 78 182 38Z', wash([0, dark], [1, ink[900]]), edge(2.4)) +
      oval(95, 38, 87, 30, paper[200], edge(2.4)) +
      oval(95, 36, 72, 22, light, edge(1.8)) +
      oval(95, 36, 46, 13, 'none', `stroke="${color}" stroke-width="2.4"`),
  };
}

/** Lies over who can't be attacked yet. */
export const ward = (): Drawing => ({
  width: 180,
  height: 230,
  body:
    shape(
      'M12 214V104A78 96 0 0 1 168 104V214Q90 238 12 214Z',
      wash([0, '#DCEFF0', 0.62], [0.5, '#8FBFC6', 0.24], [1, '#DCEFF0', 0.5]),
      `stroke="#DCEFF0" stroke-width="3"`,
    ) + stroked('M34 110A56 70 0 0 1 78 46', paper[50], 6, alpha(0.8)),
});

const ENDS: Record<string, [glyph: string, color: string, rim: string]> = {
  win: ['勝', seal[500], gold[300]],
  fail: ['敗', ink[700], ink[300]],
  draw: ['平', '#6E5A3C', gold[100]],
};

/** Pressed on the end of a battle. */
export function endSeal(name: string): Drawing | null {
  if (!Object.hasOwn(ENDS, name)) return null;
  const [glyph, color, rim] = ENDS[name];
  const r = random(`end${name}`);
  const bitten = times(36, (i): Point => {
    const [turn, reach] = [(i / 36) * 2 * Math.PI, 138 + between(r, -5, 5)];
    return [150 + Math.cos(turn) * reach, 150 + Math.sin(turn) * reach];
  });
  return {
    width: 300,
    height: 300,
    body:
      circle(150, 150, 149, glow([0.8, color, 0.5], [1, color, 0])) +
      shape(polygon(bitten), color, edge(3)) +
      circle(150, 150, 120, 'none', `stroke="${rim}" stroke-width="5"`) +
      circle(150, 150, 110, 'none', `stroke="${rim}" stroke-width="2"`) +
      text(150, 150, glyph, { size: 164, align: 'middle', color: paper[50] }),
  };
}

/** Behind who defends a point. */
export const poster = (): Drawing => ({
  width: 648,
  height: 280,
  body:
    landscape(648, 340, dusk, 'poster', 0.62, { x: 180, y: 110, r: 84 }) +
    ground(648, 200, 280, dusk, [], 'poster') +
    flag(40, 256, 150, '守') +
    flag(284, 240, 120, '守', lacquer[500]) +
    shadow(178, 262, 130),
});

const TYPES: Record<string, [thing: ObjectName, color: string]> = {
  attack: ['swords', seal[500]],
  assist: ['joined', jade[500]],
};

/** The two ways to attack: with full strength, or with help. */
export function battleType(name: string): Drawing | null {
  if (!Object.hasOwn(TYPES, name)) return null;
  const [thing, color] = TYPES[name];
  return {
    width: 84,
    height: 84,
    body: circle(42, 42, 39, color, `stroke="${gold[300]}" stroke-width="3"`) + object(thing, 42, 42, 0.86),
  };
}

/** Plays a fight again. */
export const watch = (): Drawing => ({
  width: 64,
  height: 64,
  body:
    circle(32, 32, 28, wash([0, lacquer[500]], [1, lacquer[900]]), `stroke="${gold[300]}" stroke-width="3"`) +
    shape('M25 19L46 32L25 45Z', gold[100], edge(1.6)),
});
