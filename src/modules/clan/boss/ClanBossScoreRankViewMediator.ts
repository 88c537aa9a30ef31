import { AbstractPopupMediator } from '@/view';
import type { ClanBossScoreRankView } from './ClanBossScoreRankView';

export class ClanBossScoreRankViewMediator extends AbstractPopupMediator<ClanBossScoreRankView> {}
