/*
 * Joins the shared boss fight view to the Yama head, making a new head for each view.
 */
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { BossFightView } from './BossFightView';
import { YamaBossHeadView } from './YamaBossHeadView';

export class YamaBossFightView extends BossFightView {
  constructor(record: FightRecord) {
    super(record, new YamaBossHeadView());
  }
}
