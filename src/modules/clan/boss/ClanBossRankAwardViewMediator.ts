import { AbstractPopupMediator } from '@/view';
import type { ClanBossRankAwardView } from './ClanBossRankAwardView';

export class ClanBossRankAwardViewMediator extends AbstractPopupMediator<ClanBossRankAwardView> {}
