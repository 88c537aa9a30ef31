/*
 * Names the notice that makes the inherited `clearFight` run.
 */
import { BossFightViewMediator } from './BossFightViewMediator';

export class ClanBossFightViewMediator extends BossFightViewMediator {
  protected get bossChange() {
    return 'CLAN_BOSS_NEW_INFO' as const;
  }
}
