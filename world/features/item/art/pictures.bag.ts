import { at, type Drawing, rect, wash } from '../../../art/draw';
import { type ObjectName, objects } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import { landscape, mistBand, moods } from '../../../art/scene';
import { pine, plum, shadow } from '../../../art/scenery';

/** What a traveller has put down by the road: each thing with its place, its size and how it leans. */
const LUGGAGE: [thing: ObjectName, x: number, size: number, turn: number][] = [
  ['umbrella', 236, 1.5, -24],
  ['chest', 470, 1.7, 0],
  ['gourd', 286, 1.25, -8],
  ['pouch', 372, 2.3, 0],
  ['scroll', 540, 1.05, 10],
];

function roadside(): Drawing {
  const [width, height, road] = [720, 240, 188];
  const mood = moods.dawn;
  const luggage = LUGGAGE.map(
    ([thing, x, size, turn]) => shadow(x, road - 2, 54 * size) + at(x, road - 26 * size, objects[thing], size, turn),
  );
  return {
    width,
    height,
    body:
      landscape(width, 250, mood, 'bag', 0.58, { x: 372, y: 112, r: 70 }) +
      rect(0, 150, width, 90, wash([0, mood.ground, 0], [0.4, mood.ground])) +
      mistBand(500, 84, 240, mood.mist, 'bag') +
      pine(84, road + 8, 0.95, mood, 3) +
      plum(660, road + 10, 0.95, 5) +
      luggage.join(''),
  };
}

export default pictures({ files: { 'ui/bg/bag_top_bg.jpg': roadside } });
