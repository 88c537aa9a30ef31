import type { Named } from '@/component/layout';
import { ClientConfig, type SdkNotice } from '@/conf/ClientConfig';
import { loader } from '@/engine';
import { WmMiniGameUtil } from '@/platform/WmMiniGameUtil';
import { AbstractPopup } from '@/view';
import type layout from './SdkNoticeView.layout';

const CLOSE_SIZE = 62;
/** Without its picture it is a dark screen that nobody understands, and a bad line can keep it so for minutes. */
const PATIENCE_MS = 10_000;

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
    this.timerOnce(PATIENCE_MS, this, this.checkPicture);
  }

  override onClose(e?: { stopPropagation?(): void }): void {
    if (!this.notice.is_force || !this.picture.source) super.onClose(e);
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
    this.callLater(this, this.checkPicture);
    this.size(picture.width, picture.height);
    closeBtn.visible = !notice.is_force;
    closeBtn.pos(picture.width - CLOSE_SIZE / 2, -CLOSE_SIZE / 2);
    this.layout();
  }

  private checkPicture(): void {
    if (!this.picture.source) this.onClose();
  }

  private onTapPicture(): void {
    if (ClientConfig.isWmWxGame() && this.notice.is_skip) WmMiniGameUtil.navigateToMiniProgram();
  }
}
