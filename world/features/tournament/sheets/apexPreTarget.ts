import { type RowOf, sheet } from '../../../game/sheet';
import rounds from './battleTarget';

/** The rounds of the finals are those of any tournament. */
export default sheet<RowOf<'apexPreTarget'>>(rounds.rows.map((round) => ({ ...round })));
