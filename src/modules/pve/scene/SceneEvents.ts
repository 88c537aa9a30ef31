import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { ProgressView, TipsView } from '@/core/ui';
import { type CircleTreasure, CircleTreasureContext, CircleTreasureData } from '@/model/meta/circle/CircleTreasureData';
import type { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import { GameData } from '@/model/meta/GameData';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { DramaContext } from '@/model/meta/pve/DramaContext';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { CommonActivityService } from '@/model/service/activity/CommonActivityService';
import { FestivalDumplingService } from '@/model/service/activity/festival/FestivalDumplingService';
import { FestivalMoneyService } from '@/model/service/activity/festival/FestivalMoneyService';
import { FestivalWalkService } from '@/model/service/activity/festival/FestivalWalkService';
import { GuService } from '@/model/service/common/gu/GuService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { CircleTreasureExploreCmd } from '@/modules/activity/commands';
import { GuRumorAlertCmd } from '@/modules/major/commands';
import { DateUtil } from '@/utils/DateUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { FestivalDumplingSelectCmd } from '../commands';
import { CompassButton } from './CompassButton';
import { SceneBoxes } from './SceneBoxes';

const [SCENE, FESTIVAL_WALK, TREASURE_HUNT] = [1001, 501823, 3100807];
const [RUMOURS_LEFT, DIGS_LEFT] = [2155, 2161];
const WALK_RADIUS = 7202;
const WALK_MADE = 1;
/** Further from the marked spot the tracking ends. */
const TRACKING_REACH = 200;
const DIG = { action: 102, ms: 2000 };
const DUMPLING = 'dumpling';

declare module '@/core/mvc' {
  interface Notifications {
    CIRCLE_TREASURE_OPEN_EXPLORE: undefined;
    CIRCLE_TREASURE_SHOW: undefined;
    /** The guest, and the dialogue with which he answers. */
    DUMPLING_SEND_COMPLETE: { pvePoint: number; targetId: number };
    DUMPLING_SEND_VIEW_CLOSE: undefined;
    FESTIVAL_WALK_EXPIRE: undefined;
  }
}

/** What other parts of the game put into the scene: tracking spots, rumours, walks, treasures and guests. */
export abstract class SceneEvents extends SceneBoxes {
  protected abstract createDrama(): DramaContext;

  override listNotify(): void {
    super.listNotify();
    const { view } = this;
    view.on('EVENT_CLOSE', this, () => view.closeOffer('elfUseView'));
    view.on('CIRCLE_TREASURE', this, () => view.closeOffer('circleTreasureView'));
    view.on('FESTIVAL_WALK_CLICK', this, () => view.closeOffer('festivalWalkView'));
    this.hear('FESTIVAL_WALK_EXPIRE', () => view.closeOffer('festivalWalkView'));
    this.hear('CIRCLE_TREASURE_SHOW', () => this.checkShowCircleTreasureUseView());
    this.hear('CIRCLE_TREASURE_OPEN_EXPLORE', () => this.openCircleTreasurePopup());
    this.hear('DUMPLING_SEND_COMPLETE', ({ pvePoint, targetId }) => this.setFestivalDumplingSend(pvePoint, targetId));
    this.hear('DUMPLING_SEND_VIEW_CLOSE', () => this.setFestivalDumplingUnlock());
  }

  override onRemove(): void {
    TipsView.deleteCircleTreasureUseView();
    GameData.pveData.festivalDumplingLock = false;
    super.onRemove();
  }

  private distanceTo(x: number, y: number): number {
    return Astar.distance(this.hero!.x, this.hero!.y, x, y);
  }

  protected checkElfTreasureClick(id: number): void {
    const items = this.getService(ItemService);
    const map = items.getElfTreasureItemById(id);
    this.profiles.openFeature(SCENE);
    this.quests.stopPath();
    if (!map) return;
    TipsView.showBlackAlert('已到達圖中標記地點，開始探索吧');
    this.view.showElfUseView(map, () => items.exploreElfTreasure(map));
  }

  protected checkElfUseView(): void {
    const shown = this.view.elfUseView?.item;
    if (!shown) return;
    const { pointX, pointY = 0 } = this.getService(ItemService).getElfTreasureItemById(shown.id)?.instance ?? {};
    if (pointX !== undefined && this.distanceTo(pointX, pointY) <= TRACKING_REACH) return;
    this.view.closeOffer('elfUseView');
    if (pointX !== undefined) TipsView.showBlackAlert('已停止尋蹤，可在背包中重新使用尋蹤圖');
  }

  protected checkGuRumorClick(id: number): void {
    if (GameData.profile.getCd(RUMOURS_LEFT).getValue() <= 0) {
      TipsView.showAlert('今日傳聞次數已用盡');
      return;
    }
    const rumour = GameData.guData.guRumorMap[id];
    if (!rumour) return;
    const [figure, hero, template] = [rumour.getRoleData(), this.hero!, rumour.getTemplate()];
    figure.dir = RoleTemplate.getDirection(hero.x, hero.y, figure.x, figure.y);
    figure.update();
    this.quests.stopPath();
    this.quests.startDialogue(DialogueContext.create([template.randomDialogue()], () => GuRumorAlertCmd.start(rumour)));
    if (template.hide) this.getService(GuService).findGuRumor(id);
  }

  protected checkFestivalWalk(): void {
    const { view } = this;
    if (!GameData.featureData.isFeatureOpen(FESTIVAL_WALK)) return;
    const walk = GameData.festivalData.walks.getAvailbleWalks(view.scene!.templateId).find((one) => {
      const { x, y } = one.getTemplate().pos;
      return !one.hasFlag(WALK_MADE) && this.distanceTo(x, y) < ConstantTemplate.getIntValue(WALK_RADIUS);
    });
    if (walk) view.showFestivalWalkView(walk, () => this.checkFestivalWalkDrama(walk));
    else if (view.festivalWalkView) {
      TipsView.showBlackAlert('已離開遊歷區域，請重新尋找遊歷點位置');
      view.closeOffer('festivalWalkView');
    }
  }

  private checkFestivalWalkDrama(walk: FestivalWalk): void {
    const { id, dramaId, dialogueId } = walk.getTemplate();
    const drama = GameData.profile.simpleData.finishDrama.includes(dramaId)
      ? null
      : GameConfig.getDramaTemplate(dramaId);
    this.pve.stopMove();
    if (drama && GameData.dramaData.checkDramaList([drama], this.createDrama())) return;
    const finish = () => this.getService(FestivalWalkService).finishFestivalWalk(id);
    this.quests.startDialogue(DialogueContext.create([dialogueId], finish));
  }

  private get treasures(): CircleTreasure[] {
    return GameData.circleTreasureData.getAvailableTreasures(this.view.scene!.templateId);
  }

  private get mayDig(): boolean {
    return GameData.profile.getCd(DIGS_LEFT).getValue() > 0;
  }

  /** How far the hero is from where it can be dug up. */
  private gapTo(treasure: CircleTreasure): number {
    return this.distanceTo(treasure.pointX, treasure.pointY) - treasure.getTypeTemplate().radius;
  }

  protected checkShowCircleTreasureUseView(): void {
    const { circleTreasureData: hunt, uiStatus } = GameData;
    if (this.isGone) return;
    hunt.showUseView = hunt.openUseAlert && this.treasures.length > 0;
    if (hunt.showUseView) {
      TipsView.circleTreasureUseView ??= this.view.addChild(new CompassButton());
      TipsView.changeCircleTreasureUseViewVisible(uiStatus.hideCircleTreasureFlag.visible);
    } else {
      TipsView.deleteCircleTreasureUseView();
      this.view.closeOffer('circleTreasureView');
    }
  }

  protected checkCircleTreasure(): void {
    const { view } = this;
    const { featureData, circleTreasureData } = GameData;
    if (!circleTreasureData.showUseView || !featureData.isFeatureOpen(TREASURE_HUNT) || !this.mayDig) return;
    const treasure = this.treasures.find((one) => this.gapTo(one) < 0);
    if (treasure) view.showCircleTreasureView(treasure, () => this.circleTreasureProgress(treasure));
    else if (view.circleTreasureView) {
      TipsView.showBlackAlert('已離開寶藏區域，請使用羅盤重新查看寶藏位置');
      view.closeOffer('circleTreasureView');
    }
  }

  private circleTreasureProgress({ id }: CircleTreasure): void {
    const pick = () => this.getService(CommonActivityService).pickCircleTreasure(id);
    this.pve.stopMove();
    ProgressView.show(SpeedUtil.transformTime(DIG.ms), pick, this.view, DIG.action);
  }

  private openCircleTreasurePopup(): void {
    const { circleTreasureData: hunt } = GameData;
    if (this.isGone || !this.hero || !this.mayDig) return;
    const [nearest] = this.treasures.sort((a, b) => this.gapTo(a) - this.gapTo(b));
    if (this.view.circleTreasureView) TipsView.showBlackAlert('當前已發現寶藏，請先進行挖寶');
    else if (DateUtil.now() - hunt.lastUseTime <= CircleTreasureData.USE_TIME_LIMIT) TipsView.showAlert('使用頻率過快');
    else if (!nearest) {
      TipsView.showAlert('當前場景感應不到寶藏，前往其他場景繼續尋寶');
      this.profiles.openFeature(TREASURE_HUNT);
    } else {
      const { x, y } = this.hero;
      const bearing = ((Math.atan2(nearest.pointX - x, y - nearest.pointY) * 180) / Math.PI + 360) % 360;
      hunt.lastUseTime = DateUtil.now();
      CircleTreasureExploreCmd.start(new CircleTreasureContext(nearest, bearing, { x, y }));
    }
  }

  protected offerDumpling(pointId: number): void {
    GameData.pveData.festivalDumplingLock = true;
    this.lockOperate(DUMPLING);
    FestivalDumplingSelectCmd.start(pointId);
  }

  /** Whoever has a red envelope hands it over after a few words. */
  protected askForMoney(point: PvePoint): void {
    const { dialogue } = GameData.festivalData.purse.festivalMoneyMap[point.id];
    const give = () => this.getService(FestivalMoneyService).receiveFestivalMoney(point.id);
    this.quests.startDialogue(DialogueContext.create([dialogue], give, false, null, point));
  }

  private setFestivalDumplingSend(pointId: number, answer: number): void {
    const give = () => this.getService(FestivalDumplingService).receiveDumplingNpcAward(pointId);
    this.quests.startDialogue(DialogueContext.create([answer], give));
    this.setFestivalDumplingUnlock();
  }

  private setFestivalDumplingUnlock(): void {
    GameData.pveData.festivalDumplingLock = false;
    this.unlockOperate(DUMPLING);
  }
}
