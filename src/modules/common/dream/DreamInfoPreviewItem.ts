/*
 * Draws one preview as a picture with its name and claim state, and reports taps to whoever
 * listens. The picture has the same address as in the detail popup.
 */
import { ListCell, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { DreamPreview } from '../commands';
import type layout from './DreamInfoPreviewItem.layout';

export interface DreamInfoPreviewItem extends Named<typeof layout> {}

/** A dream to come. A tap raises "E_DREAM_INFO_PREVIEW_CLICK" with it. */
export class DreamInfoPreviewItem extends ListCell<DreamPreview> {
  constructor() {
    super();
    this.createView('DreamInfoPreviewItem');
    // The data is read at the tap, so a cell that was given another preview reports the one it
    // holds now.
    this.on('click', null, () => Dispatcher.dispatch(this, 'E_DREAM_INFO_PREVIEW_CLICK', this.dataSource));
  }

  protected draw({ templateId, received }: DreamPreview): void {
    this.picture.skin = AssetsUtil.getDreamQuestsBgUrl(`preview_${templateId}`);
    // A preview without a template still gets its cell, with an empty name.
    this.nameLabel.text = GameConfig.getDreamInfoPreviewTemplate(templateId)?.name ?? '';
    this.stateLabel.text = received ? '已領取' : '查看有禮';
    this.stateLabel.color = received ? onDark.soft : onDark.good;
    showRedDot(this, !received);
  }
}
