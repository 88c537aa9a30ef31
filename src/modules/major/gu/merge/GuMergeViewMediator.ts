import { FANFARE } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, CommonRuleView, TipsView } from '@/core/ui';
import { askUnless, silencedToday } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import { Gu } from '@/model/meta/gu/Gu';
import { GuService } from '@/model/service/common/gu/GuService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import { GuMergeSelectAllCmd, GuMergeSelectCmd } from '../../commands';
import { PLACES, PRECIOUS } from './fastPick';
import { freeCards, type GuMergeView } from './GuMergeView';

const RULE = 7806;
const STAR_TIP = 'ALERT_TIP_GU_MERGE_STAR_TIP';

export class GuMergeViewMediator extends AbstractPopupMediator<GuMergeView> {
  private readonly service = this.getService(GuService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_PLACE', this, this.choose);
    view.fastAddBtn.on('click', this, this.onFastSelect);
    view.startBtn.on('click', this, this.onStart);
    view.mergeAllBtn.on('click', this, () => this.merging || GuMergeSelectAllCmd.start());
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    GameData.itemData.getItemPack(Gu.PACK).onUpdate(view, () => this.merging || view.refreshView());
    GameData.guData.furnaceShown = true;
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_MERGE_SUCC', this.onMerged);
  }

  override onReconnected(): void {
    this.view.refreshView();
  }

  override onRemove(): void {
    GameData.guData.furnaceShown = false;
    super.onRemove();
  }

  /** From the request until what has come of it is shown. */
  private get merging(): boolean {
    return this.view.isPlaying || this.service.isAsked('merge', null);
  }

  private choose(): void {
    const { view } = this;
    if (this.merging) return;
    const choose = (itemIds: number[]) => {
      if (this.removed || this.merging) return;
      view.itemIds = itemIds;
      view.refreshView();
    };
    GuMergeSelectCmd.start({ itemIds: view.itemIds, choose });
  }

  private onFastSelect(): void {
    if (!this.merging && !this.view.fastSelect(freeCards())) TipsView.showAlert('沒有可一鍵選擇的靈蠱');
  }

  private onStart(): void {
    const { chosen } = this.view;
    if (chosen.length < PLACES || this.merging) return;
    if (!chosen.some(({ template }) => template.color >= PRECIOUS)) {
      this.askAboutStars();
      return;
    }
    const text = '當前合成中包括<#g>高品質<#n>靈蠱，是否確認繼續合成？';
    const question = new AlertContext(text, () => this.askAboutStars(), null, 'center');
    AlertView.confirm(Object.assign(question, { title: '提示', singleton: true }));
  }

  /** A card of a gu that could still gain stars may be missed. */
  private askAboutStars(): void {
    const { chosen } = this.view;
    const names = chosen.flatMap(({ template }) =>
      GameData.guData.guMap[template.target]?.getNextStarTemp()
        ? GameResource.fill('<{0}>{1}<#n>', template.getHexColor(), template.name)
        : [],
    );
    if (!names.length) {
      this.merge();
      return;
    }
    const text = GameResource.fill('當前填入的{0}未達到滿星，是否確認繼續合成？', names.join('、'));
    const question = new AlertContext(text, () => this.merge(), null, 'center');
    askUnless(silencedToday(STAR_TIP), Object.assign(question, { singleton: true }));
  }

  private merge(): void {
    const { itemIds } = this.view;
    if (!this.removed && itemIds.length === PLACES && !this.merging) this.service.merge(itemIds);
  }

  private onMerged({ data }: Notice<'GU_MERGE_SUCC'>): void {
    const awardList = AwardItem.generate(data);
    const isPrecious = awardList.some((award) => award.getTemplate().isGu && award.getTemplate().color >= PRECIOUS);
    // Nobody is left to see it after a logout.
    const show = () =>
      GameData.inited && AwardResultView.alert({ awardList, notMerge: true, sound: isPrecious ? FANFARE : 0 });
    this.view.showFlyEffect(awardList, show);
  }
}
