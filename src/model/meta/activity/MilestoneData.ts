import { Updater } from '@/model/meta/Updater';
import { Milestone } from './Milestone';

/** The four milestones. */
export class MilestoneData extends Updater {
  /** All that is paid during the run. */
  readonly recharge = new Milestone({
    activityId: 3001,
    featureId: 5002,
    tipKey: 'TIPTIME_TOTAL_RECHARGE',
    requests: { list: 'getTotalRechargeList', receive: 'receiveTotalRecharge' },
  });
  /** All the jade that is spent. */
  readonly consume = new Milestone({
    activityId: 3017,
    featureId: 29001,
    tipKey: 'TIPTIME_TOTAL_CONSUME',
    requests: { list: 'getTotalConsumeList', receive: 'receiveTotalConsume' },
  });
  /** The largest payment. */
  readonly single = new Milestone({
    activityId: 3018,
    featureId: 29002,
    tipKey: 'TIPTIME_SINGLE_RECHARGE',
    requests: { list: 'getSingleRechargeList', receive: 'receiveSingleRecharge' },
  });
  /** The days on which the player has come. */
  readonly login = new Milestone({
    activityId: 3019,
    featureId: 29003,
    tipKey: 'TIPTIME_TOTAL_LOGIN',
    requests: { list: 'getTotalLoginList', receive: 'receiveTotalLogin' },
  });

  get all(): Milestone[] {
    return [this.recharge, this.consume, this.single, this.login];
  }
}
