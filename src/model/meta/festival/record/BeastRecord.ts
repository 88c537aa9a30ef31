import { EggRecord } from './EggRecord';

/** The beast of the festival. */
export abstract class BeastRecord extends EggRecord {}
