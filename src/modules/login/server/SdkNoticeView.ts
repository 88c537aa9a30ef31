import type { Named } from '@/component/layout';
import { ClientConfig, type SdkNotice } from '@/conf/ClientConfig';
import { loader } from '@/engine';
import { WmMiniGameUtil } from '@/utils/WmMiniGameUtil';
import { AbstractPopup } from '@/view';
import type layout from './SdkNoticeView.layout';

const CLOSE_SIZE = 62;

export interface SdkNoticeView extends Named<typeof layout> {}

/** A picture of the publisher. One that is forced stays. */
export class SdkNoticeView extends AbstractPopup {
  override closeAnyWhere = false;

  constructor(private readonly notice: SdkNotice) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.picture.on('loaded', this, this.onPicture);
    this.picture.on('click', this, this.onTapPicture);
    this.picture.skin = this.notice.image;
  }

  override onClose(e?: { stopPropagation?(): void }): void {
    if (!this.notice.is_force) super.onClose(e);
  }

  override onEscape(): boolean {
    return true;
  }

  override destroy(destroyChildren = true): void {
    super.destroy(destroyChildren);
    loader.clearRes(this.notice.image);
  }

  private onPicture(): void {
    const { picture, closeBtn, notice } = this;
    // Without its picture it would be a dark screen that nobody understands.
    if (!picture.source) this.callLater(this, this.onClose);
    this.size(picture.width, picture.height);
    closeBtn.visible = !notice.is_force;
    closeBtn.pos(picture.width - CLOSE_SIZE / 2, -CLOSE_SIZE / 2);
    this.layout();
  }

  private onTapPicture(): void {
    if (ClientConfig.isWmWxGame() && this.notice.is_skip) WmMiniGameUtil.navigateToMiniProgram();
  }
}
