import { Updater } from '@/model/meta/Updater';

/** The battle pass. */
export class BattlePassData extends Updater {}
