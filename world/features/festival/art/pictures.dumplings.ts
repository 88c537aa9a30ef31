import { at, circle, type Drawing, edge, oval, pts, shape, stroked } from '../../../art/draw';
import { objects } from '../../../art/object';
import { each, pictures } from '../../../art/pictures';
import { head } from '../../../art/portrait';
import { ink, paper } from '../../../art/tokens';
import { row } from '../../../sheets';
import { food } from './kitchen';

const CHINA = '#F4F1E6';

/** A plate of them; the dough takes on something of what is inside. */
const plate = (dough: string, filling: string) =>
  oval(0, 13, 30, 12, CHINA, edge()) +
  oval(0, 12, 23, 8, 'none', `stroke="#31506E" stroke-width="1.6"`) +
  pts('-13 4, 13 4, 0 12, 0 -8')
    .map(([x, y]) =>
      at(
        x,
        y,
        shape('M-14 4C-14 -9 14 -9 14 4C8 9 -8 9 -14 4Z', dough, edge(1.8)) +
          stroked('M-13 3q3 -6 6 -3t6 -3t6 3t6 0', paper.line, 1.6) +
          circle(0, 4.5, 2.4, filling),
      ),
    )
    .join('') +
  stroked('M-8 -20q5 -5 0 -10M6 -19q5 -5 0 -10', paper[200], 2.2);

const LEEKS = 'M-12 24Q-8 0 -20 -24M-4 24Q-2 0 -6 -27M4 24Q2 0 8 -27M12 24Q8 0 20 -24';

/** What goes into them, and how they are cooked. */
const fillings: Record<string, string> = {
  101:
    shape('M-24 -8Q-6 -22 20 -12Q28 4 14 16Q-12 22 -24 8Z', '#E2867A', edge()) +
    stroked('M-18 -3Q0 -14 18 -5M-16 7Q2 -2 16 6', '#FBE7DC', 4),
  102: at(0, 0, food.shrimp('#EE8A5A'), 1.3),
  103: at(0, 2, food.crab('#E27A2E'), 1.1),
  201:
    oval(0, 4, 16, 24, '#F4F1E6', edge()) +
    shape('M-16 -2Q-24 -26 0 -26Q24 -26 16 -2Q0 -14 -16 -2Z', '#8FBF62', edge()) +
    stroked('M0 22V-8M-8 18V0M8 18V0', '#C9D8A4', 2),
  202: stroked(LEEKS, ink[900], 9) + stroked(LEEKS, '#9BD06A', 5) + stroked('M-14 10H14', '#C23B22', 5),
  203:
    shape('M-8 2H8L11 24H-11Z', '#EAD9B8', edge()) +
    shape('M-26 4Q-24 -22 0 -22Q24 -22 26 4Q0 12 -26 4Z', '#7A5638', edge()) +
    stroked('M-10 -12l8 8M8 -14l-4 9', '#E2C79A', 3),
  301: at(0, 4, objects.bowl, 1.1),
  302: oval(-4, 6, 24, 13, '#3A3F46', edge()) + oval(-4, 3, 19, 8, '#E0A84A') + stroked('M20 4L32 -10', '#5B3A28', 6),
};

function material(id: string): Drawing {
  const guest = row('pvePoint', Number(id));
  if (guest) return head(String(guest.assets), 96);
  return { width: 96, height: 96, body: at(48, 48, fillings[id] ?? '', 1.35) };
}

export default pictures({
  files: {
    'festival/dumpling/*.png': each(material, Object.keys(fillings)),
    'ui/festival/free_cook.png': () => ({ width: 64, height: 64, body: at(32, 32, objects.bowl) }),
  },
  things: {
    cabbageDumplings: plate('#DDE8BE', '#5C9A4A'),
    seafoodDumplings: plate('#F7D9CF', '#D4664E'),
    crabDumplings: plate('#F6D48A', '#D97A1E'),
    leekDumplings: plate('#F0D9A0', '#3F7A46'),
    shrimpDumplings: plate('#F3C9A0', '#E0603C'),
    mushroomDumplings: plate('#E9C98E', '#6B4A2E'),
    plainDumplings: plate('#F6EFDC', '#C9B48C'),
  },
});
