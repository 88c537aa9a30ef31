// The travelling merchant's way through far countries, with a tent at each halt.
import { at, circle, type Drawing, edge, glow, oval, pts, rect, shape, stroked, wash } from '../../../art/draw';
import { hero } from '../../../art/hero';
import { type ObjectName, object } from '../../../art/object';
import { fog, landscape, mistBand, moods } from '../../../art/scene';
import { ledge, pine, shadow } from '../../../art/scenery';
import { ink, seal } from '../../../art/tokens';

const [WIDTH, STAGE] = [720, 1580];
const EDGE = edge(2.4);

/** What each halt is known for, and the colour of its tent. */
const halts: [thing: ObjectName, color: string][] = [
  ['pouch', '#C5533A'],
  ['tea', '#4F8A78'],
  ['silk', '#B98A3C'],
  ['jade', '#4B6FA8'],
  ['crown', '#8A4FA0'],
];

/** One that is closed lies in the dusk. */
export function halt(floor: string, isOpen: boolean): Drawing {
  const [thing, color] = halts[Number(floor) - 1] ?? halts[0];
  const roof = isOpen ? color : '#5C6270';
  const stripes = pts('-50 0, -10 0, 30 0').map(([x]) =>
    shape(`M${x * 0.3} -92L${x} -44H${x + 20}L${x * 0.3 + 6} -92Z`, '#F6EBD0'),
  );
  const body =
    oval(0, 0, 74, 14, ink[900], 'opacity=".35"') +
    (isOpen ? circle(0, -50, 84, glow([0, '#FFD98A', 0.6], [1, '#FFD98A', 0])) : '') +
    shape('M-52 -46H52V0H-52Z', isOpen ? '#F0DDB4' : '#8A8C92', EDGE) +
    shape('M-22 0V-34Q0 -50 22 -34V0Z', isOpen ? '#6B3A2A' : '#3A3D48', EDGE) +
    shape(
      'M0 -104L70 -40Q52 -28 35 -40Q18 -28 0 -40Q-18 -28 -35 -40Q-52 -28 -70 -40Z',
      wash([0, roof], [1, roof]),
      EDGE,
    ) +
    (isOpen ? stripes.join('') : '') +
    stroked('M0 -104V-128', ink[900], 5) +
    shape('M0 -128L26 -120L0 -110Z', isOpen ? seal[500] : '#6F737E', EDGE) +
    object(thing, 0, -14, 0.8);
  return { width: 180, height: 198, body: at(90, 178, body, 1.15) };
}

/** A pack as high as himself, with everything that hangs from it. */
function pedlar(x: number, y: number): string {
  const load: [ObjectName, number, number, number][] = [
    ['umbrella', 34, -182, 1],
    ['silk', 44, -124, 0.9],
    ['gourd', 76, -96, 0.8],
    ['lantern', 84, -150, 0.8],
    ['scroll', 48, -82, 0.8],
  ];
  const frame = rect(22, -168, 52, 118, '#9A6A42', 4, EDGE) + stroked('M22 -130H74M22 -92H74', '#5B3A22', 4);
  return (
    shadow(x + 16, y, 150) +
    at(
      x,
      y,
      frame +
        load.map(([thing, left, top, size]) => object(thing, left, top, size)).join('') +
        at(0, 0, hero(110107), 0.98),
    )
  );
}

export function road(mood = moods.dawn): Drawing {
  return {
    width: WIDTH,
    height: STAGE,
    body:
      landscape(WIDTH, STAGE, mood, 'merchant-road', 0.66, { x: 500, y: 420, r: 160 }) +
      ledge(420, 1016, 900, mood, 'merchant-road') +
      fog(WIDTH, 930, 200, mood.mist, 0.45) +
      pine(30, 960, 1.6, mood, 'merchant-road') +
      mistBand(200, 640, 420, mood.mist, 'merchant-road', 0.55) +
      mistBand(560, 430, 420, mood.mist, 'merchant-high', 0.5) +
      pedlar(596, 1090),
  };
}
