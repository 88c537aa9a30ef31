import { Updater } from '@/model/meta/Updater';

/** The tiers of the underworld. */
export class YamaTierData extends Updater {
  yamaTier: any = null;
  yamaList: any[] = [];
  myYama: any = null;
  autoAttack = false;
}
