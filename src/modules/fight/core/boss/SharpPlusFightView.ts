/*
 * Joins the shared boss fight view to the SharpPlus head, making a new head for each view.
 */
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { BossFightView } from './BossFightView';
import { SharpPlusBossHeadView } from './SharpPlusBossHeadView';

export class SharpPlusFightView extends BossFightView {
  constructor(record: FightRecord) {
    super(record, new SharpPlusBossHeadView());
  }
}
