import { Updater } from '@/model/meta/Updater';

/** The player's own records of festivals. */
export class ProfileFestivalData extends Updater {}
