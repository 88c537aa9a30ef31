import { type CardFace, dressNoPrice, dressPrice, HeroCard, showRedDot } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { TipsView } from '@/core/ui';
import { Button, Dispatcher, type PointerEvt, type Sprite, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameUtil } from '@/model/meta/GameUtil';
import { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import { follow } from '@/model/meta/Updater';

const [WIDTH, HEIGHT] = [166, 284];
const BUTTON = { x: 8, y: HEIGHT + 4, width: WIDTH - 16, height: 52 };

/** A tap raises "WARRIOR_CLICK" with the partner. */
class PartnerCard extends HeroCard<ApexWarrior> {
  constructor() {
    super(WIDTH, HEIGHT);
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'WARRIOR_CLICK', this.dataSource);
  }

  protected describe(partner: ApexWarrior): CardFace {
    return {
      form: partner.getForm(),
      picture: AssetsUtil.getWarriorPhoto(partner.getBodyAssets()),
      name: partner.getFormTemplate().name,
      isOwned: true,
      hasRedDot: false,
    };
  }

  protected drawMore(partner: ApexWarrior): void {
    this.drawStars(partner.getForm());
    if (!partner.recruited) return;
    this.drawCorner(GameUtil.getShowLevel(partner.level));
    if (partner.pos >= 0) this.drawTag('上陣');
  }
}

/** A partner's card over his price. The button raises "BUY_WARRIOR" with him. */
export class PartnerRecruitItemView extends View {
  readonly card = this.addChild(new PartnerCard());
  readonly buyBtn = this.addChild(new Button(skinUrl('buttonSmallSecondary')));

  constructor() {
    super();
    const { x, y, width, height } = BUTTON;
    const { buyBtn } = this;
    this.size(WIDTH, y + height);
    Object.assign(buyBtn, { sizeGrid: skinGrid('buttonSmallSecondary'), labelFont: 'title', labelSize: 24 });
    buyBtn.size(width, height).pos(x, y);
    buyBtn.on('click', this, this.onBuy);
  }

  override get dataSource(): ApexWarrior | null {
    return super.dataSource;
  }

  override set dataSource(partner: ApexWarrior | null) {
    this.dataSource?.offFlagChange(this, this.drawPrice);
    super.dataSource = this.card.dataSource = partner;
    partner?.onFlagChange(this, this.drawPrice);
    follow(this, partner, this.drawPrice);
    this.drawPrice();
  }

  /** The list draws the equal layers of all cards together. */
  list(top: Sprite, index: number): void {
    this.card.list(top, index);
  }

  private drawPrice(): void {
    const { buyBtn, dataSource: partner } = this;
    if (!partner) return;
    this.name = `partner${partner.templateId}`;
    const { terms } = partner.data;
    const price = { id: terms.recruitItem, num: terms.sheets.partner(partner.templateId)?.cardNum ?? 0 };
    if (partner.recruited) dressNoPrice(buyBtn, '已招募');
    else dressPrice(buyBtn, price);
    showRedDot(buyBtn, partner.hasFlag(ApexWarrior.FLAG_RECRUITABLE));
  }

  private onBuy(e: PointerEvt): void {
    const { dataSource: partner } = this;
    e.stopPropagation();
    if (partner?.recruited) TipsView.showAlert('夥伴已招募！');
    else if (partner) Dispatcher.dispatch(this, 'BUY_WARRIOR', partner);
  }
}
