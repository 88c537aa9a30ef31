import { at, circle, oval, pts, shape, stroked } from '../../../art/draw';
import { pictures } from '../../../art/pictures';
import { edge } from '../../../art/places/land';
import { paper } from '../../../art/tokens';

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

export default pictures({
  things: {
    cabbageDumplings: plate('#DDE8BE', '#5C9A4A'),
    seafoodDumplings: plate('#F7D9CF', '#D4664E'),
    crabDumplings: plate('#F6D48A', '#D97A1E'),
  },
});
