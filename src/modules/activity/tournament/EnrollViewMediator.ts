import { AbstractPopupMediator } from '@/view';
import type { EnrollView } from './EnrollView';

/** The page needs nothing but to be laid out. */
export class EnrollViewMediator extends AbstractPopupMediator<EnrollView> {}
