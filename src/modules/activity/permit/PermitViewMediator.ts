import { CommonActivityViewMediator } from '../CommonActivityViewMediator';
import type { PermitCmd } from '../commands';
import type { PermitView } from './PermitView';

export class PermitViewMediator extends CommonActivityViewMediator<PermitView, PermitCmd> {}
