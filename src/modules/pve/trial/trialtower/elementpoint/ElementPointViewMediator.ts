import { RankStrip } from '@/component';
import { RuleId } from '@/conf/feature/RuleId';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { ElementPointTemplate } from '@/conf/trial/trial';
import type { Notice } from '@/core/mvc';
import { AwardResultView, CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { RankService } from '@/model/service/common/rank/RankService';
import { ElementPointService } from '@/model/service/pve/trial/ElementPointService';
import { RankTypeCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import { ElementAwardPreCmd, ElementPointAwardCmd } from '../../../commands';
import type { ElementPointView } from './ElementPointView';
import { ELEMENT_RANK } from './ElementRankPanelView';

const SEEN = 'TIPTIME_ELEMENT_POINT';

/** The result of a fight is known before it has played, so the page changes only when the player sees it again. */
export class ElementPointViewMediator extends AbstractPopupMediator<ElementPointView> {
  override hideTopChat = true;
  /** What lies in the box whose light still shines. */
  private awards: AwardItem[] | null = null;
  private readonly elements = this.getService(ElementPointService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.draw();
    view.on('E_ATTACK', this, ({ id }: ElementPointTemplate) => this.elements.attack(id));
    view.on(RankStrip.OPEN_RANK, this, () => RankTypeCmd.start(ELEMENT_RANK));
    view.boxBtn.on('click', this, this.onBox);
    view.awardBtn.on('click', this, () => ElementPointAwardCmd.start());
    view.previewBtn.on('click', this, () => ElementAwardPreCmd.start());
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RuleId.ELEMENT_TOWER));
    this.endReminder(SEEN, () => this.elements.checkElementPoint());
    this.getService(RankService).getRankList(ELEMENT_RANK);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ELEMENT_POINT_REFRESH', this.refresh);
    this.onNotify('FIGHT_END', this.refresh);
    this.onNotify('ELEMENT_POINT_SHOW_AWARD', this.openBox);
    this.onNotify('ELEMENT_POINT_AWARD_UPDATE', () => this.view.drawRed());
  }

  /** Whoever doesn't wait for the light sees the awards at once. */
  override onRemove(): void {
    this.showAwards();
    super.onRemove();
  }

  override onReconnected(): void {
    this.view.draw(false);
    this.getService(RankService).getRankList(ELEMENT_RANK);
  }

  private refresh(): void {
    if (!GameData.fightData.fight && !this.awards) this.view.draw(false);
  }

  private onBox(): void {
    const { currentTier } = GameData.elementPointData;
    this.elements.receivePassAward(currentTier);
  }

  /** The light, then the awards, then the guards of the next tier. */
  private openBox({ data: tier }: Notice<'ELEMENT_POINT_SHOW_AWARD'>): void {
    this.awards = tier.passAwardItems;
    this.view.drawBoxImg(tier, () => this.showAwards());
  }

  private showAwards(): void {
    const { awards } = this;
    this.awards = null;
    if (awards) AwardResultView.alert({ awardList: awards }, () => this.showNextTier());
  }

  private showNextTier(): void {
    if (this.removed) return;
    this.view.draw();
    this.getService(RankService).getRankList(ELEMENT_RANK);
  }
}
