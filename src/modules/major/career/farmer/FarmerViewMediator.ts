import type { FarmerCmd } from '../../commands';
import { CareerFrameViewMediator } from '../CareerFrameViewMediator';
import type { FarmerView } from './FarmerView';

export class FarmerViewMediator extends CareerFrameViewMediator<FarmerView, FarmerCmd> {
  /** A thief who has met the guard comes back to the farm that he was on. */
  override hideWhenShowFight = true;
}
