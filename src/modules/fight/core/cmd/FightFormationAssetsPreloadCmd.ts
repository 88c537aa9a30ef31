import { AbstractCmd } from './AbstractCmd';

/** The fighters of the next wave are loaded. */
export class FightFormationAssetsPreloadCmd extends AbstractCmd {
  /** The wave that has just ended, from 1. */
  wave = 0;
}
