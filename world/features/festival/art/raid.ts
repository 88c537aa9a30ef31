// Where beasts raid the server.

import { at, circle, type Drawing, glow, oval, pts, stroked } from '../../../art/draw';
import { beingOf, draw } from '../../../art/figure';
import { drifting, head } from '../../../art/heads';
import { hero } from '../../../art/hero';
import { object } from '../../../art/object';
import { fog, type Mood, mistBand, moods } from '../../../art/scene';
import { fence, ledge, pine, reeds, stone } from '../../../art/scenery';
import { gold, ink, seal } from '../../../art/tokens';
import { stage } from './paintings';

const WIDTH = 720;

const beast = (name: string, x: number, y: number, size: number) =>
  oval(x, y, 86 * size, 16 * size, ink[900], 'opacity=".3"') + at(x, y, draw(beingOf(name), { pen: 1.2 }), size);

const ward = (x: number, y: number, r: number) =>
  oval(x, y, r, r * 0.2, 'none', `stroke="${gold[300]}" stroke-width="4" opacity=".9"`) +
  oval(x, y, r * 0.82, r * 0.16, 'none', `stroke="${seal[300]}" stroke-width="3" opacity=".8"`) +
  stroked(`M${x - r} ${y}H${x + r}`, gold[300], 2, 'opacity=".6"');

/** A pass in the hills where they come through. */
export const raidGround = (mood: Mood = moods.dusk): Drawing =>
  stage(
    'raid-pass',
    mood,
    { x: 360, y: 800, r: 236 },
    pine(20, 1010, 2.1, mood, 'raid-left'),
    pine(706, 1020, 2.2, mood, 'raid-right'),
    fog(WIDTH, 930, 170, mood.mist, 0.7),
    ledge(360, 1120, 980, mood, 'raid-ground'),
    ward(360, 1130, 290),
    stone(90, 1180, 1.3, 'raid-a'),
    stone(640, 1176, 1.1, 'raid-b'),
    reeds(26, 1260, 1.3, mood, 'raid-reeds'),
    fence(-10, 1396, 740),
    ...pts('190 190, 520 130, 340 330, 620 360').map(([x, y], i) =>
      mistBand(x - 140, y, 260, mood.mist, `raid${i}`, 0.55),
    ),
    fog(WIDTH, 1230, 240, mood.mist, 0.75),
  );

export const raidGifts = (mood: Mood = moods.dawn): Drawing =>
  head(
    'raid-charms',
    mood,
    drifting('raid-charms', ['scroll', 'feather', 'scroll'], '250 150, 400 90, 680 140, 320 320'),
    ledge(520, 622, 560, mood, 'raid-charms'),
    beast('brute_410102', 620, 622, 1.15),
    at(470, 634, hero(110103), 1),
    object('scroll', 400, 606, 1.3),
  );

export const raidExchange = (mood: Mood = moods.night): Drawing =>
  head(
    'raid-trophies',
    mood,
    drifting('raid-trophies', ['token', 'feather', 'token'], '250 150, 400 90, 680 140, 320 320'),
    ledge(520, 622, 560, mood, 'raid-trophies'),
    circle(420, 566, 84, glow([0, '#FFD98A', 0.45], [1, '#FFD98A', 0])),
    object('chest', 420, 596, 1.5),
    beast('serpent_420103', 540, 622, 1),
  );

export const raidQuests = (mood: Mood = moods.day): Drawing =>
  head(
    'raid-notice',
    mood,
    drifting('raid-notice', ['scroll', 'cloud', 'feather'], '250 150, 400 90, 680 140, 320 320'),
    ledge(520, 622, 560, mood, 'raid-notice'),
    pine(620, 622, 1.2, mood, 'raid-notice'),
    at(440, 630, hero(110106), 0.95),
    at(536, 634, hero(110109), 0.96),
  );
