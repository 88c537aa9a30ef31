import { AbstractPopupMediator } from '@/view';
import type { YamaBossHurtRankView } from './YamaBossHurtRankView';

export class YamaBossHurtRankViewMediator extends AbstractPopupMediator<YamaBossHurtRankView> {}
