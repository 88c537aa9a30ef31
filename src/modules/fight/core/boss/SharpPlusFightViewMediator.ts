/*
 * Names the notice by which the shared boss mediator learns that this boss has changed; it carries
 * no data.
 */
import { BossFightViewMediator } from './BossFightViewMediator';

declare module '@/core/mvc' {
  interface Notifications {
    SHARPPLUS_BOSS_REFRESH: undefined;
  }
}

export class SharpPlusFightViewMediator extends BossFightViewMediator {
  protected get bossChange() {
    return 'SHARPPLUS_BOSS_REFRESH' as const;
  }
}
