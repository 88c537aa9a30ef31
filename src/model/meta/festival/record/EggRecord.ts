import { CookingRecord } from './CookingRecord';

/** The golden eggs, and the merchant's floors. */
export abstract class EggRecord extends CookingRecord {}
