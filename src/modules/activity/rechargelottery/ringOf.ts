import { Facade } from '@/core/mvc';
import { type RingKind, rechargeLotteries } from '@/model/meta/activity/rechargeLotteries';
import { CircleRechargeLotteryService } from '@/model/service/activity/draw/CircleRechargeLotteryService';
import { RechargeLotteryService } from '@/model/service/activity/draw/RechargeLotteryService';
import type { RingService } from '@/model/service/activity/draw/RingService';

/** Who draws from each ring. */
const services: Record<RingKind['activityId'], new () => RingService> = {
  [rechargeLotteries.rechargeLottery.activityId]: RechargeLotteryService,
  [rechargeLotteries.circleRechargeLottery.activityId]: CircleRechargeLotteryService,
};

export const serviceOf = (ring: RingKind): RingService => Facade.getService(services[ring.activityId]);
