import { AbstractPopupMediator } from '@/view';
import type { CookedResultView } from '../kitchen/CookedResultView';

export class FestivalDumplingResultViewMediator extends AbstractPopupMediator<CookedResultView> {}
