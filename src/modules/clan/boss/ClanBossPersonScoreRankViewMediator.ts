import { AbstractPopupMediator } from '@/view';
import type { ClanBossPersonScoreRankView } from './ClanBossPersonScoreRankView';

export class ClanBossPersonScoreRankViewMediator extends AbstractPopupMediator<ClanBossPersonScoreRankView> {}
