import { type RowOf, sheet } from '../../../game/sheet';
import { parts } from '../artifacts';

export default sheet<RowOf<'artifactSuitHandbook'>>(
  parts.map(({ id, suitId, artifactId }) => ({ id, suitId, artifactId })),
  { artifactId: 'item' },
);
