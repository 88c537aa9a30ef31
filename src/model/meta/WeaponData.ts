import { Updater } from './Updater';

/** The forge of the divine weapons. */
export class WeaponData extends Updater {}
