import { AbstractPopupMediator } from '@/view';
import type { ElfAwakenResultView } from './ElfAwakenResultView';

export class ElfAwakenResultViewMediator extends AbstractPopupMediator<ElfAwakenResultView> {}
