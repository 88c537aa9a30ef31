import { AbstractPopupMediator } from '@/view';
import type { ClanBattleEachAwardView } from './ClanBattleEachAwardView';

export class ClanBattleEachAwardViewMediator extends AbstractPopupMediator<ClanBattleEachAwardView> {}
