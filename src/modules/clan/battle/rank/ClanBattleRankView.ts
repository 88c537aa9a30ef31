import { AbstractFullTabPopup } from '@/component';

/** The clans by their battles, and what their places bring. */
export class ClanBattleRankView extends AbstractFullTabPopup {
  readonly featureId = 70010701;
  override readonly ground = 'clan/bg/rank.jpg';
}
