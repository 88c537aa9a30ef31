import { FishGroundTemplate } from '@/conf/career/career';
import { fishPrice } from '@/conf/career/fishPrice';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { type Notice, Service } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { CareerType } from '@/model/meta/career/CareerData';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { FisherService } from '@/model/service/common/career/FisherService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { DialogueCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { FishBigAwardCmd, FisherGroundPhotoCmd, type FishGameCmd, FishPopupBagCmd } from '../../../commands';
import { askBelowLevel } from '../askBelowLevel';
import { STAY } from '../fishWords';
import { FishAwardAlert } from './FishAwardAlert';
import type { FishGameBaseView } from './FishGameBaseView';

const BASKET = 20;
/** Somebody wants to buy the catch. */
const BUYER_EVENT = 2;
const ROUND = ['startFish', 'catchFish', 'awardQuestsFish', 'catchBigFish', 'catchFishLose'];

/** What is asked about a line that is out. */
type Water = Pick<FisherService, 'catchFish' | 'catchBigFish' | 'catchFishLose'>;

/** Turns what the player does at the water into requests, and the answers into what the fisherman does. */
export class FishGameViewMediator<V extends FishGameBaseView = FishGameBaseView> extends AbstractFullPopupMediator<
  V,
  FishGameCmd
> {
  override hideActivityPrompt = true;
  override hideRes = true;
  override closeWhenDialogueCreate = false;

  /** What is shown when the rod is up: a catch, or why there is none. */
  protected award: { item: Item; isNew: boolean } | null = null;
  protected tip = '';

  private readonly fisher = this.getService(FisherService);
  /** Who answers for the catch, and under which name. */
  protected readonly water: Water = this.fisher;
  protected readonly remote: string = 'careerRO';

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.startBtn.on('click', this, this.startFish);
    view.photoBtn.on('click', this, this.openPhoto);
    view.bagBtn.on('click', this, this.openBag);
    view.groundBtn.on('click', this, this.onGround);
    view.on('E_BITE', this, this.catchFish);
    view.on('E_GAME_OVER', this, this.gameResult);
    view.on('E_AWARD', this, this.showAwardAlert);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FISH_START', () => this.view.waitBite());
    this.onNotify('FISH_GAME_START', () => this.view.startGame());
    this.onNotify('FISH_AWARD', this.showAward);
    this.onNotify('FISH_BITE_OVER', () => this.view.angler.miss());
    this.onNotify('FISH_CATCH_LOSE', this.gameOver);
    this.onNotify('FISHER_LEVEL_UP', () => this.view.onUpdate());
    this.onNotify('FISH_VIEW_CLOSE', () => this.removeMediator(this));
    // The buyer goes too when the player turns away from him: no cast is possible while he waits.
    this.onNotify('DIALOGUE_LEFT', () => (this.view.fishGround.eventBuyFish = 0));
    this.onNotify('REQUEST_REFUSED', this.onRefused);
  }

  override onRemove(): void {
    super.onRemove();
    GameData.careerData.fisherInfo.currentGroundId = 0;
  }

  /** The server has taken the line in. A catch that is known already is shown to its end. */
  override onReconnected(): void {
    GameData.careerData.fisherInfo.currentGroundId = this.view.fishGround.templateId;
    if (this.award || this.tip || !this.view.isStartFish) return;
    this.breakOff();
    TipsView.showAlert('連線中斷，釣線已收回');
  }

  protected openPhoto(): void {
    FisherGroundPhotoCmd.start(this.view.fishGround);
  }

  protected openBag(): void {
    FishPopupBagCmd.start(() => this.view.isStartFish);
  }

  protected startFish(): void {
    const { view } = this;
    const { fishGround, angler } = view;
    if (!angler.isReady || fishGround.eventBuyFish > 0 || view.isShowAdvance) return;
    const basket = GameData.itemData.getItemPack(BASKET);
    if (basket.itemCount >= basket.getSizeLimit()) TipsView.showAlert('魚簍已經裝不下更多魚了！');
    else if (GameData.careerData.fisherInfo.currentFishBiteTime > 0) this.catchFish();
    else if (!view.isStartFish) askBelowLevel(fishGround, '釣魚', () => this.confirmStartFish());
  }

  private confirmStartFish(): void {
    const { view } = this;
    if (this.removed || view.isStartFish) return;
    const { cost } = view;
    if (cost && GameData.profile.getCd(cost.cd).getValue() < cost.num) {
      TipsView.showAlert(cost.short);
      return;
    }
    view.cast();
    this.fisher.startFish(view.fishGround.templateId);
  }

  protected catchFish(): void {
    this.view.endWaitBite();
    this.view.changeStartBtn(false);
    const { id, kind, fishList } = this.view.fishGround.getTemplate();
    if (kind === FishGroundTemplate.QUESTS) this.fisher.awardQuestsFish(id, fishList[0]);
    else this.water.catchFish();
  }

  private gameResult(isWon: boolean): void {
    if (isWon) this.water.catchBigFish();
    else this.water.catchFishLose();
    this.view.changeStartBtn(false);
  }

  protected onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>): void {
    // What went down with the connection ends when there is a new one.
    if (Service.isConnected() && object === this.remote && ROUND.includes(method)) this.breakOff();
  }

  /** There is no answer to wait for any more. */
  private breakOff(): void {
    if (!this.view.isStartFish) return;
    GameData.careerData.fisherInfo.resetCurrentFishInfo();
    this.view.endGame();
  }

  private showAward({ data }: Notice<'FISH_AWARD'>): void {
    this.award = data;
    this.view.catchFish(AssetsUtil.getItemUrl(data.item.templateId));
  }

  private gameOver({ data }: Notice<'FISH_CATCH_LOSE'>): void {
    this.tip = data;
    this.view.catchFish();
  }

  protected showAwardAlert(): void {
    const { award, tip } = this;
    this.award = null;
    this.tip = '';
    if (!award) {
      TipsView.showAlert(tip);
      return;
    }
    const { item, isNew } = award;
    if (this.view.fishGround.getTemplate().kind === FishGroundTemplate.FESTIVAL) {
      AwardResultView.alert({ awardList: [{ id: item.templateId, num: 1 }] });
      return;
    }
    const { fishWeightInfo, currentLevel } = GameData.careerData.fisherInfo;
    const record = fishWeightInfo[item.getTemplate().target] ?? 0;
    if ((item.instance?.weight ?? 0) >= record) {
      FishBigAwardCmd.start({ item, isNew, handler: () => this.checkEvent(item) });
      return;
    }
    FishAwardAlert.showAlert(item, isNew);
    if (currentLevel !== GameData.careerData.getCareerByType(CareerType.FISHER)!.level) {
      TipsView.showTextTweenEffect('fish_upgrade');
      this.view.onUpdate();
    }
    this.checkEvent(item);
  }

  /** Something may have come of the catch: 龍魚仙境, or else a buyer. */
  private checkEvent(item: Item): void {
    if (this.removed) return;
    const { fishGround } = this.view;
    const { kind, pointId } = fishGround.getTemplate();
    if (kind === FishGroundTemplate.QUESTS) this.bringBack(pointId);
    else if (fishGround.isAdvanced) {
      // Nobody would answer the buyer, and no cast would be possible with him waiting.
      fishGround.eventBuyFish = 0;
      this.view.checkAdvanceEvent();
    } else if (fishGround.eventBuyFish > 0) this.offerSale(item);
  }

  /** Once the fish of a quest is caught, nothing keeps the player at its water. */
  private bringBack(pointId: number): void {
    const all = Object.values(GameData.questsData.questsDic ?? {});
    const done = all.find((quests) => {
      const template = quests.getTemplate();
      return quests.isCompassable() && template.needType === 'fishCount' && template.getNeedIds()[0] === pointId;
    });
    if (!done) return;
    this.removeMediator(this);
    this.getService(QuestsPathService).pathQuests(done.templateId);
  }

  private offerSale(item: Item): void {
    const { target, color, name } = item.getTemplate();
    const { price = 0 } = GameConfig.getFishTemplate(target) ?? {};
    const { dialogue } = GameConfig.getFishEventTemplate(BUYER_EVENT)!;
    const end = (context: DialogueContext) => this.finishEvent(context);
    const offer = `${fishPrice(price, item.instance?.weight ?? 0, true)}漁幣`;
    const fish = `<${ColorTemplate.getHexColorInBright(color)}>${name}<#n>`;
    const contextParams = [{ detailIndex: 0, leftParam: [fish, offer], rightParam: [] }];
    DialogueCmd.start(DialogueContext.create([dialogue], end, { contextParams }));
  }

  private finishEvent({ params }: DialogueContext): void {
    const { fishGround } = this.view;
    if (params?.type === 'fishSell') this.fisher.soldFishEvent(fishGround);
    fishGround.eventBuyFish = 0;
  }

  private onGround(): void {
    if (this.view.isStartFish) TipsView.showAlert(STAY);
    else this.getService(FeatureService).openFeature(FeatureId.FISHING_GROUNDS);
  }
}
