import { AlertViewMediator } from '@/component/dialog/AlertViewMediator';
import type { ElfStarUpAlertView } from './ElfStarUpAlertView';

/** The question is asked every time: it has no box that silences it. */
export class ElfStarUpAlertViewMediator extends AlertViewMediator {
  constructor(view: ElfStarUpAlertView) {
    super(view, null);
  }
}
