import { Updater } from './Updater';

/** The fight that the developer's console puts together. */
export class DebugFightData extends Updater {
  attacker: any = null;
  defender: any = null;
  fightBg = '';
}
