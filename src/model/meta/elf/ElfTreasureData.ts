import { Updater } from '@/model/meta/Updater';

/** The tracking maps of the spirits. */
export class ElfTreasureData extends Updater {
  showElfTreasureUseView = false;
  currentUseItemId = 0;
  resultViewOpen = false;
}
