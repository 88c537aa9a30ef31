import { Updater } from './Updater';

/** The battle pass. */
export class BattlePassData extends Updater {}
