import { AbstractFullTabPopupMediator } from '@/component';
import type { BagCmd } from '../commands';
import type { BagView } from './BagView';

export class BagViewMediator extends AbstractFullTabPopupMediator<BagView, BagCmd> {}
