/*
 * Joins the shared boss fight view to the WarriorUp head, making a new head for each view.
 */
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { BossFightView } from './BossFightView';
import { WarriorUpBossHeadView } from './WarriorUpBossHeadView';

export class WarriorUpBossFightView extends BossFightView {
  constructor(record: FightRecord) {
    super(record, new WarriorUpBossHeadView());
  }
}
