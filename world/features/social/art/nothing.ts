/** What one sees where a list has nothing in it: a quiet view, and something that waits there. */
import { at, circle, clipped, type Drawing, faded, oval, rect, shape, stroked, wash } from '../../../art/draw';
import { object } from '../../../art/object';
import * as things from '../../../art/places/things';
import { mistBand, moods, mountains } from '../../../art/scene';
import { bamboo, boat, lamp, pine, plum, reeds, stone } from '../../../art/scenery';
import { gold, ink, paper } from '../../../art/tokens';
import { archway, blade, drum, flag } from '../../trial/art/props';

const [WIDTH, HEIGHT] = [360, 200];
const mood = moods.day;
const edge = `stroke="${ink[900]}" stroke-width="2" stroke-linejoin="round"`;

/** Still water, with whatever floats on it. */
const lake = () =>
  ['M70 160H150', 'M196 172H286', 'M120 184H210'].map((d) => stroked(d, mood.hill, 2, 'opacity=".4"')).join('') +
  reeds(52, 178, 0.7, mood, 'empty') +
  boat(196, 150, 0.62);

/** Dry land to stand on. */
const shore = () =>
  oval(180, 172, 160, 19, mood.ground) + stroked('M40 184H110M230 188H300', mood.leaf, 2, 'opacity=".35"');

/** Steps on which nobody stands yet. */
const podium = () =>
  [
    [112, 34],
    [248, 24],
    [180, 52],
  ]
    .map(
      ([x, high]) =>
        rect(x - 34, 176 - high, 68, high, wash([0, '#54292B'], [1, '#331B1E']), 0, edge) +
        rect(x - 38, 168 - high, 76, 11, '#8A5A38', 2, edge),
    )
    .join('') + at(180, 96, object('crown', 0, 0, 0.56));

const views: Record<string, () => string> = {
  lake,
  /** The bird that carries the letters has come without one. */
  letter: () =>
    shore() + plum(78, 176, 0.72, 'letter') + stone(300, 180, 0.5, 4) + at(248, 174, things.egret().body, 0.9),
  quest: () =>
    shore() +
    pine(74, 178, 0.74, mood, 'quest') +
    at(196, 178, things.signpost('靜候').body, 0.9) +
    reeds(286, 182, 0.5, mood, 'quest'),
  rank: () => shore() + podium() + flag(48, 180, 0.62, '榜') + flag(294, 180, 0.62, '榜'),
  fight: () =>
    shore() + drum(104, 178, 0.86) + blade(188, 176, 0.62, -7) + blade(226, 180, 0.56, 9) + flag(286, 178, 0.66, '戰'),
  people: () =>
    shore() + bamboo(70, 180, 0.62, mood, 'people') + archway(190, 178, 0.68, '相逢') + lamp(290, 180, 0.66, true),
  goods: () =>
    shore() +
    at(112, 178, things.jars().body, 0.78) +
    shape('M168 176L160 128H262L254 176Z', wash([0, '#B98F5C'], [1, '#8F6540']), edge) +
    oval(211, 128, 51, 11, '#331B1E', edge) +
    stroked('M164 144H258M166 160H256', '#5A3A28', 2.4) +
    at(300, 176, things.egret().body, 0.5),
};

export function nothing(view: string): Drawing | null {
  const thing = views[view];
  if (!thing) return null;
  const hills = mountains(WIDTH, 150, 96, mood.hill, 'empty', { alpha: 0.4, peaks: 3 });
  const body =
    circle(236, 62, 46, paper[50], `stroke="${gold[300]}" stroke-width="1.5"`) +
    clipped('M20 150C20 -30 340 -30 340 150Z', hills) +
    (view === 'lake' ? '' : mistBand(60, 132, 240, mood.mist, view, 0.6)) +
    thing();
  return { width: WIDTH, height: HEIGHT, body: faded(0.85, body) };
}
