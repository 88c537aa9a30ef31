import type { HunterCmd } from '../../commands';
import { CareerFrameViewMediator } from '../CareerFrameViewMediator';
import type { HunterView } from './HunterView';

declare module '@/core/mvc' {
  interface Notifications {
    HUNTER_VIEW_OPEN: undefined;
  }
}

export class HunterViewMediator extends CareerFrameViewMediator<HunterView, HunterCmd> {
  override onRegister(): void {
    this.notify('HUNTER_VIEW_OPEN');
    super.onRegister();
  }
}
