import { BossFightViewMediator } from './BossFightViewMediator';

declare module '@/core/mvc' {
  interface Notifications {
    CLAN_BOSS_NEW_INFO: undefined;
  }
}

export class ClanBossFightViewMediator extends BossFightViewMediator {
  protected get bossChange() {
    return 'CLAN_BOSS_NEW_INFO' as const;
  }
}
