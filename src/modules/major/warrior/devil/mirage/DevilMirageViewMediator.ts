import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Notice } from '@/core/mvc';
import { CommonRuleView, TipsView } from '@/core/ui';
import { chance, clock, middleOf, Point } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { MirageResult } from '@/model/meta/devil/DevilMirage';
import type { DevilMirageItem } from '@/model/meta/devil/DevilMirageItem';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { DevilService } from '@/model/service/common/devil/DevilService';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopupMediator, screens } from '@/view';
import { DevilMirageAwardReceiveCmd, DevilMirageHighOpenCmd } from '../../../commands';
import { DevilSetChildView } from '../DevilSetChildView';
import { type DevilMirageView, LAMP_FLOOR } from './DevilMirageView';

const RULE = 2804;
/** From a find to the next floor, and from there to the next find. */
const STEP_MS = 400;
const SPARKS = 30;
const lastType = () => `${GameData.profile.id}LOCAL_DEVIL_MIRAGE_TYPE`;

export class DevilMirageViewMediator extends AbstractPopupMediator<DevilMirageView> {
  /** What the player is looking at. He moves on when he has seen it. */
  private result: MirageResult | null = null;
  private auto = false;
  /** A popup lies over the tower. Exploring by itself waits for its end. */
  private isCovered = false;
  private readonly service = this.getService(DevilService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    GameData.devilMirageData.showsMirage = true;
    view.on('E_EXPLORE', this, this.onExplore);
    view.on('TAB_SELECTED', this, ({ data }) => this.selectType(data));
    view.autoBtn.on('click', this, this.onAuto);
    view.activeBtn.on('click', this, this.onActive);
    view.awardBtn.on('click', this, () => {
      this.isCovered = true;
      DevilMirageAwardReceiveCmd.start();
    });
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.selectType(this.firstType);
    this.service.checkFirstEnter();
  }

  override preLoadAssets(): void {
    super.preLoadAssets();
    for (const key of ['devil_mirage_explore', 'devil_mirage_refresh']) AssetsUtil.preLoadEffect(key);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DEVIL_MIRAGE_RESULT', this.showResult);
    this.onNotify('DEVIL_MIRAGE_ACTIVE', this.onLifted);
    this.onNotify('DEVIL_MIRAGE_TYPE_DATA', this.forgetResult);
    this.onNotify('DEVIL_MIRAGE_TIP_REFRESH', () => this.view.drawTips());
    this.onNotify('DEVIL_MIRAGE_HIGH_ENTERED', () => DevilMirageHighOpenCmd.start(2));
    this.onNotify('DEVIL_MIRAGE_XIAN_ENTERED', () => DevilMirageHighOpenCmd.start(3));
    this.onNotify('DEVIL_MIRAGE_HIGH_OPEN_VIEW_CLOSE', this.celebrate);
    this.onNotify('XUYU_MIRAGE_CLOSE_AWARD_VIEW', this.onClosePopup);
    this.onNotify('ACHIEVE_QUESTS_VIEW_OPEN', () => this.setAuto(false));
    this.onNotify('REQUEST_REFUSED', ({ data: { object } }: Notice<'REQUEST_REFUSED'>) => {
      if (object === 'devilRO') this.setAuto(false);
    });
  }

  override onRemove(): void {
    const { devilMirageData } = GameData;
    GameData.setLocalValue(lastType(), this.view.currType);
    TipsView.hideGuideTip();
    devilMirageData.showsMirage = false;
    this.apply();
    super.onRemove();
  }

  /** The one that showed last, as far as it is open still. */
  private get firstType(): number {
    const { featureData, devilMirageData } = GameData;
    const isOpen = [
      true,
      featureData.isFeatureOpen(FeatureId.DEVIL_DEEP_MIRAGE),
      featureData.isFeatureOpen(FeatureId.DEVIL_XIAN_MIRAGE),
    ];
    const wanted = Math.min(GameData.getLocalNumber(lastType()), devilMirageData.deepestType);
    return isOpen.lastIndexOf(true, Math.max(0, wanted - 1)) + 1;
  }

  private selectType(type: number): void {
    const { view } = this;
    const { devilMirageData } = GameData;
    if (type === view.currType) return;
    const tier = type - 2;
    if (!devilMirageData.hasWornEnough(tier)) {
      TipsView.showAlert(devilMirageData.getLockDesc(tier));
      return;
    }
    TipsView.hideGuideTip();
    this.setAuto(false);
    this.apply();
    view.selectType(type);
  }

  private onExplore(cell: DevilMirageItem): void {
    if (cell.floor.currentFloor) this.explore(cell);
    else TipsView.showAlert('只能探索當前層');
  }

  private explore(cell: DevilMirageItem): void {
    if (this.service.isMoving || this.result) return;
    const { floor } = cell;
    const { consume } = floor.getTemplate();
    if (consume && !GameUtil.checkItemConsume(consume, true, true)) {
      this.setAuto(false);
      return;
    }
    TipsView.hideGuideTip();
    this.service.exploreMirage(floor.mirage.type, floor.floor, cell.position);
  }

  private showResult({ data: result }: Notice<'DEVIL_MIRAGE_RESULT'>): void {
    const { view } = this;
    const { type, oldFloorId, position, awardItem } = result;
    const mirage = GameData.devilMirageData.devilMirageMap[type];
    if (type !== view.currType) {
      mirage.refreshMirage(result);
      if (awardItem) TipsView.showItemTip(awardItem.id, `+${awardItem.num}`);
      // Whoever has switched it on meanwhile waits for this answer.
      this.exploreSoon();
      return;
    }
    this.result = result;
    const cell = mirage.getMirageFloor(oldFloorId)?.getMirageItem(position);
    if (awardItem && cell) view.refreshResult(AwardItem.create(awardItem), cell, this.bagPlace);
    clock.once(this, SpeedUtil.transformTime(STEP_MS), this, this.moveOn);
  }

  /** The player has seen what was there. */
  private moveOn(): void {
    if (!this.result) return;
    const { view } = this;
    if (this.result.awardItem) {
      TipsView.showEffect('devil_mirage_refresh', view.tower, view.tower.width / 2, view.tower.height / 2 + 20);
    }
    this.apply();
    this.exploreSoon();
  }

  /** The way up has taken the place of a step. */
  private onLifted(): void {
    TipsView.showAlert('已直達4層！');
    this.exploreSoon();
  }

  private exploreSoon(): void {
    if (this.auto) clock.once(this, SpeedUtil.transformTime(STEP_MS), this, this.autoExplore);
  }

  private apply(): void {
    const { result } = this;
    this.result = null;
    if (!result) return;
    GameData.devilMirageData.devilMirageMap[result.type].refreshMirage(result);
    GameData.devilMirageData.update();
  }

  /** The server has told anew where the player stands. */
  private forgetResult(): void {
    this.result = null;
    this.setAuto(false);
  }

  private onAuto(): void {
    const isOn = !this.auto;
    this.setAuto(isOn);
    if (isOn) this.autoExplore(true);
  }

  private onClosePopup(): void {
    this.isCovered = false;
    this.autoExplore();
  }

  private autoExplore(isFirst = false): void {
    if (!this.auto || this.isCovered) return;
    const { currentFloor, isOnTop } = this.view.mirage;
    if (isOnTop) {
      const stopped = GameResource.fill('已達第{0}層，停止自動探索', currentFloor.getTemplate().floor);
      TipsView.showAlert(isFirst ? '已達最高層，請手動選擇當前層任意區域' : stopped);
      this.setAuto(false);
      this.pointAtTop();
      return;
    }
    const cells = currentFloor.mirageItemList;
    this.explore(cells[Math.floor(chance() * cells.length)]);
  }

  private pointAtTop(): void {
    const { tower, mirage } = this.view;
    const { consume } = mirage.currentFloor.getTemplate();
    const first = tower.windowOf(mirage.currentFloor.mirageItemList[0]);
    if (!first || TipsView.guideTipView || (consume && !GameUtil.checkItemConsume(consume))) return;
    TipsView.showGuideTip(first);
  }

  private setAuto(on: boolean): void {
    this.auto = on;
    this.view.isAuto = on;
  }

  private onActive(): void {
    const { mirage } = this.view;
    if (mirage.currentFloor.getTemplate().floor >= LAMP_FLOOR) {
      TipsView.showAlert('已在4層或更高');
      return;
    }
    const { fastConsume } = mirage.getDevilMirageTypeTemplate()!;
    if (this.service.isMoving || this.result) return;
    if (!fastConsume || GameUtil.checkItemConsume(fastConsume, true, true)) this.service.activeMirage(mirage.type);
  }

  /** Sparks fly from the news of a deeper mirage to its tab. */
  private celebrate({ data: type }: Notice<'DEVIL_MIRAGE_HIGH_OPEN_VIEW_CLOSE'>): void {
    const tab = this.view.tabList.getCell(type - 1);
    if (tab) {
      const goal = middleOf(tab);
      const burst = () => tab.destroyed || TipsView.showEffect('active_succ', tab, tab.width / 2, tab.height / 2);
      TipsView.showFlyEffect(null, goal, burst, null, { count: SPARKS });
    }
    this.service.checkFirstEnter();
  }

  /** The tab to which a full strip flies. */
  private get bagPlace(): Point {
    const frame = screens.containerOf(this)?.viewComponent;
    const tab =
      frame instanceof DevilSetChildView ? frame.getFeatureTab(frame.tabList, FeatureId.DEVIL_STONE_BAG) : null;
    return (tab ?? this.view).localToGlobal(new Point((tab ?? this.view).width / 2, 44));
  }
}
