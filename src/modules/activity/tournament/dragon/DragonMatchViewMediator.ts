import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import { DragonMatchResultCmd } from '../../commands';
import type { MatchView } from '../match/MatchView';

export class DragonMatchViewMediator extends AbstractPopupMediator<MatchView> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.on('MATCH_OVER', this, this.onMatchOver);
  }

  override onReconnected(): void {
    this.removeMediator(this);
  }

  private onMatchOver(): void {
    this.removeMediator(this);
    if (GameData.dragonData.targetInfo) DragonMatchResultCmd.start();
    else TipsView.showAlert('匹配失敗！');
  }
}
