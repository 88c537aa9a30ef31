import { AbstractPopupMediator } from '@/view';
import type { QuestsLastMajorView } from './QuestsLastMajorView';

export class QuestsLastMajorViewMediator extends AbstractPopupMediator<QuestsLastMajorView> {}
