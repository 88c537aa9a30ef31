import type { ShareNode } from '@/model/meta/favor/ShareNode';
import { ShareService } from '@/model/service/common/favor/ShareService';
import { holdStory } from '@/model/service/common/quests/stage';
import { AbstractPopupMediator } from '@/view';
import { ShareNodeCmd } from '../commands';
import type { ShareNodeView } from './ShareNodeView';

/** It stays until the player closes it, and the story waits. */
export class ShareNodeViewMediator extends AbstractPopupMediator<ShareNodeView> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  override closeWhenDialogueCreate = false;
  override closeWhenDramaCreate = false;
  override closeWhenNavigateSelect = false;
  override closeWhenClean = false;
  override closeWhenScene = false;

  /** Moments that he has come to meanwhile. */
  private readonly waiting: ShareNode[] = [];
  private goOn = () => {};

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    this.goOn = holdStory('shareNode');
    view.shareBtn.on('click', this, () => this.getService(ShareService).shareNode(view.shareNode));
  }

  override onRemove(): void {
    super.onRemove();
    this.goOn();
  }

  override onStartAgain(node: ShareNode): void {
    if (node !== this.view.shareNode && !this.waiting.includes(node)) this.waiting.push(node);
  }

  override closeHandler(): void {
    const [next, ...others] = this.waiting;
    super.closeHandler();
    if (!next) return;
    ShareNodeCmd.start(next);
    for (const node of others) ShareNodeCmd.start(node);
  }
}
