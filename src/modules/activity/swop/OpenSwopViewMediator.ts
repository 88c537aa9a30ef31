import { CommonActivityViewMediator } from '../CommonActivityViewMediator';
import type { OpenSwopCmd } from '../commands';
import type { OpenSwopView } from './OpenSwopView';

export class OpenSwopViewMediator extends CommonActivityViewMediator<OpenSwopView, OpenSwopCmd> {
  override hideRes = true;
}
