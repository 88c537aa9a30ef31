import type { FisherCmd } from '../../commands';
import { CareerFrameViewMediator } from '../CareerFrameViewMediator';
import type { FisherView } from './FisherView';

declare module '@/core/mvc' {
  interface Notifications {
    FISHER_VIEW_OPEN: undefined;
  }
}

export class FisherViewMediator extends CareerFrameViewMediator<FisherView, FisherCmd> {
  override onRegister(): void {
    this.notify('FISHER_VIEW_OPEN');
    super.onRegister();
  }
}
