import { AbstractFullTabPopupMediator } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { Notice } from '@/core/mvc';
import type { ShareCmd } from '../commands';
import type { ShareView } from './ShareView';

export class ShareViewMediator extends AbstractFullTabPopupMediator<ShareView, ShareCmd> {
  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
  }

  private onActivityStop({ data: { id } }: Notice<'ACTIVITY_STOP'>): void {
    if (id === ActivityId.SHARING) this.removeMediator(this);
  }
}
