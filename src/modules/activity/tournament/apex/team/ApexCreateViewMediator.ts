import { ClientConfig } from '@/conf/ClientConfig';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DataUtil } from '@/utils/DataUtil';
import type { ApexCreateView } from './ApexCreateView';
import { ApexTeamMediator } from './ApexTeamMediator';

const CHINESE = /^[\u4e00-\u9fa5]+$/;
/** A Chinese character is two wide. */
const [NARROWEST, WIDEST] = [4, 12];

export class ApexCreateViewMediator extends ApexTeamMediator<ApexCreateView> {
  override onRegister(): void {
    super.onRegister();
    this.view.createBtn.on('click', this, this.onCreate);
    if (ClientConfig.banInput) this.rpc('profileRO', 'randomName', [GameData.profile.sex]);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('APEX_CREATE_SUCC', this.onCreated);
    this.onNotify('PROFILE_RANDOM_NAME', ({ data }) => {
      this.view.inputText.text = data;
    });
  }

  /** The next team gets a name of its own. */
  private onCreated(): void {
    this.view.inputText.text = '';
    this.removeMediator(this);
  }

  private onCreate(): void {
    const { inputText, limits } = this.view;
    const name = inputText.text.trim();
    const width = DataUtil.getStringWidth(name);
    if (GameData.apexData.myTeam) TipsView.showAlert('已擁有隊伍');
    else if (!CHINESE.test(name)) TipsView.showAlert('名稱不合規！');
    else if (width < NARROWEST) TipsView.showAlert('隊伍名稱不少於2個字');
    else if (width > WIDEST) TipsView.showAlert('隊伍名稱不超過6個字');
    else this.teams.apexCreateTeam(name, limits.limitId);
  }
}
