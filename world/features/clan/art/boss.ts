/** The peak above the clouds on which a clan fights its boss. */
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
  wash,
} from '../../../art/draw';
import { beingOf, draw } from '../../../art/figure';
import { alpha, rock, times } from '../../../art/places/land';
import { disc, fog, mistBand, moods, mountains, sky } from '../../../art/scene';
import { gold, ink, seal } from '../../../art/tokens';
import { row, rowsOf } from '../../../sheets';
import { flag } from './buildings';

const { dusk, night } = moods;

/** The storm around the bosses: its moon stands where they rise. */
export function bossSky(): Drawing {
  const r = random('boss rain');
  const rain = times(60, () => {
    const [x, y, long] = [between(r, 0, 720), between(r, 80, 1100), between(r, 30, 80)];
    return `M${x} ${y}l${-long * 0.3} ${long}`;
  }).join('');
  return {
    width: 720,
    height: 1580,
    body: [
      sky(720, 1100, night) + rect(0, 1099, 720, 481, wash([0, night.sky[1]], [1, ink[900]])),
      disc(360, 740, 236, dusk, 'boss'),
      mountains(720, 1080, 300, night.hill, 'boss far', { alpha: 0.55, peaks: 5, steep: 1.5 }),
      fog(720, 860, 260, dusk.mist, 0.4),
      mountains(720, 1180, 260, night.hill, 'boss near', { alpha: 0.9, peaks: 6 }),
      [-60, 300, 120].map((x, i) => mistBand(x, 940 + 80 * i, 420, dusk.mist, `boss${i}`, 0.3)).join(''),
      stroked(rain, '#DDE8EE', 1.6, alpha(0.2)),
      rect(0, 1200, 720, 380, wash([0, ink[900], 0], [1, ink[900], 0.8])),
    ].join(''),
  };
}

/** A round altar, chained, with a flag at each side. */
export function bossStand(): Drawing {
  const chain = (side: number) =>
    times(9, (i) =>
      oval(360 + side * (180 + i * 17), 124 + i * i * 0.8, 11, 7, 'none', `stroke="${gold[700]}" stroke-width="4"`),
    ).join('');
  return {
    width: 720,
    height: 264,
    body: [
      flag(70, 150, 150, '伐') + flag(650, 150, 150, '魔'),
      shape('M50 140Q70 250 190 264H530Q650 250 670 140Z', wash([0, rock.dark], [1, ink[900]]), edge(3)),
      oval(360, 140, 312, 78, rock.light, edge(3)),
      oval(360, 136, 280, 64, wash([0, '#5E6B74'], [1, '#2F3A45']), edge(2)),
      oval(360, 136, 220, 48, 'none', `stroke="${seal[500]}" stroke-width="4" stroke-dasharray="42 14" opacity=".85"`),
      oval(360, 136, 150, 32, 'none', `stroke="${gold[500]}" stroke-width="2.4" opacity=".8"`),
      chain(1) + chain(-1),
    ].join(''),
  };
}

/** One of them, as tall as half the stage. */
export function boss(level: string): Drawing | null {
  const found = rowsOf('clanBoss').find((one) => String(one.level) === level);
  const unit = row('pveUnit', row('pveWarrior', row('pvePoint', found?.id ?? 0)?.warriors?.[0] ?? 0)?.unit ?? 0);
  if (!unit?.assets) return null;
  const aura = circle(300, 290, 260, glow([0, seal[300], 0.5], [0.6, seal[500], 0.16], [1, seal[500], 0]));
  return { width: 600, height: 560, body: aura + at(300, 536, draw(beingOf(String(unit.assets)), { pen: 1.1 }), 2.5) };
}
