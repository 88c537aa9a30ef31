import { moodOf } from '../../../art/backdrop';
import { at, between, type Drawing, pts, random } from '../../../art/draw';
import { hero } from '../../../art/hero';
import { type ObjectName, object } from '../../../art/object';
import { landscape, moods } from '../../../art/scene';
import { house, pine, plum } from '../../../art/scenery';

const WIDTH = 720;
const HEIGHT = 680;
const FLYING = pts('200 190, 300 380, 410 230, 250 500, 670 300, 560 110');

/**
 * Behind the head of an activity: a house before the disc, somebody at its door, and in the air the thing that the name speaks
 * of. The left stays free for the title, and the lowest stage shows only the lower half.
 */
export function headPainting(name: string, thing: ObjectName = 'lantern'): Drawing {
  const r = random(`head${name}`);
  const mood = moodOf(name);
  const lit = mood === moods.night || mood === moods.dusk;
  const flying = FLYING.map(([x, y]) =>
    object(thing, x + between(r, -24, 24), y + between(r, -24, 24), between(r, 0.6, 1)),
  );
  const body =
    landscape(WIDTH, 900, mood, name, 0.64, { x: 540, y: 420, r: 104 }) +
    (lit ? pine(700, 640, 1.1, mood, name) : plum(690, 640, 1.2, name)) +
    house(580, 640, 1.2, name, { floors: 2, lit, sign: lit ? '燈市' : '茶寮' }) +
    flying.join('') +
    at(460, 648, hero(Math.floor(between(r, 1, 12))), 0.9);
  return { width: WIDTH, height: HEIGHT, body };
}
