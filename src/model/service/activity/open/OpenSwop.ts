import { Service } from '@/core/mvc';

export const REMOTE = 'openActivityRO';

/** The blessings of a new server, which players swap. */
export abstract class OpenSwop extends Service {
  /** Begins the day's prayers anew. */
  checkSwopWord(): void {}

  checkOpenSwop(): void {}

  checkOpenSwopAward(): void {}
}
