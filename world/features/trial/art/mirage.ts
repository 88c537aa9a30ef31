import { at, between, circle, type Drawing, glow, oval, random, rect, stroked, wash } from '../../../art/draw';
import { hero } from '../../../art/hero';
import { times } from '../../../art/places/land';
import { poster } from '../../../art/poster';
import { disc, fog, type Mood, mistBand, moods, mountains, sky } from '../../../art/scene';
import { house, lamp, pine, plum, shadow } from '../../../art/scenery';
import { gold, seal } from '../../../art/tokens';
import { island } from './places';

const [WIDTH, HEIGHT] = [720, 1580];
const mood: Mood = { ...moods.night, sky: ['#251F4A', '#C79BD0'], hill: '#3A2C63', mist: '#E4CFF7', disc: '#FBE9FF' };

/** A town that stands on its head above the real one, and stairs of mist that lead there. */
export function mirageSky(): Drawing {
  const r = random('mirage sky');
  const town =
    house(-150, 0, 1.15, 'mirage left', { floors: 2, lit: true }) +
    house(160, 6, 1.05, 'mirage right', { floors: 2, lit: true }) +
    house(0, 26, 1.6, 'mirage', { floors: 3, lit: true });
  const body =
    sky(WIDTH, HEIGHT, mood) +
    disc(360, 330, 190, mood, 'mirage') +
    `<g opacity=".3" transform="translate(360 120) scale(.8 -.8)">${town}</g>` +
    mountains(WIDTH, 640, 300, mood.hill, 'mirage far', { alpha: 0.35, peaks: 5 }) +
    at(360, 500, town, 0.86) +
    fog(WIDTH, 440, 260, mood.mist, 0.9) +
    mountains(WIDTH, 1000, 360, mood.hill, 'mirage mid', { alpha: 0.45, peaks: 4 }) +
    fog(WIDTH, 820, 320, mood.mist, 0.75) +
    mountains(WIDTH, 1500, 460, mood.hill, 'mirage near', { alpha: 0.7, peaks: 3 }) +
    fog(WIDTH, 1180, 400, mood.mist, 0.6) +
    times(6, (i) => mistBand(i % 2 ? 400 : -80, 560 + i * 150, 400, mood.mist, `mirage${i}`, 0.5)).join('') +
    times(40, () => {
      const [x, y, size] = [between(r, 10, 710), between(r, 80, 1500), between(r, 1.4, 3.4)];
      return circle(x, y, size * 4, glow([0, '#F3C6FF', 0.55], [1, '#F3C6FF', 0])) + circle(x, y, size, '#FFF3FF');
    }).join('');
  return { width: WIDTH, height: HEIGHT, body };
}

/** What the guards of the mirage stand on. */
export function mirageStone(): Drawing {
  const body =
    oval(0, 24, 206, 96, glow([0, '#E9B8FF', 0.55], [1, '#E9B8FF', 0])) +
    pine(-150, -6, 0.8, moods.dusk, 'mirage stone') +
    plum(152, -4, 0.74, 'mirage stone', '#E79AC8') +
    island('mirage', 190, ['#B7A3D6', '#75619F']) +
    oval(0, 0, 128, 24, seal[700], `stroke="${gold[300]}" stroke-width="3"`) +
    oval(0, 0, 104, 18, 'none', `stroke="${gold[300]}" stroke-width="1.6" opacity=".7"`) +
    rect(-3, -17, 6, 34, wash([0, gold[100]], [1, gold[300]]), 3, 'opacity=".25"') +
    stroked('M-96 0H96', gold[300], 1.4, 'opacity=".5"');
  return { width: 440, height: 320, body: at(220, 160, body) };
}

/** Partners who have rested, and stand ready before the town of the mirage. */
export const mirageRest = (): Drawing =>
  poster(
    'mirage rest',
    mood,
    { x: 324, y: 100, r: 84 },
    house(560, 196, 0.9, 'mirage rest', { floors: 2, lit: true }) +
      plum(60, 224, 1, 'mirage rest', '#E79AC8') +
      lamp(150, 206, 1, true) +
      shadow(324, 206, 260) +
      at(262, 204, hero(110115), 0.78) +
      at(388, 204, hero(110157), '-0.78 0.78'),
  );
