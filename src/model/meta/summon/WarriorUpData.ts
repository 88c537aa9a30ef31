import type { Goods } from '@/core/ui';
import { Updater } from '@/model/meta/Updater';

/** A theme of the event, with the pool that it summons from. */
interface UpTheme {
  getLotteryTemplate(): { consume: Goods | null };
}

/** The limited hero event. */
export class WarriorUpData extends Updater {
  typeDic: Record<number, UpTheme> = {};
  lotterying = false;
  warriorUpBossFormation: any = null;
}
