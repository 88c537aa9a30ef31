import { AbstractPopupMediator } from '@/view';
import type { YamaBossRankAwardView } from './YamaBossRankAwardView';

export class YamaBossRankAwardViewMediator extends AbstractPopupMediator<YamaBossRankAwardView> {}
