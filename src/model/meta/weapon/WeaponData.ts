import { Updater } from '@/model/meta/Updater';

/** The forge of the divine weapons. */
export class WeaponData extends Updater {}
