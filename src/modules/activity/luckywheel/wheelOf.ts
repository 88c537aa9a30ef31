import { Facade } from '@/core/mvc';
import { luckyWheels, type WheelKind } from '@/model/meta/activity/luckyWheels';
import { GameData } from '@/model/meta/GameData';
import { CircleLuckyWheelService } from '@/model/service/activity/draw/CircleLuckyWheelService';
import { LuckyWheelService } from '@/model/service/activity/draw/LuckyWheelService';
import type { WheelService } from '@/model/service/activity/draw/WheelService';

/** Who turns each wheel. */
const services: Record<WheelKind['activityId'], new () => WheelService> = {
  [luckyWheels.luckyWheel.activityId]: LuckyWheelService,
  [luckyWheels.circleLuckyWheel.activityId]: CircleLuckyWheelService,
};

export const serviceOf = (wheel: WheelKind): WheelService => Facade.getService(services[wheel.activityId]);

export const activityOf = (wheel: WheelKind) => GameData.activityData.getActivity(wheel.activityId);
