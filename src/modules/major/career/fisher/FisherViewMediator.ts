import type { FisherCmd } from '../../commands';
import { CareerFrameMediator } from '../CareerFrameMediator';
import type { FisherView } from './FisherView';

declare module '@/core/mvc' {
  interface Notifications {
    FISHER_VIEW_OPEN: undefined;
  }
}

export class FisherViewMediator extends CareerFrameMediator<FisherView, FisherCmd> {
  override onRegister(): void {
    this.notify('FISHER_VIEW_OPEN');
    super.onRegister();
  }
}
