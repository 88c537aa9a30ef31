import { ItemView_40_36, lightButton, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ShareNode } from '@/model/meta/favor/ShareNode';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './ShareNodeView.layout';

const ICON = 40;

export interface ShareNodeView extends Named<typeof layout> {}

/** A moment of the story to share, and what that brings. Only its close button closes it. */
export class ShareNodeView extends AbstractPopup {
  override closeAnyWhere = false;
  private readonly itemView = new ItemView_40_36();

  constructor(readonly shareNode: ShareNode) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { shareNode, picture, awardBg, itemView } = this;
    const { title, imageUrl, awardItem } = shareNode.getTemplate();
    picture.skin = AssetsUtil.getShareImage(imageUrl);
    picture.addChild(Sparkles.shop({ x: 20, y: 20, width: 580, height: 440, number: 16 }));
    this.nameLabel.text = title;
    awardBg.addChild(itemView).pos(awardBg.width - ICON - 70, 4);
    itemView.showNum = false;
    itemView.dataSource = awardItem;
    lightButton(this.shareBtn);
    follow(this, shareNode, this.draw);
    this.draw();
  }

  override onEscape(): boolean {
    return false;
  }

  /** What was taken comes only once. */
  private draw(): void {
    const { awardItem } = this.shareNode.getTemplate();
    this.awardBg.visible = !!awardItem && !this.shareNode.isReceived();
    const text = GameResource.fill('本次分享可獲得　　　<#71ff45>{0}<#n>', awardItem?.num ?? 0);
    writeIn(this.awardText, text, { on: 'dark', align: 'center', size: 24 });
  }
}
