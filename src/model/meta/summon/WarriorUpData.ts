import { Updater } from '@/model/meta/Updater';

/** The limited hero event. */
export class WarriorUpData extends Updater {
  typeDic: Record<number, any> = {};
  lotterying = false;
  warriorUpBossFormation: any = null;
}
