import { AbstractPopupMediator } from '@/view';
import type { VipPassView } from './VipPassView';

export class VipPassViewMediator extends AbstractPopupMediator<VipPassView> {}
