/** The arena between the servers: stages that float above the clouds under a full moon. */
import { at, circle, type Drawing, glow, oval, rect, wash } from '../../../art/draw';
import { disc, fog, mistBand, moods, mountains } from '../../../art/scene';
import { lamp, pine, plum } from '../../../art/scenery';
import { gold, ink, seal } from '../../../art/tokens';
import { island } from './places';

const [WIDTH, HEIGHT] = [720, 1580];
/** Behind the opponent in the middle. */
const MOON = { x: 360, y: 620, r: 168 };
const { night } = moods;
const SEA = '#A9BCC6';

export function areaArenaSky(): Drawing {
  const stars = Array.from({ length: 90 }, (_, i) => {
    const [x, y] = [(i * 397) % WIDTH, (i * 211) % 620];
    return circle(x, y, 0.8 + ((i * 7) % 5) * 0.35, gold[100], `opacity="${0.25 + ((i * 13) % 6) / 10}"`);
  });
  const body =
    rect(0, 0, WIDTH, HEIGHT, wash([0, '#0F1626'], [0.45, '#2C4257'], [0.8, '#6E8793'], [1, '#93A6AD'])) +
    stars.join('') +
    disc(MOON.x, MOON.y, MOON.r, night, 'area arena') +
    mountains(WIDTH, 980, 420, '#1B2A3B', 'area far', { alpha: 0.4, peaks: 4, steep: 0.9 }) +
    fog(WIDTH, 760, 260, SEA, 0.75) +
    mountains(WIDTH, 1180, 330, '#1B2A3B', 'area near', { alpha: 0.62, peaks: 5 }) +
    fog(WIDTH, 1000, 300, SEA, 0.9) +
    [
      [-60, 560, 330],
      [470, 690, 320],
      [-90, 900, 360],
      [420, 1060, 380],
    ]
      .map(([x, y, w], i) => mistBand(x, y, w, SEA, `area${i}`, 0.5))
      .join('');
  return { width: WIDTH, height: HEIGHT, body };
}

/** What stands beside the fighter on each stage, so that no two are alike. */
const besides: Record<string, string> = {
  1: lamp(-82, 6, 0.72, true),
  2: pine(70, 4, 0.52, night, 'stage'),
  3: '',
  4: plum(-70, 4, 0.5, 'stage'),
  5: lamp(82, 6, 0.72, true),
};

/** A floating rock with a carpet on its top. A fighter's feet are at 120, 150. */
export function floatingStage(place: string): Drawing | null {
  if (!(place in besides)) return null;
  const body =
    oval(0, 34, 116, 90, glow([0, SEA, 0.35], [1, SEA, 0])) +
    at(0, 0, island(`stage${place}`, 108, ['#8FA58A', '#4F7268']), '1 .72') +
    oval(0, 0, 62, 12, seal[700], `stroke="${gold[300]}" stroke-width="2"`) +
    besides[place];
  return { width: 240, height: 280, body: at(120, 150, body) };
}

/** Behind the fighter who looks back at his season. */
export function seasonGround(): Drawing {
  const { dusk } = moods;
  const [width, height] = [400, 560];
  const body =
    disc(200, 210, 150, dusk, 'season') +
    mountains(width, 440, 170, ink[500], 'season', { alpha: 0.5, peaks: 3 }) +
    at(200, 440, island('season', 150, ['#C9A97A', '#8C7150']), 0.9);
  return { width, height, body };
}
