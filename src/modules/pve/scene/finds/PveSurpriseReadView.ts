import { dialogText } from '@/component/dialog/dialogText';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { PveSurpriseTemplate } from '@/conf/pve/pve';
import { loader } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { AbstractPopup } from '@/view';
import type layout from './PveSurpriseReadView.layout';

export interface PveSurpriseReadView extends Named<typeof layout> {}

/** What is written on something that the hero has found. */
export class PveSurpriseReadView extends AbstractPopup {
  constructor(readonly surprise: PveSurpriseTemplate) {
    super(true);
  }

  private get url(): string {
    return AssetsUtil.getSurpriseDescUrl(this.surprise.id);
  }

  override createChildren(): void {
    super.createChildren();
    this.nameLabel.text = this.surprise.title;
    loader.load(this.url, (text: string | null) => this.destroyed || this.write(text ?? '字跡模糊，稍後再來看看吧。'));
  }

  override destroy(destroyChildren?: boolean): void {
    loader.clearRes(this.url);
    super.destroy(destroyChildren);
  }

  private write(text: string): void {
    const { contentPanel } = this;
    const box = contentPanel.addChild(TextUtil.createHtmlDivElement(26, true, onPaper.text));
    box.style.leading = 10;
    box.width = contentPanel.width;
    box.innerHTML = dialogText(text);
    box.height = box.contextHeight;
    contentPanel.refresh();
  }
}
