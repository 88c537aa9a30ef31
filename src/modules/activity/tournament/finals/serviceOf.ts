import { Facade } from '@/core/mvc';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import type { TournamentService } from '@/model/service/activity/tournament/TournamentService';

/** Of the tournament with that activity. */
export function serviceOf({ activityId }: { activityId: number }): TournamentService {
  const services = [ApexService, BattleService, DragonService].map((service) =>
    Facade.getService<TournamentService>(service),
  );
  return services.find((service) => service.activityId === activityId)!;
}
