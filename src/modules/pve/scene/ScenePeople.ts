/*
 * Finds who speaks to the player and carries the talk from its opening to what follows.
 * checkSpeakers and checkNoticed pass whoever they find to screen.walk. address tries a drama,
 * fishing water, hunting wood, the list of topics and a plain dialogue in that order, and the
 * first that applies ends it. A topic picked from the list comes back through NPC_OPTION_SELECT. A
 * finished dialogue is reported to its service before the path goes on, a choice is carried out or
 * the hero steps back.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { whenHere } from '@/core/mvc';
import { type Callback, Point, runCallback } from '@/engine';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import type { Quests } from '@/model/meta/quests/Quests';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { FishContestService } from '@/model/service/activity/contest/FishContestService';
import { HunterService } from '@/model/service/common/career/HunterService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveSurpriseService } from '@/model/service/pve/pve/PveSurpriseService';
import { CareerShopCmd, FarmSellCmd, FishGameCmd, FishSellCmd } from '@/modules/major/commands';
import { GameApp } from '@/view';
import { NpcOptionView } from './NpcOptionView';
import { NpcOptionViewMediator } from './NpcOptionViewMediator';
import { ScenePart } from './ScenePart';

/** Some people speak up to who comes near; then he steps back, so that they don't do it again at once. */
const SPEAKING_DISTANCE = 150;
const STEP_BACK = 120;
const SEE_DISTANCE = 300;

const SURPRISE_FIGHT = 29;
const TAKEOUT_FIGHT = 32;

/** Career shops: group and shop. */
const SHOPS: Record<string, [group: number, shop: number]> = {
  fishShopBuy: [15, 1501],
  huntShopBuy: [16, 1601],
  farmShopBuy: [19, 1901],
};
const FISH_SALE = 10030601;

/** The people of the scene, and what they have to say. */
export class ScenePeople extends ScenePart {
  private readonly quests = this.getService(QuestsService);

  override listNotify(): void {
    this.hear('NPC_OPTION_SELECT', ({ npcTemplateId, templateId, pathHandler }) =>
      this.onTopic(npcTemplateId, templateId, pathHandler),
    );
  }

  /** The player has been asked what he wants to talk about. */
  get isAsking(): boolean {
    return this.screen.hasMediator(NpcOptionViewMediator);
  }

  /** Some speak up by themselves when he comes by. */
  checkSpeakers(): void {
    // The caller has to make sure that there is a hero.
    const hero = this.hero!;
    // Only the first two points of the path count. Without a second one `to` is undefined, and a
    // hero who stands still is never taken for one who leaves.
    const [from, to] = hero.path ?? [];
    const speaker = this.view.scene?.pointList.find((point) => {
      const template = point.getTemplate();
      if (!point.available || !template.isNpc() || !template.spoceTrigger) return false;
      const distanceTo = (place: { x: number; y: number }) => Astar.distance(point.x, point.y, place.x, place.y);
      // Going from 60 to 140 away counts as leaving, so he can walk off from a speaker while he is
      // still within 150. This also keeps the step back from starting the same talk again.
      const isLeaving = !!to && distanceTo(from) < distanceTo(to);
      return distanceTo(hero) < SPEAKING_DISTANCE && !isLeaving;
    });
    if (!speaker || this.screen.isTold) return;
    this.getService(QuestsPathService).stopPath();
    this.screen.walk.meet(speaker.getTemplate());
  }

  /** Some lines of quests begin with whoever notices the player where he has stopped. */
  checkNoticed(): void {
    const hero = this.hero!;
    for (const entry of GameData.questsSeeInfoData.questsSeeInfoList) {
      const { passive, seeId } = entry.getSeeInfoQuestsTemplate();
      const quests = entry.getQuests();
      // Three things have to hold: the entry is of passive kind 2, its quest can be accepted now,
      // and that quest is the very one named by seeId.
      if (passive !== 2 || !quests?.isAcceptable() || quests.templateId !== seeId) continue;
      const [target] = quests.getTemplate().getNeedIds();
      const point = this.view.scene?.pointMap[target];
      // The distance is measured to the first needed point of the quest, even if somebody else
      // speaks in the end. At exactly 300 he is not noticed.
      if (!point || Astar.distance(point.x, point.y, hero.x, hero.y) >= SEE_DISTANCE) continue;
      const { acceptNpc } = quests.getTemplate();
      // A positive acceptNpc names who speaks. Otherwise it is the point itself.
      const template = acceptNpc > 0 ? GameConfig.getPvePointTemplate(acceptNpc) : point.getTemplate();
      if (template) this.screen.walk.meet(template);
    }
  }

  turnToEachOther(pointId: number): void {
    const { view, hero } = this;
    const figure = view.getPoint(pointId);
    if (!figure || !hero) return;
    const { point } = figure;
    // The point turns first, because the hero's direction is then derived from the one it ends up
    // with. Each figure is redrawn only if its direction has changed.
    if (point.turnTo(hero.x, hero.y)) figure.update(true, true);
    const { dir } = hero;
    hero.dir = RoleTemplate.REVERSE_DIR_MAP[point.dir];
    if (hero.dir !== dir) view.role!.update(true, true);
  }

  /** Talks to somebody about whatever he has to say, or does what he is there for. */
  address(npcTemplateId: number, pathHandler: Callback = null): void {
    const template = GameConfig.getPvePointTemplate(npcTemplateId);
    // The point is looked up in the scene that its template names, not in the one on view. An
    // unknown template falls back to key 0, and if no point is found there nothing happens.
    const point = GameData.pveData.pveSceneDic[template?.scene ?? 0]?.pointMap[npcTemplateId];
    if (!point) return;
    const dramas = point.getPointDrama(point.getTemplate().scene);
    // Once a drama has been taken up, the talk must not open over it.
    if (dramas.length && GameData.dramaData.checkDramaList(dramas, this.screen.dramas.create(npcTemplateId))) return;
    const water = GameData.careerData.fisherInfo.getGroundByPoint(npcTemplateId);
    if (water) {
      if (water.getTemplate().isContest()) whenHere(() => this.getService(FishContestService).enterTeamChannel());
      else FishGameCmd.start(water);
      return;
    }
    const wood = GameData.careerData.hunterInfo.getGroundByPoint(npcTemplateId);
    if (wood) {
      whenHere(() => this.getService(HunterService).openHuntGameView(wood));
      return;
    }
    if (point.getNPCQuestsId() > 0 || point.getFestivalDumplingDialogue() || point.hasFestivalMoney()) {
      // An older list of topics goes first, so that two never stand side by side.
      this.screen.removeMediatorByType(NpcOptionViewMediator);
      const figures = [this.view.role, this.view.getPoint(npcTemplateId)];
      // Measured anew at each call, since the figures may move. The larger y is the lower one on
      // the stage, and a missing figure counts as 0.
      const feet = () => Math.max(...figures.map((figure) => figure?.localToGlobal(new Point()).y ?? 0));
      const options = GameApp.getInstance().topLayer.addChild(new NpcOptionView(point, pathHandler, feet));
      this.screen.registerMediator(new NpcOptionViewMediator(options));
    } else this.talk(point, pathHandler);
  }

  /** The player has chosen what to talk about: a quest, a dumpling, or nothing in particular. */
  private onTopic(npcTemplateId: number, templateId: number, pathHandler: Callback): void {
    const { screen } = this;
    const point = this.view.scene?.pointMap[npcTemplateId];
    const quests = GameData.questsData.questsDic?.[templateId];
    if (!point) return;
    // The two special topics are told apart from quests by their templateId, so they are compared
    // before the quest found under that id is used.
    if (templateId === NpcOptionView.DUMPLING) screen.events.offerDumpling(npcTemplateId);
    else if (templateId === NpcOptionView.MONEY) screen.events.askForMoney(point);
    else if (quests) screen.quests.goOn(point.getTemplate(), quests, pathHandler);
    else this.talk(point, pathHandler);
  }

  private talk(point: PvePoint, pathHandler: Callback): void {
    const dialogue = point.getDialogue();
    // Without a dialogue nothing is started, and pathHandler is not run either.
    if (dialogue <= 0) return;
    const end = (context: DialogueContext) => this.onTalked(point.id, pathHandler, context);
    this.getService(QuestsStoryService).startDialogue(DialogueContext.create([dialogue], end, { role: point }));
  }

  private onTalked(npcTemplateId: number, pathHandler: Callback, context: DialogueContext): void {
    const template = GameConfig.getPvePointTemplate(npcTemplateId)!;
    const point = GameData.pveData.getPvePoint(npcTemplateId);
    if (point?.hasSurpriseDialogue())
      this.getService(PveSurpriseService).finishSurpriseDialogue(template.surprise, context);
    else this.getService(QuestsStoryService).finishNpcDialogue(npcTemplateId, context);
    // Just one of these happens. A waiting path comes before a choice made in the dialogue, and
    // the hero steps back only if neither is there.
    if (pathHandler) runCallback(pathHandler);
    else if (context.params) this.follow(context);
    else if (template.spoceTrigger) this.stepBack();
  }

  /** Does what the player has chosen in a dialogue. */
  follow(context: DialogueContext): void {
    // Callers must have checked params, as onTalked does. A missing pointId becomes 0, for which a
    // dialogue action takes the id of the speaking role instead.
    const { type, pointId = 0 } = context.params!;
    const quests: Quests | null = context.quests;
    const isTakeout = !!quests?.getTemplate().isInnTakeout();
    const { featureData, shopData } = GameData;
    const fight = (kind: number) =>
      this.getService(FightService).startFight(new FightParamsContext(kind, { targetId: pointId }));
    if (type === 'surpriseAttack') fight(SURPRISE_FIGHT);
    else if (type === 'dialogueAction')
      this.getService(PveSurpriseService).switchSurpriseDialogue(pointId || (context.role?.id ?? 0), context);
    else if (type === 'attack' && isTakeout) fight(TAKEOUT_FIGHT);
    else if (type === 'handTakeout' && quests) this.quests.hand(quests.templateId);
    else if (SHOPS[type]) {
      const [group, shop] = SHOPS[type];
      CareerShopCmd.start(new ShopGroupContext(shopData.shopGroupMap[group], shopData.getShop(shop)));
    } else if (type === 'fishShopSell' && featureData.isFeatureOpen(FISH_SALE)) FishSellCmd.start();
    else if (type === 'farmShopSell' && featureData.isFeatureOpen(FeatureId.FARMER)) FarmSellCmd.start();
  }

  private stepBack(): void {
    const { hero } = this;
    // The negative distance leads 120 against the direction he faces, away from the speaker. If
    // the map finds no path he stays.
    const path = hero && this.view.scene?.map?.findPathDirectionTo(hero.x, hero.y, hero.dir, -STEP_BACK);
    if (path) hero.setPath(path);
  }
}
