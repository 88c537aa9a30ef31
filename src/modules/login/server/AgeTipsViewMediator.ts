import { AbstractPopupMediator } from '@/view';
import type { AgeTipsView } from './AgeTipsView';

export class AgeTipsViewMediator extends AbstractPopupMediator<AgeTipsView> {}
