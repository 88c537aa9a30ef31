import { AbstractPopupMediator } from '@/view';
import type { PetRaceEndView } from './PetRaceEndView';

export class PetRaceEndViewMediator extends AbstractPopupMediator<PetRaceEndView> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;
}
