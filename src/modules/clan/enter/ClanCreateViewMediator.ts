import { ClientConfig } from '@/conf/ClientConfig';
import { AlertView, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ClanEntryService } from '@/model/service/common/clan/ClanEntryService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import { ClanBadgeCmd } from '../commands';
import type { ClanCreateView } from './ClanCreateView';

const CHINESE = /^[\u4e00-\u9fa5]+$/;
/** Two characters. */
const LEAST_WIDTH = 4;

function faultOf(name: string): string {
  if (!CHINESE.test(name)) return '名稱不合規！';
  if (DataUtil.getStringWidth(name) < LEAST_WIDTH) return '仙盟名稱不少於2個字';
  return DataUtil.checkStringWidth(name, DataUtil.NAME_WIDTH) ? '' : '仙盟名最多六個字！';
}

export class ClanCreateViewMediator extends AbstractPopupMediator<ClanCreateView> {
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.changeBadgeBtn.on('click', this, this.chooseBadge);
    view.createBtn.on('click', this, this.create);
    if (ClientConfig.banInput) this.rpc('profileRO', 'randomName', [GameData.profile.sex]);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_CREATE_SUCC', this.onCreated);
    this.onNotify('CLAN_APPLY_JOIN', this.closeHandler);
    this.onNotify('PROFILE_RANDOM_NAME', ({ data }) => {
      this.view.inputText.text = data;
    });
  }

  /** The next clan gets a name of its own. */
  private onCreated(): void {
    this.view.inputText.text = '';
    this.closeHandler();
  }

  private chooseBadge(): void {
    const chosen = (badgeId: number) => {
      if (!this.removed) this.view.setBadgeId(badgeId);
    };
    ClanBadgeCmd.start({ badgeId: this.view.badgeId, chosen });
  }

  private create(): void {
    const { inputText, price, badgeId } = this.view;
    const name = inputText.text;
    const fault = faultOf(name);
    if (fault) TipsView.showAlert(fault);
    else if (!GameUtil.checkItemConsumeList([price], true, true)) this.closeHandler();
    else {
      const question = '確認花費{0}<#o>{1}<#n>創建仙盟<#g>{2}#n嗎？';
      const text = GameResource.fill(question, TextUtil.createItemImageText(price.id), price.num, `&lt;${name}&gt;`);
      const pay = () => this.getService(ClanEntryService).createClan(name, badgeId);
      AlertView.confirm(payQuestion({ price: () => price, text: () => text, pay }, { title: '創建仙盟' }));
    }
  }
}
