import { AnnounceBand } from '@/component/game/AnnounceBand';

/** Announces a boss. */
export class AirWarBossEffect extends AnnounceBand {
  /** `createTime`: by the time of the flight. */
  constructor(
    readonly createTime: number,
    duration: number,
  ) {
    super('ui/smallgame/airwar/warning_icon.png', duration);
  }
}
