import { AbstractFullTabPopupMediator } from '@/component';
import type { FavorInfoContext } from '@/model/meta/favor/FavorInfoContext';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import type { FavorInfoCmd } from '../../commands';
import type { FavorInfoView } from './FavorInfoView';

/** It stays under all that opens from its pages, and over the list. */
export class FavorInfoViewMediator extends AbstractFullTabPopupMediator<FavorInfoView, FavorInfoCmd> {
  override closeWhenFullPopup = false;
  override closeOtherPopup = false;
  override hideRes = true;
  override hideTopChat = true;

  override onRegister(): void {
    const { view } = this;
    view.on('SWITCH_FAVOR_NPC', this, this.setFavorNpc);
    super.onRegister();
  }

  override onStartAgain({ favorNpc }: FavorInfoContext): void {
    this.setFavorNpc(favorNpc);
    this.createTabView();
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('FAVOR_INFO_VIEW_CLOSE', this.view.favorNpc);
  }

  override getUIUrl(): string {
    return 'ui/favor/heart.png';
  }

  protected override get pageContext(): FavorNpc {
    return this.view.favorNpc;
  }

  private setFavorNpc(npc: FavorNpc): void {
    this.view.favorNpc = npc;
    this.view.updateFeatureList();
  }
}
