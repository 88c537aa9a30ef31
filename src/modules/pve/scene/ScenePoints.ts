/*
 * Turns taps, steps and the end of a walk into what the hero does at a point of the scene. A tap
 * or the automatic path sets a target on him; onRoleMove looks on the way for dramas, bubbles,
 * speakers and exits, and onRoleMoveEnd hands the target to reach. From there checkNpcClick leaves
 * through an exit, works on the quest that sent him, or lets meet choose by the kind of point.
 * Talks run through the quests service and come back in callbacks. An automatic path is stopped
 * before a new action starts, because a set pathType blocks exits and other people.
 */
import type { PointRoleView, RoleView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { PointType, type PvePointTemplate } from '@/conf/pve/pve';
import { GuideView, ProgressView, TipsView } from '@/core/ui';
import { type Callback, runCallback } from '@/engine';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { DramaContext } from '@/model/meta/pve/DramaContext';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { Quests } from '@/model/meta/quests/Quests';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { FishContestService } from '@/model/service/activity/FishContestService';
import { HunterService } from '@/model/service/common/career/HunterService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { DialogueCmd } from '@/modules/common/commands';
import { CareerShopCmd, FarmSellCmd, FishGameCmd, FishSellCmd } from '@/modules/major/commands';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { TextUtil } from '@/utils/TextUtil';
import { GameApp } from '@/view';
import { PathTarget } from '@/view/scene';
import { followMajorQuests } from './followMajorQuests';
import { NpcOptionView } from './NpcOptionView';
import { NpcOptionViewMediator } from './NpcOptionViewMediator';
import { BOX_GUIDE } from './SceneBoxes';
import { SceneEvents } from './SceneEvents';

/** Kinds of roles that the player walks up to. */
const PEOPLE = [5, 13, 15, 19, 20, 21, 25];

/** Bubbles are read from so near. */
const BUBBLE_DISTANCE = 700;
/**
 * The two kinds also mark a bubble that is already showing, so that checkBubble can find and clear
 * it after its cause has gone.
 */
const TAKEOUT_BUBBLE = 4;
const SURPRISE_BUBBLE = 5;
/** The side of a face in a bubble. */
const FACE = 72;

/** Some people speak up to who comes near; then he steps back, so that they don't do it again at once. */
const SPEAKING_DISTANCE = 150;
/**
 * Used negated, as a way against a direction.
 */
const STEP_BACK = 120;
const SEE_DISTANCE = 300;
/** A walk that ends further away is no walk into the exit. */
const EXIT_DISTANCE = 200;

const SURPRISE_FIGHT = 29;
const TAKEOUT_FIGHT = 32;

/** Career shops: group and shop. */
const SHOPS: Record<string, [group: number, shop: number]> = {
  fishShopBuy: [15, 1501],
  huntShopBuy: [16, 1601],
  farmShopBuy: [19, 1901],
};
/**
 * Passed to isFeatureOpen: while the feature is closed, choosing the sale does nothing.
 */
const FISH_SALE = 10030601;
const FARM_SALE = 10030603;

/** Taps on points, what happens on the player's way and at its end, and the people he meets. */
export abstract class ScenePoints extends SceneEvents {
  /** The exit whose scene the server has been asked for. */
  private leaving: PvePointTemplate | null = null;

  /** Fights a monster. */
  abstract attack(template: PvePointTemplate): void;
  /** Takes up NPCs that follow for fun. */
  abstract checkFollowEgg(): void;
  /** The player has come into the scene. */
  abstract moveToEnterEnd(): void;

  protected onPointClick(point: PvePoint): void {
    const { view, hero } = this;
    // A locked hero belongs to something else, such as a drama, so taps are dropped and not kept
    // for later.
    if (!hero || hero.locked || !point.available) return;
    // What he was doing by himself ends before the new way is set. The stored end of a longer path
    // is forgotten too, or onRoleMoveEnd could lead him on to it.
    this.quests.stopPath();
    ProgressView.stop();
    GameData.questsData.pathActualPoint = null;
    // pathGear is asked first, and only what it does not claim is treated as somebody to walk up
    // to.
    if (!view.findWay(point)) TipsView.showAlert('從這裡過不去');
    else if (!this.pathGear(point) && PEOPLE.includes(point.pointType)) view.pathNpc(point.id);
    // The point may no longer belong to the scene after the calls above, and then it is neither
    // followed nor logged.
    if (!view.scene?.pointMap[point.id]) return;
    // A guard can move, so while the hero is walking the view keeps the point itself as its target
    // and not just a place.
    if (point.isGuardPoint() && hero.path) view.pathTarget = point;
    this.logClick(point);
  }

  /** A tap on what lies here only for a while. */
  protected onFigureClick({ id, x, y, pointType }: RoleData): void {
    const { view, hero } = this;
    if (!hero || hero.locked) return;
    this.quests.stopPath();
    ProgressView.stop();
    // The role shown for a rumour has an id of its own. The search goes by that id, but the walk
    // gets the rumour's id, which checkGuRumorClick receives on arrival.
    const rumour = Object.values(GameData.guData.guRumorMap).find((one) => one.getRoleData().id === id);
    // Mines carry their id negated on the figure: a role with id -7 leads to mine 7.
    if (pointType === RoleData.TYPE_MINE) view.pathMine(-id);
    else if (pointType === RoleData.TYPE_SHINE) view.pathPlace(x, y, id, PathTarget.SHINE);
    else if (rumour) view.pathPlace(x, y, rumour.id, PathTarget.GU_RUMOUR);
  }

  private logClick({ pointType, id }: PvePoint): void {
    const template = GameConfig.getPvePointTemplate(id);
    // The first match wins: point type 20 or 21 logs 5 whatever its template says, then template
    // type 5 logs 6 and type 9 logs 7. With 0 nothing is logged.
    const type = pointType === 20 || pointType === 21 ? 5 : template?.type === 5 ? 6 : template?.type === 9 ? 7 : 0;
    if (type && template) this.profiles.logProfileClick(type, template.id, template.name);
  }

  /** A tap on the ground ends what the role did by itself. */
  protected onRoleMoveClick(): void {
    const { questsData } = GameData;
    ProgressView.stop();
    questsData.majorQuests?.clearGuideFlag();
    GuideView.check();
    // Only a path that serves a quest or leads to a point is stopped by a tap on the ground. Other
    // kinds of path stay set.
    if (questsData.pathQuests || questsData.pathType === 'point') this.quests.stopPath();
    TipsView.hideBlackAlertAlways();
    const template = this.view.scene?.getTemplate();
    if (template?.type === 1) this.profiles.logProfileClick(2, template.id, template.name);
  }

  /** The automatic path names somebody of the scene, a rumour, or the tracking map that shows a place in it. */
  protected onPvePathNpc(id: number): void {
    // If the id belongs to no tracking map, the empty object leaves pointX undefined, and the id
    // is taken for somebody in the scene. A pointX of 0 is still a place, hence the test for
    // undefined below.
    const { pointX, pointY = 0 } = this.getService(ItemService).getElfTreasureItemById(id)?.instance ?? {};
    const teller = GameData.questsData.pathType === 'guRumor' && GameData.guData.guRumorMap[id]?.getRoleData();
    if (teller) this.view.pathPlace(teller.x, teller.y, id, PathTarget.GU_RUMOUR);
    else if (pointX === undefined) this.view.pathNpc(id);
    else this.view.pathPlace(pointX, pointY, id, PathTarget.ELF_TREASURE);
  }

  protected onRoleMove(): void {
    // While a drama moves him, his steps must not set off anything of their own.
    if (!this.hero || this.hero.locked || this.hero.dramaMoving) return;
    this.checkFollowEgg();
    // A locked path holds back everything on the way except the follow check above and the exits
    // below.
    if (!GameData.questsData.isPathLock()) {
      this.checkDrama();
      this.checkElfUseView();
      this.checkCircleTreasure();
      this.checkFestivalWalk();
      this.checkBubble();
      this.checkFootSwitch();
      // One of the checks above, a drama for instance, may have locked him. Nobody should speak up
      // then.
      if (this.hero.locked) return;
      this.checkScopeNpcDialogue();
    }
    // An exit would tear him out of a talk that is still going on.
    if (!this.isTold) this.checkEntry();
  }

  /** Starts the drama that waits where the player is. */
  checkDrama(): boolean {
    const { view, hero } = this;
    const { scene } = view;
    const { dramaData, questsData } = GameData;
    if (!scene || !hero || hero.locked || questsData.isPathLock()) return false;
    // A radius of 0 or less means the whole scene. With radius 100 the drama starts at a distance
    // of 100, but not at 101.
    const near = dramaData
      .getDramaList(scene.templateId)
      .filter(({ radius, x, y }) => radius <= 0 || Astar.distance(x, y, hero.x, hero.y) <= radius);
    // The path is stopped only after a drama has really been taken up, so a list that leads to
    // nothing leaves his walk alone.
    if (!near.length || !dramaData.checkDramaList(near, this.createDrama())) return false;
    this.quests.stopPath(false, true);
    GuideView.check();
    return true;
  }

  protected override createDrama(npcId = 0): DramaContext {
    // The callback uses the context it is passed to. That works because it runs after the
    // constructor has returned and the constant is set.
    const context = new DramaContext(() => this.finishDrama(context));
    context.scene = this.view.scene;
    context.mapView = this.view;
    context.npcId = npcId;
    return context;
  }

  finishDrama(context: DramaContext): void {
    const { template, npcId, startPos } = context;
    // Only a template marked with lineDrama goes on to its nextDrama. Any other ends here.
    const next = template?.lineDrama ? GameConfig.getDramaTemplate(template.nextDrama) : null;
    const line = this.createDrama(npcId).follow(context);
    // If the next drama takes over, the method returns early, and quests.finishDrama waits until a
    // drama ends that has none to follow it.
    if (next && GameData.dramaData.isDue(next, line)) {
      this.notify('DRAMA_FINISHED');
      if (GameData.dramaData.checkDramaList([next], line)) return;
    }
    this.quests.finishDrama(context);
    if (this.isGone || !startPos || !this.hero) return;
    // The path runs from where he stood when the drama began to where it has left him, and is
    // given to the service, not to the hero, who is there already.
    const path = this.view.scene!.map?.findPath(startPos.x, startPos.y, this.hero.x, this.hero.y);
    if (path) this.pve.move(path);
  }

  /** What people say or think when the player is near. `changed`: the surprise that has just changed. */
  checkBubble(changed = 0): void {
    const { view, hero } = this;
    if (!hero) return;
    for (const point of view.scene?.pointList ?? []) {
      const figure = view.getPoint(point.id);
      if (!figure) continue;
      // The kind of the bubble now showing is read as well. A point whose quest or surprise is
      // gone still enters its branch that way, and its old bubble is cleared.
      const kind = point.bubbleData?.dialogueType;
      const { surprise } = point.getTemplate();
      const quest = GameConfig.getQuestsTemplate(point.getNPCQuestsId());
      const isNear = Astar.distance(point.x, point.y, hero.x, hero.y) < BUBBLE_DISTANCE;
      if (quest?.isInnTakeout() || kind === TAKEOUT_BUBBLE) {
        const order = GameData.innData.getAcceptedQuestsInnTakeout();
        // The face appears only over the point whose quest belongs to the accepted order, and only
        // when the hero is less than 700 away. Otherwise the text stays empty.
        const isOrdered = isNear && !!order && order.getQuests()?.templateId === quest?.id;
        const face = isOrdered && AssetsUtil.getRoleHeadUrl(order.getFaceTemplate().assets);
        this.drawBubble(figure, face ? TextUtil.createImageText(face, '', FACE, FACE) : '', TAKEOUT_BUBBLE);
      } else if (surprise || kind === SURPRISE_BUBBLE) {
        const text = isNear && point.hasSurprise() ? point.getRandomBubble() : '';
        // The bubble is forced only for the surprise that has just changed. With the default 0 no
        // point is forced, as a surprise of 0 is ruled out first.
        this.drawBubble(figure, text, SURPRISE_BUBBLE, !!surprise && changed === surprise);
      }
    }
  }

  private drawBubble(figure: PointRoleView, text: string, kind: number, force = false): void {
    // An empty text is the sign to take the bubble away.
    if (text) figure.drawSceneDialogues(0, text, kind, force);
    else figure.clearBubble();
  }

  /** People who speak up by themselves. */
  checkScopeNpcDialogue(): void {
    const hero = this.hero!;
    // A path with fewer than two points leaves `to` undefined, and the hero then counts as
    // staying.
    const [from, to] = hero.path ?? [];
    const speaker = this.view.scene?.pointList.find((point) => {
      const template = point.getTemplate();
      if (!point.available || !template.isNpc() || !template.spoceTrigger) return false;
      const distanceTo = (place: { x: number; y: number }) => Astar.distance(point.x, point.y, place.x, place.y);
      // From 100 to 180 away is leaving, from 180 to 100 is coming. Without this a speaker would
      // stop him again as he walks off.
      const isLeaving = !!to && distanceTo(from) < distanceTo(to);
      return distanceTo(hero) < SPEAKING_DISTANCE && !isLeaving;
    });
    if (!speaker || this.isTold) return;
    // This has to come first: while a pathType is set, checkNpcClick turns away everybody but the
    // path's own target.
    this.quests.stopPath();
    this.checkNpcClick(speaker.getTemplate());
  }

  /** Lines of quests whose person notices the player. */
  checkSeeQuests(): void {
    const hero = this.hero!;
    for (const entry of GameData.questsSeeInfoData.questsSeeInfoList) {
      const { passive, seeId } = entry.getSeeInfoQuestsTemplate();
      const quests = entry.getQuests();
      // The entry must be of passive kind 2, and its quest acceptable and the same as the one
      // named by seeId.
      if (passive !== 2 || !quests?.isAcceptable() || quests.templateId !== seeId) continue;
      const [target] = quests.getTemplate().getNeedIds();
      const point = this.view.scene?.pointMap[target];
      if (!point || Astar.distance(point.x, point.y, hero.x, hero.y) >= SEE_DISTANCE) continue;
      const { acceptNpc } = quests.getTemplate();
      // Nearness was judged by the first needed point, but a positive acceptNpc puts somebody else
      // in its place for the talk.
      const template = acceptNpc > 0 ? GameConfig.getPvePointTemplate(acceptNpc) : point.getTemplate();
      if (template) this.checkNpcClick(template);
    }
  }

  /** Who walks towards an exit in its reach leaves through it. */
  checkEntry(): void {
    const { view, hero } = this;
    // Whoever has a target or follows an automatic path may cross an exit without being drawn into
    // it.
    if (!hero || hero.pathTarget > 0 || GameData.questsData.pathType) return;
    // Without a path there is no end, and the distance test is passed over: a hero who stands in
    // an exit is judged by his place and angle alone.
    const end = hero.path?.at(-1);
    for (const entry of view.scene?.entryList ?? []) {
      if (!entry.available || view.getPoint(entry.id)?.body?.singleDir) continue;
      if (end && Astar.distance(end.x, end.y, entry.x, entry.y) > EXIT_DISTANCE) continue;
      if (!entry.getEntryPolygon().isIn(hero)) continue;
      const range = RoleTemplate.ROLE_ANGLE_RANGE[entry.dir];
      if (!range) continue;
      const { from, to } = range;
      const { angle } = hero;
      // A range may run across zero. With from 300 and to 60, the angles 350 and 20 fit and 180
      // does not; with from 60 and to 120 only what lies between fits. The bounds themselves are
      // left out.
      if (from > to ? angle > from || angle < to : angle > from && angle < to) view.pathNpc(entry.id);
      // The first exit whose area holds him decides, even if he faces the wrong way. Later ones
      // are not tried.
      return;
    }
  }

  protected onRoleMoveEnd(role: RoleView): void {
    const { questsData } = GameData;
    const hero = role.roleData!;
    // The flag marks the end of one leg of a longer path, not of the whole way.
    const isLeg = hero.hasFlag(RoleData.FLAG_LEG);
    if (hero.dramaMoving) return;
    if (hero.speedable && !SpeedUtil.roleSpeedEnable) hero.removeSpeedStatus();
    // The sign of the automatic path stays only between two legs with a known end, so that it does
    // not flicker at each joint.
    if (!isLeg || !questsData.pathActualPoint) TipsView.removeLoopEffect('auto_path');
    // The walk into the scene ends here as well. It has no target to reach and is finished
    // separately, before anything else is looked at.
    if (this.view.context.targetPos) {
      this.moveToEnterEnd();
      return;
    }
    if (hero.locked) {
      if (!isLeg) this.quests.stopPath();
      return;
    }
    if (isLeg) {
      // Cleared before the next leg is set, or the last stretch would be taken for a leg again.
      hero.removeFlag(RoleData.FLAG_LEG);
      const { pathActualPoint: end } = questsData;
      // With a stored end he goes on to it. Without one the quests service is asked for the next
      // part of the path.
      if (end) this.view.pathPointTo(end.x, end.y, false);
      else this.quests.checkPath();
      return;
    }
    questsData.pathActualPoint = null;
    this.reach(hero);
    this.checkShowCircleTreasureUseView();
  }

  private reach(hero: RoleData): void {
    const { scene } = this.view;
    // Both are copied before they are set to 0, since the choice below still needs them.
    const { pathTarget: target, pathTargetType: type } = hero;
    // What has been reached is no target any more: the next step may lead into an exit.
    hero.pathTarget = hero.pathTargetType = 0;
    this.view.pathTarget = null;
    // Numbers alone do not say what a target is: the same id can be a point, a dialogue, a gear or
    // a mine, and the type picks the lookup.
    if (type === PathTarget.POINT) {
      const template = GameConfig.getPvePointTemplate(target);
      if (template) this.checkNpcClick(template);
    } else if (type === PathTarget.DIALOGUE) {
      if (GameConfig.getDialogueTemplate(target)) DialogueCmd.start(DialogueContext.create([target]));
    } else if (type === PathTarget.SHINE) this.pve.receiveShine(target);
    else if (type === PathTarget.GEAR) this.checkGear(hero, scene?.gearList[target]);
    else if (type === PathTarget.GEAR_TO_FACE) this.checkGearDir(hero, scene?.gearList[target]);
    else if (type === PathTarget.ELF_TREASURE) this.checkElfTreasureClick(target);
    else if (type === PathTarget.GEAR_TO_OPEN) this.changeGearOnOff(scene!.pointMap[target]);
    else if (type === PathTarget.TRANSPORT) this.checkTransport(scene?.transportMap[target]);
    else if (type === PathTarget.MINE) this.checkMineClick(GameData.openWeaponData.mineObject?.[target]);
    else if (type === PathTarget.GU_RUMOUR) this.checkGuRumorClick(target);
    else {
      // He walked to a bare place, so only now do exits and people who notice him get their turn.
      this.checkEntry();
      this.checkSeeQuests();
    }
  }

  /** The player stands before somebody, or in an exit. */
  protected checkNpcClick(template: PvePointTemplate): void {
    // A talk or an open list of topics comes first. A second meeting is dropped, not queued.
    if (this.isTold || this.hasMediator(NpcOptionViewMediator)) return;
    // Exits are dealt with before the quest path is looked at, because a path may lead through
    // them on its way to a target in another scene.
    if (template.isEntry()) {
      this.leave(template);
      return;
    }
    const { questsData } = GameData;
    // Read before stopPath below, which ends the path they belong to. The target may be one id or
    // a list, of which the last counts: both 9 and [4, 9] give 9.
    const { pathQuests, pathHandler, pathTarget } = questsData;
    // A quest has sent him elsewhere since he set out: a talk would go along into the next scene.
    if (questsData.pathType && [pathTarget].flat().at(-1) !== template.id) return;
    this.turnToEachOther(template.id);
    if (questsData.pathType) {
      // With a path still set no exit works, and whatever starts now would be stopped with it.
      this.quests.stopPath();
      if (pathQuests) this.checkPointQuests(template, pathQuests, pathHandler);
      else this.checkPointClick(template.id, pathHandler);
    } else this.meet(template);
  }

  /** The player has come by himself. */
  private meet(template: PvePointTemplate): void {
    const { id, type, dialogues, surprise } = template;
    const quests = this.findGathering(id);
    // The order decides where several fit. A fight comes before a box, a box before a quest that
    // gathers here, and a gathered thing with a surprise is collected at once even if it also has
    // dialogues. Whatever is left is talked to.
    if (template.isPoint()) this.attack(template);
    else if (template.isBranchPoint()) this.pve.attackBranchQuests(template);
    else if (type === PointType.BOX) this.openScaneBox(template);
    else if (type === PointType.PUSH_BOX) this.checkPushBox(template);
    else if (quests) this.attackPoint(template, quests);
    else if (type === PointType.GATHERED && surprise > 0) this.startCollect(template);
    else if (type === PointType.GATHERED && dialogues.length) this.breakThing(template);
    else this.checkPointClick(id, null);
  }

  protected turnToEachOther(pointId: number): void {
    const { view, hero } = this;
    const figure = view.getPoint(pointId);
    if (!figure || !hero) return;
    const { point } = figure;
    // The point turns first, as the hero takes the reverse of the direction it ends up with.
    if (point.turnTo(hero.x, hero.y)) figure.update(true, true);
    const { dir } = hero;
    hero.dir = RoleTemplate.REVERSE_DIR_MAP[point.dir];
    if (hero.dir !== dir) view.role!.update(true, true);
  }

  /** Asks for the scene behind an exit, once until the server has answered. */
  private leave(template: PvePointTemplate): void {
    const behind = template.getPre();
    // An exit with nothing behind it does nothing. While a request is open, further steps in the
    // exit must not send another.
    if (!behind || this.leaving) return;
    // A positive id means that the exit is locked for the player and gives the words to tell him
    // so. The server is not asked at all then.
    const dialogue = GameData.profile.simpleData.getEntryLockedDialogue(template.id);
    if (dialogue > 0) this.entryBackMove(template, dialogue);
    else if (this.pve.enter(behind.scene, behind.id)) this.leaving = template;
    else this.entryBackMove(template, 0);
  }

  /** The server lets nobody through. */
  protected onEnterRefused(): void {
    // Copied before it is cleared, so that the exit can be tried again while the hero is still
    // being led out of this one.
    const { leaving } = this;
    this.leaving = null;
    if (leaving && !this.isGone) this.entryBackMove(leaving, 0);
  }

  protected forgetLeaving(): void {
    // Drops the open request without leading the hero back, unlike onEnterRefused.
    this.leaving = null;
  }

  /** Leads the player out of an exit that he may not take, and tells him why. */
  protected entryBackMove(template: PvePointTemplate, dialogueId: number): void {
    const map = this.view.scene?.map;
    const { x, y, dir, entryRadius } = template;
    // The path starts at the exit itself, not at the hero. An exit with a radius has its own place
    // to return to; any other leads 120 against its direction.
    const path =
      entryRadius > 0
        ? map?.findPath(x, y, template.getOffsetExtraX(), template.getOffsetExtraY())
        : map?.findPathDirectionTo(x, y, dir, -STEP_BACK);
    this.quests.stopPath(false);
    if (!path) return;
    // The dialogue travels as the target of the walk, so reach starts it when he has stepped out.
    // With id 0 the type is 0 too, and he just walks.
    this.hero?.setPath(path, null, dialogueId, dialogueId > 0 ? PathTarget.DIALOGUE : 0);
  }

  /** What a quest wants from somebody or something, whose place the player has reached. */
  checkPointQuests(template: PvePointTemplate, quests: Quests, pathHandler: Callback = null): void {
    const quest = quests.getTemplate();
    const { needType, acceptDialogue, handNpc, handDialogue } = quest;
    // The status decides: an acceptable quest is offered, an accepted one is worked on, and a
    // compassable one is handed in. In any other status nothing happens.
    if (quests.status === Quests.STATUS_ACCEPTABLE) {
      const accept = (context?: DialogueContext) => this.acceptQuests(quests, pathHandler, context);
      this.say(acceptDialogue, accept, false, quests);
    } else if (quests.status === Quests.STATUS_ACCEPTED) this.workOn(template, quests, pathHandler);
    else if (quests.status === Quests.STATUS_COMPASSABLE) {
      const hand = (context?: DialogueContext) => this.handQuests(quests, pathHandler, context);
      // A quest about talking to somebody is handed in to its first needed id, any other to its
      // handNpc.
      const isHere = template.id === (needType === 'npc' ? quest.getNeedIds()[0] : handNpc);
      if (!isHere) {
        // With nobody to hand it to, it is handed in on the spot and without a dialogue. If there
        // is somebody, but not here, nothing happens.
        if (needType !== 'npc' && handNpc <= 0) hand();
      } else if (needType === 'handItemList' && !quests.hasHandItems()) this.workOn(template, quests, pathHandler);
      else this.say(handDialogue, hand, true, quests);
    }
  }

  private workOn(template: PvePointTemplate, quests: Quests, pathHandler: Callback): void {
    const { acceptNpc, acceptedDialogue, needType } = quests.getTemplate();
    // Back at the one who gave the quest he hears the task again. Anywhere else, or if there are
    // no such words, the point counts as a goal.
    if (template.id === acceptNpc && acceptedDialogue > 0) {
      this.say(acceptedDialogue, () => this.finishDialogueCheckAccate(pathHandler), true, quests);
    } else this.attackPoint(template, quests, pathHandler);
    // The guide to the box follows in both cases above, as neither branch returns.
    if (needType !== 'sceneBox') return;
    GuideView.pathGuideTemplateId = BOX_GUIDE;
    GuideView.check(false);
  }

  /** Works for the goal of a quest at one of its points. */
  attackPoint(template: PvePointTemplate, quests: Quests, pathHandler: Callback = null): void {
    const { needType, targetDialogue, needParams } = quests.getTemplate();
    const needs = quests.getTemplate().getNeedIds();
    // For goals about one person only the first id counts. Reaching another point does nothing.
    const isFirst = needs[0] === template.id;
    switch (needType) {
      case 'npc':
        if (isFirst)
          this.say(targetDialogue, () => this.checkQuestsNpc(template.id, quests, pathHandler), true, quests);
        return;
      case 'npcAttack':
      case 'pvePointAttack':
        // The handler goes along with the fight request and is not run here.
        if (isFirst) this.pve.attackNpc(template.id, pathHandler);
        return;
      case 'takeout':
        if (isFirst)
          this.say(targetDialogue, (context) => context?.params && this.followChoice(context), false, quests);
        return;
      case 'pvePoint':
      case 'pvePointList':
      case 'limitTimePvePoint':
        // The id is not compared with the needs: the kind of the point alone chooses between the
        // two fights.
        if (template.isPoint()) this.attack(template);
        else if (template.isBranchPoint()) this.pve.attackBranchQuests(template);
        return;
      case 'sceneBox':
        if (needs.includes(template.id)) this.openScaneBox(template);
        return;
      case 'fishCount':
        if (isFirst) this.checkPointClick(template.id, pathHandler);
        return;
      case 'collect':
      case 'limitTimeCollect':
        // Both sides are made strings, because includes compares strictly: 12 and "12" would not
        // match otherwise.
        if (!needParams.map(String).includes(String(template.id))) return;
        // Only plain collecting breaks a thing first. The timed kind gathers at once, even where
        // the template has dialogues.
        if (needType === 'collect' && template.dialogues.length) {
          followMajorQuests();
          this.breakThing(template);
        } else this.startCollect(template);
    }
  }

  /** A thing that has to be broken first says so. One that lies in pieces already has only to be gathered. */
  private breakThing(template: PvePointTemplate): void {
    // If the figure is no longer on view, neither gathering nor breaking is started.
    const point = this.view.getPoint(template.id)?.point;
    if (point?.action === 'dead') this.startCollect(template);
    else if (point) this.offerBreak(template);
  }

  /** Says something first, if there is anything to say. */
  private say(dialogue: number, then: (context?: DialogueContext) => void, skippable: boolean, quests: Quests): void {
    // Without a dialogue `then` runs at once and gets no context, so every callback given here
    // must do without one.
    if (dialogue > 0) this.quests.startDialogue(DialogueContext.create([dialogue], then, skippable, quests));
    else then();
  }

  /** The player has heard the offer, and takes it unless he has chosen otherwise. */
  protected acceptQuests(quests: Quests, pathHandler: Callback, context?: DialogueContext): void {
    // On cancel the quest is not accepted, and the path handler is not run either, so the path
    // does not go on.
    if (context?.params?.type === 'cancel') return;
    this.quests.accept(quests.templateId, context);
    runCallback(pathHandler);
  }

  protected handQuests(quests: Quests, pathHandler: Callback, context?: DialogueContext): void {
    // The quest is handed in before the handler runs, since that may already lead on to the next
    // goal.
    this.quests.hand(quests.templateId, context);
    runCallback(pathHandler);
  }

  /** Whoever gave the quest has told again what to do: the player goes and does it. */
  protected finishDialogueCheckAccate(pathHandler: Callback): void {
    runCallback(pathHandler);
  }

  /** Has spoken to whom the quest is about. */
  protected checkQuestsNpc(pointId: number, quests: Quests, pathHandler: Callback): void {
    // The talk is reported under the quest's own needType before the path goes on.
    this.quests.clientCheck(quests.getTemplate().needType, [pointId]);
    runCallback(pathHandler);
  }

  /** Talks to somebody about whatever he has to say. */
  checkPointClick(npcTemplateId: number, pathHandler: Callback = null): void {
    const template = GameConfig.getPvePointTemplate(npcTemplateId);
    // Looked up in the scene of the template, with key 0 for an unknown one. No point there means
    // no talk.
    const point = GameData.pveData.pveSceneDic[template?.scene ?? 0]?.pointMap[npcTemplateId];
    if (!point) return;
    const dramas = point.getPointDrama(point.getTemplate().scene);
    // A drama tied to the point goes before everything else it offers, and once it is taken up
    // nothing more opens.
    if (dramas.length && GameData.dramaData.checkDramaList(dramas, this.createDrama(npcTemplateId))) return;
    const water = GameData.careerData.fisherInfo.getGroundByPoint(npcTemplateId);
    // Fishing and hunting grounds are points too. They open their game and return, so their topics
    // and dialogues are not reached from here.
    if (water) {
      if (water.getTemplate().isContest()) this.getService(FishContestService).enterTeamChannel();
      else FishGameCmd.start(water);
      return;
    }
    const wood = GameData.careerData.hunterInfo.getGroundByPoint(npcTemplateId);
    if (wood) {
      this.getService(HunterService).openHuntGameView(wood);
      return;
    }
    // The list appears if there is at least a quest, a dumpling or festival money to choose.
    // Otherwise the talk begins directly.
    if (point.getNPCQuestsId() > 0 || point.getFestivalDumplingDialogue() || point.hasFestivalMoney()) {
      // The list before this one is removed first, or two could answer the same choice.
      this.removeMediatorByType(NpcOptionViewMediator);
      const options = GameApp.getInstance().topLayer.addChild(new NpcOptionView(point, pathHandler));
      this.registerMediator(new NpcOptionViewMediator(options));
    } else this.talk(point, pathHandler);
  }

  private talk(point: PvePoint, pathHandler: Callback): void {
    const dialogue = point.getDialogue();
    // With nothing to say the handler is not run.
    if (dialogue <= 0) return;
    const end = (context: DialogueContext) => this.finishNpcDialogue(point.id, pathHandler, context);
    this.quests.startDialogue(DialogueContext.create([dialogue], end, false, null, point));
  }

  /** The player has chosen what to talk about: a quest, a dumpling, or nothing in particular. */
  protected onSelectOption(npcTemplateId: number, templateId: number, pathHandler: Callback): void {
    const point = this.view.scene?.pointMap[npcTemplateId];
    const quests = GameData.questsData.questsDic?.[templateId];
    if (!point) return;
    // These two values are no quest ids, so they are compared before the quest that was looked up
    // is used.
    if (templateId === NpcOptionView.DUMPLING) this.offerDumpling(npcTemplateId);
    else if (templateId === NpcOptionView.MONEY) this.askForMoney(point);
    else if (quests) this.checkPointQuests(point.getTemplate(), quests, pathHandler);
    else this.talk(point, pathHandler);
  }

  finishNpcDialogue(npcTemplateId: number, pathHandler: Callback, context: DialogueContext): void {
    // The id has to belong to a known template, as it does when it comes from a point that has
    // just spoken.
    const template = GameConfig.getPvePointTemplate(npcTemplateId)!;
    const point = GameData.pveData.getPvePoint(npcTemplateId);
    // The dialogue is reported to the service it belongs to before anything follows from it.
    if (point?.hasSurpriseDialogue()) this.pve.finishSurpriseDialogue(template.surprise, context);
    else this.quests.finishNpcDialogue(npcTemplateId, context);
    // A waiting path goes before a choice, and a choice before the step back. Only one of them
    // happens, so he does not step back from somebody while his path leads on.
    if (pathHandler) runCallback(pathHandler);
    else if (context.params) this.followChoice(context);
    else if (template.spoceTrigger) this.stepBack();
  }

  private followChoice(context: DialogueContext): void {
    // Callers must have made sure of params, as finishNpcDialogue and the takeout goal do.
    const { type, pointId = 0 } = context.params!;
    const quests: Quests | null = context.quests;
    const isTakeout = !!quests?.getTemplate().isInnTakeout();
    const { featureData, shopData } = GameData;
    if (type === 'surpriseAttack')
      this.fights.startFight(new FightParamsContext(SURPRISE_FIGHT, { targetId: pointId }));
    else if (type === 'dialogueAction') this.pve.switchSurpriseDialogue(pointId || (context.role?.id ?? 0), context);
    else if (type === 'attack' && isTakeout) {
      this.fights.startFight(new FightParamsContext(TAKEOUT_FIGHT, { targetId: pointId }));
    } else if (type === 'handTakeout' && quests) this.quests.hand(quests.templateId);
    else if (SHOPS[type]) {
      // The type is itself the key: huntShopBuy gives group 16 and shop 1601.
      const [group, shop] = SHOPS[type];
      CareerShopCmd.start(new ShopGroupContext(shopData.shopGroupMap[group], shopData.getShop(shop)));
    } else if (type === 'fishShopSell' && featureData.isFeatureOpen(FISH_SALE)) FishSellCmd.start();
    else if (type === 'farmShopSell' && featureData.isFeatureOpen(FARM_SALE)) FarmSellCmd.start();
  }

  private stepBack(): void {
    const { hero } = this;
    // The negative distance sends him 120 against the way he faces. Without a map or a path he
    // stays where he is.
    const path = hero && this.view.scene?.map?.findPathDirectionTo(hero.x, hero.y, hero.dir, -STEP_BACK);
    if (path) hero.setPath(path);
  }
}
