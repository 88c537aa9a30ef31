import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import { Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import type { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import { GameData } from '@/model/meta/GameData';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { FestivalDumplingService } from '@/model/service/activity/festival/FestivalDumplingService';
import { FestivalMoneyService } from '@/model/service/activity/festival/FestivalMoneyService';
import { FestivalWalkService } from '@/model/service/activity/festival/FestivalWalkService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { GuRumorService } from '@/model/service/common/gu/GuRumorService';
import { ItemUseService } from '@/model/service/common/item/ItemUseService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { GuRumorAlertCmd } from '@/modules/major/commands';
import { FestivalDumplingSelectCmd } from '../commands';
import { offerNearby } from './offerNearby';
import { ScenePart } from './ScenePart';

const WALK_RADIUS = 7202;
const WALK_MADE = 1;
/** Further from the marked spot the tracking ends. */
const TRACKING_REACH = 200;

declare module '@/core/mvc' {
  interface Notifications {
    /** The guest, and the dialogue with which he answers. */
    DUMPLING_SEND_COMPLETE: { pvePoint: number; targetId: number };
    DUMPLING_SEND_VIEW_CLOSE: undefined;
    FESTIVAL_WALK_EXPIRE: undefined;
  }
}

/** What other parts of the game put into the scene: tracking spots, rumours, walks and guests. */
export class SceneEvents extends ScenePart {
  private readonly story = this.getService(QuestsStoryService);

  override listNotify(): void {
    const { view } = this;
    view.on('EVENT_CLOSE', this, () => view.closeOffer('elfUseView'));
    view.on('FESTIVAL_WALK_CLICK', this, () => view.closeOffer('festivalWalkView'));
    this.hear('FESTIVAL_WALK_EXPIRE', () => view.closeOffer('festivalWalkView'));
    this.hear('DUMPLING_SEND_COMPLETE', ({ pvePoint, targetId }) => this.giveDumpling(pvePoint, targetId));
    this.hear('DUMPLING_SEND_VIEW_CLOSE', () => this.free());
  }

  /** What is offered where the hero stands comes and goes with his steps. */
  check(): void {
    this.checkTracking();
    this.checkWalk();
  }

  private distanceTo(x: number, y: number): number {
    return Astar.distance(this.hero!.x, this.hero!.y, x, y);
  }

  /** The hero stands where a tracking map has led him. */
  track(id: number): void {
    const items = this.getService(ItemUseService);
    const map = items.getElfTreasureItemById(id);
    this.getService(FeatureService).openFeature(FeatureId.SCENE);
    this.getService(QuestsPathService).stopPath();
    if (!map) return;
    TipsView.showBlackAlert('已到達圖中標記地點，開始探索吧');
    this.view.showElfUseView(map, () => items.exploreElfTreasure(map));
  }

  private checkTracking(): void {
    const shown = this.view.elfUseView?.item;
    if (!shown) return;
    const { pointX, pointY = 0 } = this.getService(ItemUseService).getElfTreasureItemById(shown.id)?.instance ?? {};
    if (pointX !== undefined && this.distanceTo(pointX, pointY) <= TRACKING_REACH) return;
    this.view.closeOffer('elfUseView');
    if (pointX !== undefined) TipsView.showBlackAlert('已停止尋蹤，可在背包中重新使用尋蹤圖');
  }

  /** The hero stands before somebody with a rumour: his way ends here, also when he hears none. */
  hearRumour(id: number): void {
    this.getService(QuestsPathService).stopPath();
    if (GameData.profile.getCd(CounterId.GU_RUMOR_SCROLLS).getValue() <= 0) {
      TipsView.showAlert('今日傳聞次數已用盡');
      return;
    }
    const rumour = GameData.guData.guRumorMap[id];
    if (!rumour) return;
    const [figure, hero, template] = [rumour.getRoleData(), this.hero!, rumour.getTemplate()];
    figure.dir = RoleTemplate.getDirection(hero.x, hero.y, figure.x, figure.y);
    figure.update();
    this.story.startDialogue(DialogueContext.create([template.randomDialogue()], () => GuRumorAlertCmd.start(rumour)));
    if (template.hide) Service.later(() => this.getService(GuRumorService).findGuRumor(id));
  }

  private checkWalk(): void {
    const { view } = this;
    if (!GameData.featureData.isFeatureOpen(FeatureId.FESTIVAL_WALK)) return;
    const walk = GameData.festivalData.walks.getAvailableWalks(view.scene!.templateId).find((one) => {
      const { x, y } = one.getTemplate().pos;
      return !one.hasFlag(WALK_MADE) && this.distanceTo(x, y) < ConstantTemplate.getIntValue(WALK_RADIUS);
    });
    offerNearby(view, 'festivalWalkView', walk, (one) => view.showFestivalWalkView(one, () => this.visit(one)));
  }

  private visit(walk: FestivalWalk): void {
    const { id, dramaId, dialogueId } = walk.getTemplate();
    const drama = GameData.profile.simpleData.finishDrama.includes(dramaId)
      ? null
      : GameConfig.getDramaTemplate(dramaId);
    this.getService(PveService).stopMove();
    if (drama && GameData.dramaData.checkDramaList([drama], this.screen.dramas.create())) return;
    const finish = () => Service.later(() => this.getService(FestivalWalkService).finishFestivalWalk(id));
    this.story.startDialogue(DialogueContext.create([dialogueId], finish));
  }

  offerDumpling(pointId: number): void {
    this.hold();
    FestivalDumplingSelectCmd.start(pointId);
  }

  private giveDumpling(pointId: number, answer: number): void {
    const give = () => Service.later(() => this.getService(FestivalDumplingService).receiveDumplingNpcAward(pointId));
    this.story.startDialogue(DialogueContext.create([answer], give));
    this.free();
  }

  /** Whoever has a red envelope hands it over after a few words. */
  askForMoney(point: PvePoint): void {
    const { dialogue } = GameData.festivalData.purse.festivalMoneyMap[point.id];
    const give = () => Service.later(() => this.getService(FestivalMoneyService).receiveFestivalMoney(point.id));
    this.story.startDialogue(DialogueContext.create([dialogue], give, { role: point }));
  }
}
