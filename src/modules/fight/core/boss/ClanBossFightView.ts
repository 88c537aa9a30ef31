/*
 * Gives the boss fight screen the clan boss's head; everything else is inherited.
 */
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { BossFightView } from './BossFightView';
import { ClanBossHeadView } from './ClanBossHeadView';

export class ClanBossFightView extends BossFightView {
  constructor(record: FightRecord) {
    super(record, new ClanBossHeadView());
  }
}
