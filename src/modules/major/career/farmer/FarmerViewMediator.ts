import type { FarmerCmd } from '../../commands';
import { CareerFrameViewMediator } from '../CareerFrameViewMediator';
import type { FarmerView } from './FarmerView';

declare module '@/core/mvc' {
  interface Notifications {
    FARMER_CONTEST_PATH_TO_FARM: undefined;
  }
}

export class FarmerViewMediator extends CareerFrameViewMediator<FarmerView, FarmerCmd> {
  /** A thief who has met the guard comes back to the farm that he was on. */
  override hideWhenShowFight = true;

  override onRegister(): void {
    this.notify('FARMER_CONTEST_PATH_TO_FARM');
    super.onRegister();
  }
}
