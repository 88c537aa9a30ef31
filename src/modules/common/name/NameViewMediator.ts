import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { NetService } from '@/model/service/common/account/NetService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { DataUtil } from '@/utils/DataUtil';
import { StringUtil } from '@/utils/StringUtil';
import { AbstractHudMediator, holdButton } from '@/view';
import type { NameView } from './NameView';

const ANSWERED_WITHIN = 15_000;

/** Stays until the role has its name; the story waits meanwhile. */
export class NameViewMediator extends AbstractHudMediator<NameView> {
  /** What the name that was asked for takes the place of. */
  private replaced = '';

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.randomBtn.on('click', this, () => this.askName(view.nameInput.text));
    view.okBtn.on('click', this, this.create);
    this.askName('');
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PROFILE_RANDOM_NAME', ({ data }) => {
      const { nameInput } = this.view;
      // Whoever has written one meanwhile keeps it.
      if (nameInput.text === this.replaced) nameInput.text = data;
    });
    this.onNotify('PROFILE_CREATE', this.goOn);
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (data.method === 'create') this.view.clearTimer(this, this.logInAgain);
    });
  }

  override onRemove(): void {
    GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_NAMING);
    super.onRemove();
  }

  override closeHandler(): void {}

  /** The name may have been taken just before the connection was lost. */
  override onReconnected(_notice: Notice<'RECONNECTED'>): void {
    if (GameData.profile.name) this.goOn();
  }

  private goOn(): void {
    this.removeMediator(this);
    this.getService(QuestsStoryService).checkQuestsAndDrama();
  }

  private askName(replaced: string): void {
    this.replaced = replaced;
    this.rpc('profileRO', 'randomName', [GameData.profile.sex]);
  }

  private create(): void {
    const { view } = this;
    const name = view.nameInput.text;
    if (!StringUtil.hasValue(name)) TipsView.showAlert('角色名稱不能為空！');
    else if (!DataUtil.checkStringWidth(name, DataUtil.NAME_WIDTH)) {
      TipsView.showAlert('角色名稱太長（最多6個中文字符寬度）！');
      view.checkInput();
    } else {
      holdButton(view.okBtn, 'create', 'PROFILE_CREATE');
      this.view.timerOnce(ANSWERED_WITHIN, this, this.logInAgain);
      this.rpc('profileRO', 'create', [GameData.loginResult.id, name, GameData.profile.templateId]);
    }
  }

  /** No answer has come. If the role has its name all the same, no other one is taken, and only a login tells. */
  private logInAgain(): void {
    this.getService(NetService).disconnect();
  }
}
