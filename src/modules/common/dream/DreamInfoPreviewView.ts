/*
 * Builds the list from the configuration sheet, one preview for each row, while the received state
 * comes from the player's records. The mediator calls setData to fill it.
 */
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import { AbstractPopup } from '@/view';
import type { DreamPreview } from '../commands';
import { DreamInfoPreviewItem } from './DreamInfoPreviewItem';
import type layout from './DreamInfoPreviewView.layout';

export interface DreamInfoPreviewView extends Named<typeof layout> {}

/** The dreams to come. */
export class DreamInfoPreviewView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    this.previewList.itemRender = DreamInfoPreviewItem;
  }

  setData(records: ProfileSimpleData): void {
    this.previewList.array = GameConfig.getSheetList('dreamInfoPreview', 'id').map(
      ({ id }): DreamPreview => ({
        templateId: id,
        // A getter, so that a preview already handed to the detail popup follows the records; a
        // copied value would stay at what it was when the list was built.
        get received() {
          return records.dreamInfoPreviewReceiveds.includes(id);
        },
      }),
    );
  }
}
