/*
 * Supplies the story's pictures other than the maps themselves: views cut from a map round a known
 * point, the country behind the awards, and small painted buttons, dials and furniture. The
 * default export ties file names to functions, and the part of a name under the star arrives as
 * the scene or text id. Surprise texts go out through the same table as plain bytes, and the
 * machine clips and scene effects are handed on beside it.
 */
import { machineClips } from '../../../art/clip';
import { at, circle, type Drawing, edge, type Point, pts, rect, shape, stroked, text, wash } from '../../../art/draw';
import { thing } from '../../../art/named';
import { type ObjectName, object } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import { birds, horizon, meadow, mist, times, wood } from '../../../art/places/land';
import { Painting } from '../../../art/places/Painting';
import { boulder, bush, leaves, pine, tree } from '../../../art/places/plants';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { row } from '../../../sheets';
import type { SurpriseRow } from '../sheets/pveSurprise';
import { frames } from './machines';
import { mapView } from './map';
import { autumn } from './places/sluice';
import { sceneEffects } from './sceneEffects';

/** What each scene is known by. */
const SIGHTS: Record<string, Point> = {
  1001: [1000, 700],
  1005: [1380, 920],
  1008: [1530, 1120],
  1009: [1060, 480],
  1004: [1040, 640],
};

/**
 * Gives null unless the scene's row names a map and SIGHTS holds a point for the id, so a new
 * scene needs an entry there before it has any view.
 */
function sight(id: string, width: number, height: number, zoom: number): Drawing | null {
  const map = row('pveScene', id)?.map;
  return map && SIGHTS[id] ? mapView(map, SIGHTS[id], width, height, zoom) : null;
}

/** Open country behind the route of awards; the cards stand left and right in turn, the trees where they don't. */
function route(): Drawing {
  // The outline is a mere one-pixel triangle, since only the painted pieces are taken from the
  // result.
  const p = new Painting('route', 720, 1580, '0 0, 1 0, 1 1');
  const { r } = p;
  horizon(p, 300, autumn, { x: 590, y: 170, r: 56 });
  birds(p, 500, 130, 5);
  meadow(p, 270, autumn);
  // The kind and the plant's own shape draw from the same r, so adding a point here changes how
  // everything after it turns out.
  for (const [x, y] of pts('50 520, 690 800, 40 1060, 130 1400, 620 1440'))
    p.put(x, y, r() < 0.6 ? tree(r, leaves.autumn, 0.7) : pine(r, autumn, 1.2));
  for (const [x, y] of pts('200 450, 520 720, 190 990, 330 1300, 470 1380, 660 1250'))
    p.put(x, y, r() < 0.5 ? boulder(r) : bush(r, leaves.autumn));
  mist(p, autumn, '-80 330, 300 1180');
  // Keeps only the bodies, joined in the order finish returns them, which makes one flat picture
  // of the pieces.
  return {
    width: 720,
    height: 1580,
    body: p
      .finish()
      .pieces.map(({ body }) => body)
      .join(''),
  };
}

/**
 * The disc stops 3 short of the picture's side to leave room for its edge; for 124 the radii are
 * 59 and, for the gold ring, 53.
 */
const round = (size: number, fill: string) =>
  circle(size / 2, size / 2, size / 2 - 3, fill, edge(2.6)) +
  circle(size / 2, size / 2, size / 2 - 9, 'none', `stroke="${gold[300]}" stroke-width="2"`);
/**
 * Only the hammer turns, about the middle at 62, 62; the disc is the same for both states of the
 * button.
 */
const hammer = (turn: number): Drawing => ({
  width: 124,
  height: 124,
  body: round(124, wash([0, seal[300]], [1, seal[700]])) + at(62, 62, object('hammer', 0, 0, 1.2), 1, turn),
});
const icon = (name: ObjectName, size: number) => () => thing(name, size);

/**
 * Sixteen ticks stand 22.5 degrees apart and run inward from radius 39: the even ones 10 long, the
 * odd ones 5.
 */
const compass = (): Drawing => ({
  width: 112,
  height: 112,
  body:
    round(112, lacquer[500]) +
    circle(56, 56, 40, paper[100], edge(1.6)) +
    times(16, (i) => at(56, 56, stroked(`M0 -39v${i % 2 ? 5 : 10}`, ink[700], 2), 1, i * 22.5)).join(''),
});

/**
 * Painted from back to front: the front board covers the tops of the legs, and the cloth hangs
 * over both board and top.
 */
const table = (): Drawing => ({
  width: 176,
  height: 100,
  body:
    [18, 142].map((x) => rect(x, 44, 16, 52, wood.dark, 3, edge())).join('') +
    shape('M20 14H156L172 42H4Z', wood.light, edge()) +
    rect(4, 42, 168, 14, wood.plain, 3, edge()) +
    shape('M52 14H124L128 42V82L88 94L48 82V42Z', lacquer[500], edge()) +
    text(88, 64, '收益', { size: 24, color: gold[100], align: 'middle' }),
});

/**
 * A surprise without a row or text yields an empty file, not an error.
 */
export default pictures({
  files: {
    'map/view/*.jpg': (id) => sight(id, 246, 184, 0.36),
    'map/view/*_wide.jpg': (id) => sight(id, 624, 250, 0.5),
    'map/view/*_strip.jpg': (id) => sight(id, 604, 176, 0.42),
    'ui/bg/pve_surprise_read.jpg': () => sight('1009', 624, 220, 0.56),
    'ui/bg/pve_scene_award.jpg': route,
    'maze/surprise/*.txt': (id) => ({ data: Buffer.from(row<SurpriseRow>('pveSurprise', id)?.text ?? '') }),
    'ui/pvestone/button_hammer_up.png': () => hammer(-18),
    'ui/pvestone/button_hammer_down.png': () => hammer(36),
    'ui/pvescene/offer_dig.png': icon('pick', 84),
    'ui/pvescene/offer_walk.png': icon('boots', 84),
    'ui/pvescene/compass.png': compass,
    'ui/pvescene/compass_needle.png': () => ({
      width: 112,
      height: 112,
      body:
        shape('M56 22L64 56H48Z', seal[500], edge(1.6)) +
        shape('M56 90L64 56H48Z', ink[500], edge(1.6)) +
        circle(56, 56, 5, gold[300], edge(1.4)),
    }),
    'ui/hangup/table.png': table,
    'ui/hangup/switch.png': icon('map', 60),
  },
  atlases: { 'role/thing_sluice_*/*_*': machineClips(frames) },
  effects: sceneEffects,
});
