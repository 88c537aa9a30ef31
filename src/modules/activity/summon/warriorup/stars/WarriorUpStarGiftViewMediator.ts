import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { WarriorUpStarGiftTemplate } from '@/conf/summon/WarriorUpStarGiftTemplate';
import { AlertContext, TipsView } from '@/core/ui';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { SUMMON } from '@/model/service/activity/summon/WarriorUpService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { WarriorUpLotterySelectCmd } from '../../../commands';
import { WarriorUpScreenMediator } from '../WarriorUpScreenMediator';
import type { WarriorUpStarGiftView } from './WarriorUpStarGiftView';

export class WarriorUpStarGiftViewMediator extends WarriorUpScreenMediator<WarriorUpStarGiftView> {
  /** The hand points at the choice, as long as there is no partner. */
  private isHinting = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { upType } = view;
    const { addBtn, switchBtn, cardBox, lockBtn, linkBtn } = view;
    for (const part of [addBtn, switchBtn, cardBox]) part.on('click', this, this.choose);
    lockBtn.on('click', this, this.onLock);
    linkBtn.on('click', this, this.goOn);
    view.on('E_PATH', this, this.goOn);
    view.on('RECEIVE_FREE_AWARD', this, (gift: WarriorUpStarGiftTemplate) => this.event.receiveStarGift(gift));
    view.on('BUY_GIFT', this, ({ shopId }: WarriorUpStarGiftTemplate) =>
      this.getService(PaymentService).recharge(GameConfig.getShopItemTemplate(shopId)),
    );
    upType.onUpdate(this, this.checkHint);
    this.checkHint();
  }

  override onRemove(): void {
    if (this.isHinting) TipsView.hideGuideTip();
    super.onRemove();
  }

  private checkHint(): void {
    const { switchBtn, upType } = this.view;
    const isEmpty = !upType.getStarWarrior();
    if (isEmpty === this.isHinting) return;
    this.isHinting = isEmpty;
    if (isEmpty) TipsView.showGuideTip(switchBtn);
    else TipsView.hideGuideTip();
  }

  private choose(): void {
    const { upType } = this.view;
    const [first, other] = upType.getTypeInfoList();
    if (upType.isStarLocked || !first) return;
    if (other) WarriorUpLotterySelectCmd.start({ upType, viewType: 2 });
    else upType.proposeStar(first.id);
  }

  private onLock(): void {
    const { upType } = this.view;
    const info = GameConfig.getWarriorUpLotteryInfoTemplate(upType.temporaryTemplateId);
    if (!info) return;
    const lock = () => this.event.selectWarrior(upType.templateId, info.itemId);
    this.askHere(new AlertContext('鎖定後本期不可更換夥伴，是否鎖定？', lock, null, 'center'));
  }

  /** To whatever brings the partner his next step. */
  private goOn(): void {
    const { upType } = this.view;
    const warrior = upType.getStarWarrior();
    if (!upType.isStarLocked) TipsView.showAlert('請先選擇夥伴並鎖定');
    else if (warrior?.recruited)
      this.getService(FeatureService).openFeature(FeatureId.WARRIOR_STAR, new WarriorInfoContext(warrior));
    else this.event.getLotteryInfo(upType.templateId, SUMMON);
  }
}
