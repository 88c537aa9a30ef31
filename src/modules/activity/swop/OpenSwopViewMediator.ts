import type { OpenSwopCmd } from '../commands';
import { CommonActivityViewMediator } from '../shared/CommonActivityViewMediator';
import type { OpenSwopView } from './OpenSwopView';

export class OpenSwopViewMediator extends CommonActivityViewMediator<OpenSwopView, OpenSwopCmd> {
  override hideRes = true;
}
