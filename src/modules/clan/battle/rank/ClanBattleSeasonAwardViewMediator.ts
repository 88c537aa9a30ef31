import { AbstractPopupMediator } from '@/view';
import type { ClanBattleSeasonAwardView } from './ClanBattleSeasonAwardView';

export class ClanBattleSeasonAwardViewMediator extends AbstractPopupMediator<ClanBattleSeasonAwardView> {}
