import { AbstractFullTabPopup } from '@/component';

/** The clans by their damage, and what their places bring. */
export class ClanBossRankView extends AbstractFullTabPopup {
  readonly featureId = 70010612;
  override readonly ground = 'clan/bg/rank.jpg';
}
