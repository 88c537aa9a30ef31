/** The paintings behind the spirits' tabs. Tall ones are seen from their foot up, as far as the stage reaches. */
import { at, circle, clipped, type Drawing, glow, oval, rect, shape, stroked, wash } from '../../../art/draw';
import { beingOf, draw } from '../../../art/figure';
import { count, flame, turn } from '../../../art/marks';
import { objects } from '../../../art/object';
import { disc, fog, landscape, type Mood, mistBand, moods, mountains } from '../../../art/scene';
import { bamboo, fireflies, lamp, pine, plum, reeds, shadow, stone } from '../../../art/scenery';
import { gold, ink, jade, quality } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const WIDTH = 720;
const { night } = moods;

/** A round terrace of stone with a ring of gold let into it. */
function terrace(x: number, y: number, rx: number, ry: number): string {
  const ring = (share: number, width: number, more = '') =>
    oval(x, y, rx * share, ry * share, 'none', `stroke="${gold[300]}" stroke-width="${width}" opacity=".55" ${more}`);
  const joints = count(20, (i) => {
    const [dx, dy] = turn((i / 20) * 2 * Math.PI, 1);
    return `M${x + dx * rx * 0.9} ${y + dy * ry * 0.9}L${x + dx * rx} ${y + dy * ry}`;
  });
  return (
    oval(x, y + 22, rx, ry, '#1B2630') +
    oval(x, y, rx, ry, wash([0, '#56707A'], [1, '#384C57']), `stroke="${ink[900]}" stroke-width="3"`) +
    stroked(joints.join(''), ink[900], 2, 'opacity=".5"') +
    ring(0.9, 3) +
    ring(0.86, 1.2) +
    ring(0.3, 2, 'stroke-dasharray="14 9"') +
    oval(x, y, rx * 0.5, ry * 0.5, glow([0, gold[100], 0.22], [1, gold[100], 0]))
  );
}

/** Night over hills, down to the ground that begins at `horizon`. */
function nightAbove(width: number, height: number, horizon: number, moon: string, seed: string): string {
  return (
    rect(0, 0, width, height, night.ground) +
    rect(0, 0, width, horizon + 40, wash([0, night.sky[0]], [1, night.sky[1]])) +
    fireflies(width, 0, horizon - 160, 26) +
    moon +
    mountains(width, horizon, 300, night.hill, `${seed} far`, { alpha: 0.5, peaks: 4 }) +
    fog(width, horizon - 130, 170, night.mist, 0.6) +
    mountains(width, horizon + 50, 170, night.hill, `${seed} near`, { alpha: 0.9, peaks: 5 }) +
    fog(width, horizon - 30, 150, night.mist, 0.75)
  );
}

export function formationGround(): Drawing {
  const height = 1580;
  const moon = disc(360, 560, 118, night, 'formation');
  return {
    width: WIDTH,
    height,
    body:
      nightAbove(WIDTH, height, 790, moon, 'formation') +
      pine(50, 850, 1.5, night, 7) +
      plum(676, 856, 1.4, 3, '#F7A8B4') +
      terrace(360, 1060, 400, 268) +
      lamp(44, 1300, 1.1, true) +
      lamp(676, 1300, 1.1, true) +
      fireflies(WIDTH, 760, 1320, 16),
  };
}

/** The same terrace as a picture in a popup. */
export function formationPanel(): Drawing {
  const [width, height] = [616, 600];
  const view = nightAbove(width, height, 190, disc(470, 84, 50, night, 'panel'), 'panel') + terrace(308, 372, 330, 214);
  return inFrame(width, height, view + fireflies(width, 150, 580, 12));
}

export function starGround(): Drawing {
  const height = 960;
  return {
    width: WIDTH,
    height,
    body:
      nightAbove(WIDTH, height, 770, disc(560, 250, 74, night, 'stars'), 'stars') +
      terrace(360, 890, 400, 96) +
      fireflies(WIDTH, 480, 900, 14),
  };
}

/** A censer in which spirits become light again. */
export function furnace(): Drawing {
  const height = 300;
  const mood = moods.dusk;
  return {
    width: WIDTH,
    height,
    body:
      landscape(WIDTH, height, mood, 'furnace', 0.62, { x: 360, y: 130, r: 88 }) +
      rect(0, 200, WIDTH, 100, wash([0, mood.ground, 0], [0.4, mood.ground])) +
      mistBand(30, 110, 230, mood.mist, 'furnace', 0.8) +
      pine(70, 262, 1.05, mood, 2) +
      stone(590, 258, 0.9, 4) +
      bamboo(668, 266, 1.05, mood, 6) +
      shadow(360, 252, 190) +
      at(360, 132, flame(0.4, '#7FD6C2'), 0.8) +
      at(360, 182, objects.censer, 2.7) +
      fireflies(WIDTH, 40, 200, 14),
  };
}

/** Where tracking begins: prints that lead into the mist. Advanced tracking goes on by night. */
export function trail(advanced: boolean): Drawing {
  const height = 1580;
  const mood: Mood = advanced ? { ...night, disc: '#FFD65A', sky: ['#1E1838', '#6A4E70'], mist: '#9C8AA6' } : moods.day;
  const print = (x: number, y: number, size: number, turned: number) =>
    at(
      x,
      y,
      oval(0, 4, 8, 6, gold[500]) +
        [-9, -3, 3, 9].map((toe) => circle(toe, Math.abs(toe) > 5 ? -4 : -8, 2.8, gold[500])).join(''),
      size,
      turned,
    );
  const prints = count(7, (i) =>
    print(330 + Math.sin(i * 0.9) * 46 + (i % 2) * 26, 1100 - i * 25, 1.25 - i * 0.1, i * 6 - 14),
  );
  return {
    width: WIDTH,
    height,
    body:
      rect(0, 0, WIDTH, height, mood.ground) +
      landscape(WIDTH, 1160, mood, 'trail', 0.68, { x: 360, y: 610, r: 176 }) +
      rect(0, 930, WIDTH, 650, wash([0, mood.ground, 0], [0.14, mood.ground])) +
      mistBand(-40, 820, 330, mood.mist, 'trail', 0.8) +
      mistBand(450, 880, 320, mood.mist, 'trail far', 0.8) +
      prints.join('') +
      bamboo(40, 1060, 2.3, mood, 1) +
      bamboo(690, 1090, 2.6, mood, 2) +
      stone(150, 1070, 1, 3) +
      reeds(590, 1090, 1.2, mood, 4) +
      (advanced ? fireflies(WIDTH, 200, 1100, 46) : ''),
  };
}

/** The unrolled map that floats over the trail. */
export function scroll(advanced: boolean): Drawing {
  const [rod, silk] = advanced ? [gold[300], quality[5].deep] : ['#8A4A2C', jade[500]];
  const edge = `stroke="${ink[900]}" stroke-width="3" stroke-linejoin="round"`;
  const sheet = 'M-210 -130Q-100 -150 0 -130T210 -130V130Q100 150 0 130T-210 130Z';
  const inner = 'M-184 -114Q-90 -130 0 -110T184 -108V114Q90 130 0 110T-184 108Z';
  const roller = (x: number) =>
    rect(x - 8, -166, 16, 332, rod, 6, edge) +
    rect(x - 17, -142, 34, 284, silk, 8, edge) +
    rect(x - 9, -134, 5, 268, '#FFFFFF', 2, 'opacity=".25"');
  const map =
    at(
      -190,
      -120,
      mountains(380, 150, 120, '#35535C', 'scroll', { alpha: 0.6 }) +
        mountains(380, 236, 70, '#35535C', 'scroll near', { alpha: 0.3 }),
    ) +
    stroked('M-150 78C-100 20 -70 110 -20 62S30 30 62 44', '#C5341E', 4.5, 'stroke-dasharray="2 12"') +
    circle(-150, 78, 8, '#C5341E') +
    at(112, 84, draw(beingOf(advanced ? '520108' : '520103')), 0.78);
  const body =
    oval(0, 0, 276, 196, glow([0.4, gold[100], 0.6], [1, gold[100], 0])) +
    shape(sheet, silk, edge) +
    shape(inner, wash([0, '#FCF6E8'], [1, '#EADBBB'])) +
    clipped(inner, map) +
    stroked(inner, gold[300], 3) +
    roller(-218) +
    roller(218);
  return { width: 560, height: 400, body: at(280, 200, body, 1, -4) };
}

/** What advanced tracking may find. */
export function promise(): Drawing {
  const [width, height] = [600, 230];
  const found = [
    ['520106', 150, 0.8],
    ['520103', 450, 0.8],
    ['520108', 300, 1],
  ] as const;
  return inFrame(
    width,
    height,
    nightAbove(width, height, 190, disc(300, 104, 76, night, 'promise'), 'promise') +
      found.map(([id, x, size]) => at(x, 214, draw(beingOf(id)), size)).join(''),
  );
}

/** A kind's page of the album, without its frame and its name. */
export function photo(figure: string, grade: number): Drawing {
  const [width, height] = [204, 320];
  const { line, deep } = quality[grade];
  const view =
    rect(0, 0, width, height, wash([0, ink[900]], [0.7, deep])) +
    fireflies(width, 0, 200, 9) +
    disc(112, 104, 64, { ...night, disc: line }, figure) +
    mountains(width, 250, 110, ink[900], figure, { alpha: 0.6, peaks: 3 }) +
    fog(width, 190, 80, line, 0.35) +
    at(110, 232, draw(beingOf(figure)), 0.98) +
    rect(0, 226, width, 94, wash([0, ink[900], 0], [0.35, ink[900], 0.9]));
  return { width, height, body: clipped(bitten(1, 1, width - 2, height - 2, 13), view) };
}

function inFrame(width: number, height: number, view: string): Drawing {
  const frame = stroked(bitten(1.5, 1.5, width - 3, height - 3, 13), gold[700], 3);
  return { width, height, body: clipped(bitten(0, 0, width, height, 14), view) + frame };
}
