import { LuckRecord } from './LuckRecord';

/** The tile game. */
export abstract class GameRecord extends LuckRecord {}
