/*
 * Publishes the caves' names and opening days, leaving their guards and levels out.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { caves } from '../teamCaves';

export default sheet<RowOf<'teamPointGroup'>>(caves.map(({ id, name, openDay }) => ({ id, name, openDay })));
