import type { PermitCmd } from '../commands';
import { CommonActivityViewMediator } from '../shared/CommonActivityViewMediator';
import type { PermitView } from './PermitView';

export class PermitViewMediator extends CommonActivityViewMediator<PermitView, PermitCmd> {
  /** The rules of a page lie where the bar would be. */
  override hideRes = true;
}
