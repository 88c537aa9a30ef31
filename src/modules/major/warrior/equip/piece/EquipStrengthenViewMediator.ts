import { FormulaUtil } from '@/conf/FormulaUtil';
import { JADE } from '@/conf/goods';
import type { Notice } from '@/core/mvc';
import { AlertView, TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { StrengthenChain } from '@/model/meta/gear/StrengthenChain';
import { EquipService } from '@/model/service/common/gear/EquipService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator, openPopup } from '@/view';
import { EquipDetailCmd } from '../../../commands';
import { ResultMediator } from '../../ResultMediator';
import { type EquipStrengthenView, STRENGTHEN_GUIDE } from './EquipStrengthenView';
import { StrengthenChainResultView } from './StrengthenChainResultView';

const SUCCESS = 'strengthen_succ';
/** Where its middle stands on the anvil's picture: whoever taps on sees the piece. */
const ABOVE_PIECE = 8;

export class EquipStrengthenViewMediator extends AbstractPopupMediator<EquipStrengthenView> {
  /** A new level of the chain, while its effects play. Nothing is strengthened meanwhile. */
  private pending: StrengthenChain | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('SELECT', view, view.onSelectEquip);
    view.strengthenBtn.on('click', this, () => this.strengthen(1));
    view.strengthenTenBtn.on('click', this, () => this.strengthen(view.selectEquip.getCanStrengthenLevel()));
    view.pathBtn.on('click', this, () => EquipDetailCmd.start(view.selectEquip));
    view.resetBtn.on('click', this, this.reset);
    AssetsUtil.preLoad(AssetsUtil.getTextEffectUrl(SUCCESS));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('EQUIP_STRENGTHEN_SUCCESS', this.onSuccess);
    this.onNotify('EQUIP_STRENGTHEN_LEVEL_UP', this.onChainLevelUp);
  }

  private strengthen(levels: number): void {
    const { item } = this.view.selectEquip;
    if (this.pending || !item || item.strengthenMax) return;
    if (!GameUtil.checkItemConsumeList(this.view.getConsumeList(levels), false, true)) return;
    this.getService(EquipService).strengthen(item.id, levels);
  }

  private reset(): void {
    const { item } = this.view.selectEquip;
    if (!item) return;
    if (item.getEquipStrengthenLevel() <= 0) {
      TipsView.showAlert('該裝備無需重置');
      return;
    }
    const price = () => ({ id: JADE, num: FormulaUtil.evalWarriorStrengthenResetCountGold() });
    const text = '將該裝備重置為強化前狀態，並返還以下物品';
    const pay = () => this.getService(EquipService).strengthenReset(item.id);
    const more = { title: '強化重置', itemList: item.getStrengthenResetAwards() };
    AlertView.alertConfirmAwardView(payQuestion({ price, text, pay, onButton: true }, more));
  }

  private onSuccess(): void {
    this.showSuccess();
    this.view.selectNext();
  }

  private onChainLevelUp({ data: chain }: Notice<'EQUIP_STRENGTHEN_LEVEL_UP'>): void {
    this.pending = chain;
    this.showSuccess();
    this.view.showChainEffects(() => this.openChainResult());
  }

  private showSuccess(): void {
    const { equipBg } = this.view;
    TipsView.showTextTweenEffect(SUCCESS, { parent: equipBg, x: equipBg.width / 2, y: ABOVE_PIECE });
    if (GameData.profile.guideable(STRENGTHEN_GUIDE))
      this.getService(ProfileService).finishGuide(STRENGTHEN_GUIDE, false);
  }

  private openChainResult(): void {
    const chain = this.pending;
    this.pending = null;
    this.view.selectNext();
    if (chain) openPopup(ResultMediator, StrengthenChainResultView, chain);
  }
}
