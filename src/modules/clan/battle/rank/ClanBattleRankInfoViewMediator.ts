import { AbstractPopupMediator } from '@/view';
import type { ClanBattleRankInfoView } from './ClanBattleRankInfoView';

export class ClanBattleRankInfoViewMediator extends AbstractPopupMediator<ClanBattleRankInfoView> {}
