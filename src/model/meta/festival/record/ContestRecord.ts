import { WareRecord } from './WareRecord';

/** The snowman and the tree. */
export abstract class ContestRecord extends WareRecord {}
