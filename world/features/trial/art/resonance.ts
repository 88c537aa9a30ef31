/** 登仙臺, storey by storey. Each has its balcony at the foot, and its roof under the balcony above. */
import { at, between, circle, type Drawing, edge, glow, random, rect, shape, stroked, wash } from '../../../art/draw';
import { rock, times } from '../../../art/places/land';
import { disc, fog, mistBand, moods, mountains } from '../../../art/scene';
import { pine } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';
import { roof } from './props';

const PILLAR = '#8A3324';
const WALL = '#E9D9B4';
const { dawn } = moods;

const WIDTH = 560;
/**
 * Where the walls begin. The roof is laid 4 below this and rises 50, so its ridge comes to 34 and
 * stays inside the storey's own picture.
 */
const EAVES = 80;
/** Half of the walls, and how tall the storey is, by its kind. */
const storeys = { small: { half: 150, height: 230 }, great: { half: 186, height: 265 } };

const pillar = (x: number, top: number, height: number) =>
  rect(x - 8, top, 16, height, PILLAR, 0, edge(2)) + rect(x - 11, top + height - 12, 22, 12, rock.light, 2, edge(2));

/**
 * The glow is as wide in radius as the window itself and is painted first, so the panes lie over
 * it. Three bars and two rows divide the window into twelve panes.
 */
function lattice(x: number, top: number, width: number, height: number, isLit: boolean): string {
  const paneColor = isLit ? wash([0, '#FFE3A0'], [1, '#F2A84B']) : wash([0, '#4A5364'], [1, '#2F3542']);
  const bars = times(3, (i) => `M${x + ((i + 1) * width) / 4} ${top}v${height}`).join('');
  const rows = times(2, (i) => `M${x} ${top + ((i + 1) * height) / 3}h${width}`).join('');
  return (
    (isLit ? circle(x + width / 2, top + height / 2, width, glow([0, '#FFD27A', 0.5], [1, '#FFD27A', 0])) : '') +
    rect(x, top, width, height, paneColor, 0, edge(2)) +
    stroked(bars + rows, '#5B3A2A', 2.4)
  );
}

/** "small_on": lit, since the player has been there. */
export function pagodaStorey(name: string): Drawing | null {
  const [kind, light] = name.split('_');
  const measures = storeys[kind as keyof typeof storeys];
  // The cast above only quiets the compiler: an unknown kind still finds nothing and ends here. A
  // name without "_on", such as "great", is drawn unlit.
  if (!measures) return null;
  const { half, height } = measures;
  const isLit = light === 'on';
  // The 34 below the floor hold the balcony, which takes 30. A small storey has its floor at 196,
  // a great one at 231.
  const [eaves, floor] = [EAVES, height - 34];
  // The windows take what the door leaves. With `half` 150 each is 58 wide, the left from -134 to
  // -76 and the right from 76 to 134. The pillars at ±70 come last and cover the inner edges of
  // the windows and the sides of the door.
  const walls =
    rect(-half, eaves, 2 * half, floor - eaves, WALL, 0, edge(2)) +
    rect(-half, eaves, 2 * half, 20, '#3F6383', 0, edge(1.6)) +
    lattice(-half + 16, eaves + 32, half - 92, floor - eaves - 46, isLit) +
    lattice(76, eaves + 32, half - 92, floor - eaves - 46, isLit) +
    shape(`M-62 ${floor}V${eaves + 52}Q0 ${eaves + 12} 62 ${eaves + 52}V${floor}Z`, ink[900], edge(2)) +
    [-half, -70, 70, half].map((x) => pillar(x, eaves, floor - eaves)).join('');
  // The 13 balusters share out 2 × `half` + 34 in twelve steps, so with their own width of 6 they
  // end as far to the right as they begin to the left. The handrail follows and covers their tops.
  const rail =
    rect(-half - 30, floor, 2 * half + 60, 14, rock.light, 2, edge(2)) +
    rect(-half - 24, floor + 14, 2 * half + 48, 16, '#5B3A2A', 0, edge(2)) +
    times(13, (i) => rect(-half - 20 + (i * (2 * half + 34)) / 12, floor - 18, 6, 20, seal[700], 0, edge(1))).join('') +
    rect(-half - 28, floor - 24, 2 * half + 56, 8, PILLAR, 2, edge(1.6));
  // The shade is 8 wider on each side than the walls, to take in the outer pillars. It goes under
  // the rail and the roof, which keep their full colour.
  const night = isLit ? '' : rect(-half - 8, eaves, 2 * half + 16, floor - eaves, ink[900], 0, 'opacity=".22"');
  // The roof is drawn at about half size and doubled, which doubles its strokes and upturned tips
  // as well. For `half` 150 the tips reach (80.6 + 14) × 2, about 189, and for 186 about 228,
  // inside the 280 on each side of the middle.
  const body = walls + night + rail + at(0, eaves + 4, roof(0, 0, half / 1.86, 25), 2);
  return { width: WIDTH, height, body: at(WIDTH / 2, 0, body) };
}

/** Stands on the highest roof. */
export const pagodaSpire = (): Drawing => ({
  width: 160,
  height: 150,
  body: at(
    80,
    150,
    circle(0, -84, 66, glow([0, gold[100], 0.9], [1, gold[100], 0])) +
      rect(-26, -18, 52, 18, rock.light, 3, edge(2)) +
      stroked('M0 -18V-120', ink[900], 9) +
      stroked('M0 -18V-118', gold[500], 4) +
      circle(0, -84, 22, wash([0, gold[100]], [1, gold[500]]), edge(2.4)) +
      circle(0, -48, 13, wash([0, gold[100]], [1, gold[500]]), edge(2)) +
      shape('M0 -144L8 -114H-8Z', gold[300], edge(2)),
  ),
});

/** The terrace on which the lowest storey stands, above the clouds. */
export function pagodaFoot(): Drawing {
  const r = random('tower foot');
  const stairs = times(7, (i) => rect(-60 - 7 * i, 10 + 13 * i, 120 + 14 * i, 13, rock.light, 0, edge(1.6))).join('');
  const stones = times(16, (i) => {
    // Two rows of eight: i = 8 starts again at -300, 40 lower. The stairs are painted later and
    // cover the joints that run beneath them.
    const [x, y] = [-300 + (i % 8) * 82, 34 + Math.floor(i / 8) * 40];
    return stroked(`M${x} ${y}h${between(r, 30, 60)}`, rock.dark, 2, 'opacity=".5"');
  }).join('');
  // The terrace is wider at its foot than the picture, so its lower corners are not seen. Fog and
  // mist come last and veil the lower edge.
  const body =
    shape('M-330 10H330L372 120H-372Z', wash([0, rock.light], [1, rock.plain]), edge(2.4)) +
    stones +
    stairs +
    at(-360, 0, fog(720, 62, 128, dawn.mist, 1)) +
    mistBand(-360, 96, 300, dawn.mist, 'foot left', 0.95) +
    mistBand(70, 104, 290, dawn.mist, 'foot right', 0.95);
  return { width: 720, height: 190, body: at(360, 0, body) };
}

export function pagodaSky(): Drawing {
  const [width, height] = [720, 1580];
  // Each range gets its fog before anything nearer is painted. The last fog comes after the pines
  // and so hides their feet too.
  const body =
    rect(0, 0, width, height, wash([0, '#A9BDC2'], [0.5, '#DDE0CF'], [1, paper[100]])) +
    disc(360, 470, 210, dawn, 'tower') +
    mountains(width, 900, 420, dawn.hill, 'tower far', { alpha: 0.26, peaks: 4, steep: 0.9 }) +
    fog(width, 700, 260, dawn.mist, 0.9) +
    mountains(width, 1160, 380, dawn.hill, 'tower near', { alpha: 0.5, peaks: 4 }) +
    fog(width, 980, 300, dawn.mist, 0.95) +
    pine(54, 1390, 1.2, dawn, 'tower left') +
    pine(672, 1330, 1, dawn, 'tower right') +
    fog(width, 1240, 340, dawn.mist, 1);
  return { width, height, body };
}
