import { Updater } from '@/model/meta/Updater';

/** The slots that lend a hero the resonance level. */
export class ResonateTroughData extends Updater {
  troughList: any[] = [];
  warriorList: any[] = [];
  notFormWarriorList: any[] = [];
}
