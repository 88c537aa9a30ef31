import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { ApexSearchView } from './ApexSearchView';
import { ApexTeamMediator } from './ApexTeamMediator';

const NUMBER = /^\d{6}$/;

export class ApexSearchViewMediator extends ApexTeamMediator<ApexSearchView> {
  override onRegister(): void {
    super.onRegister();
    this.view.searchBtn.on('click', this, this.onSearch);
    this.view.cancelBtn.on('click', this, () => this.closeHandler());
  }

  override listNotify(): void {
    super.listNotify();
    for (const news of ['APEX_CREATE_SUCC', 'APEX_TEAM_NOTIFY_INVITE_VIEW'] as const) {
      this.onNotify(news, () => this.removeMediator(this));
    }
  }

  private onSearch(): void {
    const { text } = this.view.inputText;
    if (GameData.apexData.myTeam) TipsView.showAlert('已擁有隊伍');
    else if (!NUMBER.test(text)) TipsView.showAlert('只能輸入6位的數字字元');
    else this.teams.apexApplyTeam(Number(text));
  }
}
