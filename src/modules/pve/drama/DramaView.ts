import type { RoleView } from '@/component';
import type { SceneView } from '@/component/scene';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { type DramaAction, DramaTemplate } from '@/conf/pve/DramaTemplate';
import { TipsView } from '@/core/ui';
import { clock, reportFault, runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { DramaContext } from '@/model/meta/pve/DramaContext';
import { DialogueCmd } from '@/modules/common/commands';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { Vector2f } from '@/utils/Vector2f';
import { AbstractPopup, GameApp } from '@/view';
import { DramaCast, HERO } from './DramaCast';
import { DramaTransitionView } from './DramaTransitionView';

const CAMERA_MS = 480;
const LEAVE_MS = 480;
const TURN_MS = 120;
const FADE_MS = 320;
/** Who hasn't arrived by so long after his time is held up, and is put where he belongs. */
const LATE_MS = 1000;
/** No story has so many steps: whatever the player answers leads in a circle. */
const MOST_STEPS = 200;
/** Stands for the index when no step is left. */
const END = 9999;

/**
 * Plays a drama over the scene, step after step: the camera moves, people come, walk to their marks, turn, talk and leave.
 * Nobody touches the scene meanwhile. After a lost connection it goes on with the step in which it was.
 */
export class DramaView extends AbstractPopup {
  actionIndex = 0;
  /** The handler has reported the end. The screen stays until the server has answered. */
  isFinishSent = false;

  private readonly cast: DramaCast | null;
  private readonly acceptQuestsList: number[];
  /** The steps in the order in which they came. */
  private readonly played: number[] = [];
  /** How many of them had come when the player last chose. One that comes twice without him would come for ever. */
  private chosenAt = 0;
  /** The last of them has ended. */
  private isStepOver = true;
  /** All steps have ended. Somebody may still walk off, or the cover fall. */
  private isEnding = false;
  /** What people say now. It stays open while the connection is lost. */
  private dialogue: DialogueContext | null = null;
  /** Counts up when what was to follow must not come any more. */
  private run = 0;
  private moveList: { view: RoleView; mark: { x: number; y: number } | null; end: number }[] = [];
  private leaveList: { view: RoleView; id: number }[] = [];

  constructor(readonly context: DramaContext) {
    super(false);
    this.modalAlpha = 0;
    this.closeAnyWhere = false;
    this.cast = this.template.scene > 0 && context.mapView ? new DramaCast(context) : null;
    this.acceptQuestsList = [...context.acceptQuestsList];
  }

  get template(): DramaTemplate {
    return this.context.template!;
  }

  override layout(): void {
    this.size(ClientConfig.width, ClientConfig.height);
    super.layout();
  }

  /** The phone's back key doesn't end the story. */
  override onEscape(): boolean {
    return true;
  }

  /** The figure that stands for somebody in the drama's data. */
  getRoleView(id: number): RoleView | null {
    return this.cast?.getRoleView(id) ?? null;
  }

  init(): void {
    this.frameLoop(1, this, this.watch);
    const { cast, mapView, template } = this;
    if (!cast) {
      this.talk(template.dialogues);
      return;
    }
    mapView.lockCenter = true;
    cast.halt();
    cast.remember();
    const hero = cast.hero?.roleData;
    if (hero) this.context.startPos ??= new Vector2f(hero.x, hero.y);
    const start = this.later(this.triggerAction);
    if (template.hasFlag(DramaTemplate.FLAG_OPEN_TRANSITION)) DramaTransitionView.transition(start, this.isBlack);
    else if (template.hasFlag(DramaTemplate.FLAG_OPEN_LIGHT)) DramaTransitionView.light(start, false, this.isBlack);
    else if (template.hasFlag(DramaTemplate.FLAG_OPEN_TRANSPARENT)) DramaTransitionView.transparent(start);
    else if (template.hasFlag(DramaTemplate.FLAG_OPEN_HIDE)) DramaTransitionView.hide(start);
    else start();
  }

  close(): void {
    this.event('CLOSE');
  }

  override destroy(destroyChildren?: boolean): void {
    if (this.destroyed) return;
    this.run++;
    this.release();
    super.destroy(destroyChildren);
  }

  private triggerAction(): void {
    const { step, cast, mapView, played, actionIndex } = this;
    const isCircle = played.includes(actionIndex, this.chosenAt) || played.length >= MOST_STEPS;
    if (isCircle) this.report('leads in a circle');
    if (!step || isCircle) {
      this.finishDrama();
      return;
    }
    played.push(actionIndex);
    this.isStepOver = false;
    const { npcList = [], centerTarget = 0 } = step;
    if (step.teleport) this.checkDialogue();
    else if (mapView.enableFog && step.removeFog && (npcList.length || centerTarget > 0)) {
      const { x, y } = cast!.placeOf(centreOf(step));
      this.lookAt(x, y, () => mapView.removeFog(this.foggedIds(step), this.later(this.checkViewCenter)));
    } else this.checkViewCenter();
  }

  /** Brings in who acts in this step, and looks at the one whom it is about. */
  private checkViewCenter(): void {
    const cast = this.cast!;
    const { npcList = [] } = this.step!;
    const target = centreOf(this.step!);
    cast.enter(npcList, false);
    const npc = npcList.find(({ templateId }) => templateId === target);
    if (!cast.getRoleView(target) && !cast.enterOne(target, npc)) {
      this.report(`looks at ${target}, who is not there`);
      this.finishDrama();
      return;
    }
    if (cast.getRoleView(target)) {
      const { x, y } = this.centre;
      this.lookAt(x, y, this.checkNpcPosition);
      return;
    }
    if (ClientConfig.debug) {
      TipsView.showAlert(`dramaview，roleview为空,剧情模板id:${this.template.id},roleId:${target}`);
    }
    this.checkNpcPosition();
  }

  private checkNpcPosition(): void {
    const cast = this.cast!;
    const { npcList = [], leaveList = [], jumpMode, jumpSpeed = 0, jumpHeight = 0 } = this.step!;
    this.moveList = [];
    for (const { templateId: id, locX: x, locY: y } of npcList) {
      const view = cast.getRoleView(id);
      if (!view?.roleData) continue;
      cast.reveal(view);
      if (cast.isCarried(id)) continue;
      if (jumpMode) view.startQuickMove(jumpSpeed);
      const walks = cast.walk(view, { x, y }, jumpMode ? jumpHeight : 0);
      const { moveStart, moveEnd } = view.roleData;
      if (leaveList.includes(id)) {
        view.leave(LEAVE_MS, walks ? Math.max(0, moveEnd - moveStart - LEAVE_MS) : 0);
        this.leaveList.push({ view, id });
      } else if (walks) this.moveList.push({ view, mark: { x, y }, end: moveEnd });
    }
    if (this.leaveList.length) this.frameLoop(1, this, this.checkNpcLeaveListFrame);
    this.afterWalk(this.checkNpcDirection);
  }

  private checkNpcDirection(): void {
    const { npcList = [], leaveList = [], effectList = [] } = this.step!;
    const turned = npcList.filter(
      ({ templateId, dir }) => !leaveList.includes(templateId) && this.cast!.turn(templateId, dir),
    );
    this.wait(turned.length && !effectList.length ? TURN_MS : 0, () => this.checkNpcEffect(0));
  }

  /** One effect after the other; those who walk because of one arrive before people talk. */
  private checkNpcEffect(index: number): void {
    const effect = this.step!.effectList?.[index];
    if (!effect) {
      this.afterWalk(this.checkDialogue);
      return;
    }
    this.wait(effect.delay ?? 0, () => {
      const view = this.cast!.play(effect);
      if (view) this.moveList.push({ view, mark: null, end: view.roleData!.moveEnd });
      this.checkNpcEffect(index + 1);
    });
  }

  private checkDialogue(): void {
    const { dialogues = [], teleport } = this.step!;
    if (!dialogues.length) this.checkNpcDisappear(null);
    else if (this.dialogue) return;
    else if (!teleport) this.talk(dialogues);
    else if (DramaTransitionView.isShow()) {
      DramaTransitionView.light(this.later(this.teleportUnderCover), false, this.isBlack);
    } else {
      const context = this.prepareTalk(dialogues);
      // Words without speakers darken the scene first.
      if (context.isPrelude()) context.preludeStartFadeIn = this.later(this.teleport);
      else this.teleport();
      DialogueCmd.start(context);
    }
  }

  private teleportUnderCover(): void {
    this.teleport();
    const talk = this.later(() => this.talk(this.step!.dialogues!));
    if (this.isBlack) DramaTransitionView.hide(talk);
    else DramaTransitionView.transparent(talk);
  }

  /** Everybody is where this step wants him, and so is the camera. */
  private teleport(): void {
    this.arrange(this.step!);
    this.lookAtOnce();
  }

  /** The people of a teleport step may arrive in the fog. */
  private arrange(step: DramaAction): void {
    this.cast!.arrange(step.npcList ?? []);
    this.clearFogAtOnce(step);
  }

  private clearFogAtOnce(step: DramaAction): void {
    if (this.mapView.enableFog && step.removeFog) this.mapView.removeFog(this.foggedIds(step), null, true);
  }

  /** Some people are gone, and the next step follows. */
  private checkNpcDisappear(dialogue: DialogueContext | null): void {
    const { step, template } = this;
    const { disappearList = [], teleport = false, next, npcList = [], jumpMode } = step!;
    const fades = this.cast!.remove(disappearList, teleport);
    if (dialogue) this.keepAnswers(dialogue);
    if (jumpMode) for (const { templateId } of npcList) this.getRoleView(templateId)?.finishQuickMove();
    const tag = dialogue?.dramaJumpTag || next;
    const index = tag ? template.getActionIndexByTag(tag) : this.actionIndex + 1;
    if (index < 0) this.report(`has no step ${tag}`);
    this.actionIndex = index < 0 ? END : index;
    this.isStepOver = true;
    this.wait(fades ? FADE_MS : 0, this.triggerAction);
  }

  private talk(dialogues: number[]): void {
    DialogueCmd.start(this.prepareTalk(dialogues));
  }

  private prepareTalk(dialogues: number[]): DialogueContext {
    for (const id of dialogues) if (!GameConfig.getDialogueTemplate(id)) this.report(`lacks the dialogue ${id}`);
    // Under a cover or its tint they would be hard to read.
    const layer = DramaTransitionView.isShow() ? GameApp.getInstance().tipLayer : null;
    const end = (context: DialogueContext) => this.onDialogueEnd(context);
    const assetsReplace = this.cast?.assetsReplace ?? null;
    const { mapView } = this.context;
    this.dialogue = DialogueContext.create([...dialogues], end, { showSkip: true, layer, mapView, assetsReplace });
    return this.dialogue;
  }

  /** `isLeft`: the player has turned away, and the drama goes on as if he had said nothing. */
  onDialogueEnd(context: DialogueContext, isLeft = false): void {
    if (context !== this.dialogue || this.destroyed) return;
    this.dialogue = null;
    const answered = isLeft ? null : context;
    if (this.cast) this.attempt(() => this.checkNpcDisappear(answered));
    else {
      if (answered) this.keepAnswers(answered);
      this.onFinish();
    }
  }

  private keepAnswers({ actionMap, params, dramaJumpTag }: DialogueContext): void {
    const { context, acceptQuestsList } = this;
    if (actionMap || params || dramaJumpTag) this.chosenAt = this.played.length;
    if (actionMap) context.dialogueAction = { ...context.dialogueAction, ...actionMap };
    const quest = params?.type === 'accept' ? Number(params.value) : 0;
    if (quest && !acceptQuestsList.includes(quest)) acceptQuestsList.push(quest);
  }

  private finishDrama(): void {
    this.run++;
    this.isStepOver = true;
    this.isEnding = true;
    this.actionIndex = END;
    if (this.leaveList.length) return;
    const end = this.later(this.onFinish);
    if (this.template.hasFlag(DramaTemplate.FLAG_CLOSE_HIDE)) DramaTransitionView.hide(end);
    else if (this.template.hasFlag(DramaTemplate.FLAG_CLOSE_LIGHT)) DramaTransitionView.light(end, false, this.isBlack);
    else end();
  }

  private onFinish(): void {
    const { context, cast, acceptQuestsList } = this;
    Object.assign(context, { npcStatus: cast?.npcStatus ?? {}, npcAssets: cast?.npcAssets ?? {}, acceptQuestsList });
    cast?.remember();
    this.isFinishSent = true;
    runCallback(context.handler);
  }

  /** The scene's data have come anew: everything that has happened happens again at once, but for the words. */
  onReconnectedUpdate(): void {
    const { context, cast } = this;
    if (this.isFinishSent) {
      cast?.restore();
      runCallback(context.handler);
    } else if (cast) this.attempt(this.catchUp);
    else if (!this.dialogue) this.talk(this.template.dialogues);
  }

  private catchUp(): void {
    const { played } = this;
    this.run++;
    this.stopWalks();
    this.cast!.restore();
    this.mapView.lockCenter = true;
    const last = played.length - 1;
    for (const [i, index] of played.entries()) {
      this.replay(this.template.actionList[index], i < last || this.isStepOver);
    }
    if (this.isStepOver) this.triggerAction();
    else {
      this.lookAtOnce();
      this.checkDialogue();
    }
  }

  private replay(step: DramaAction, isOver: boolean): void {
    const cast = this.cast!;
    const { npcList = [], leaveList = [], disappearList = [], effectList = [], dialogues = [] } = step;
    if (!step.teleport) {
      this.clearFogAtOnce(step);
      cast.arrange(npcList);
      if (!cast.getRoleView(centreOf(step))) cast.enterOne(centreOf(step), undefined);
      for (const effect of effectList) cast.play(effect, true);
      const leavers = npcList.map(({ templateId }) => templateId).filter((id) => leaveList.includes(id));
      cast.remove(leavers, true);
    } else if (dialogues.length) this.arrange(step);
    if (isOver) cast.remove(disappearList, true);
  }

  /** What follows later. After a lost connection, or when the drama has closed, it comes no more. */
  private later(follow: () => void): () => void {
    const { run } = this;
    return () => {
      if (run === this.run && !this.destroyed) this.attempt(follow);
    };
  }

  /** A step that can't be played ends the drama: else the player would never have the scene back. */
  private attempt(play: () => void): void {
    try {
      play.call(this);
    } catch (fault) {
      reportFault(fault, 'drama');
      if (this.isEnding || this.destroyed) return;
      this.stopWalks();
      this.finishDrama();
    }
  }

  private wait(ms: number, follow: () => void): void {
    if (ms > 0) this.timerOnce(SpeedUtil.transformTime(ms), this, this.later(follow));
    else follow.call(this);
  }

  /** The drama goes on when it is time, whatever else may have moved the camera. */
  private lookAt(x: number, y: number, follow: () => void): void {
    this.mapView.easeToCenter(x, y, null, CAMERA_MS);
    this.wait(CAMERA_MS, follow);
  }

  private lookAtOnce(): void {
    const { x, y } = this.centre;
    this.mapView.moveToCenter(x, y);
    this.mapView.checkCells();
  }

  /** Follows those who walk, until all have arrived. */
  private afterWalk(follow: () => void): void {
    if (!this.moveList.length) {
      follow.call(this);
      return;
    }
    clock.eachFrame(this, this, this.checkWalk);
    this.arrived = this.later(follow);
  }

  private arrived = () => {};

  private checkWalk(): void {
    this.lookAtOnce();
    const { cast, moveList } = this;
    for (const { view, mark, end } of moveList) {
      const role = view.destroyed ? null : view.roleData;
      if (!role) continue;
      if (role.path && clock.now < end + LATE_MS) return;
      if (role.path) cast!.put(view, mark ?? role.path.at(-1)!);
      role.dramaMoving = false;
      if (!mark && role.pathTarget) cast!.turnTo(view, role.pathTarget);
    }
    this.moveList = [];
    this.clearTimer(this, this.checkWalk);
    this.arrived();
  }

  /** Others go on while somebody walks off; only the end waits for him. */
  private checkNpcLeaveListFrame(): void {
    const { leaveList } = this;
    if (leaveList.some(({ view }) => !view.destroyed && view.roleData && !view.isLeaveEnd())) return;
    this.clearTimer(this, this.checkNpcLeaveListFrame);
    this.leaveList = [];
    // The player himself comes back, and has to be free then.
    for (const { view } of leaveList) if (view.roleData) view.roleData.dramaMoving = false;
    this.cast!.remove(
      leaveList.map(({ id }) => id),
      true,
    );
    if (this.isEnding) this.finishDrama();
  }

  private stopWalks(): void {
    this.clearTimer(this, this.checkNpcLeaveListFrame);
    this.clearTimer(this, this.checkWalk);
    for (const { view } of [...this.moveList, ...this.leaveList]) {
      if (view.destroyed || !view.roleData) continue;
      view.finishQuickMove();
      this.cast!.recall(view);
      this.cast!.put(view, view.roleData);
    }
    this.moveList = [];
    this.leaveList = [];
  }

  /** The player has been freed, or has left the scene. */
  private watch(): void {
    const isGone = this.cast && (this.mapView.destroyed || !this.mapView.scene);
    if (isGone || GameData.dramaData.drama?.id !== this.template.id) this.close();
  }

  private get mapView(): SceneView {
    return this.context.mapView as SceneView;
  }

  private get step(): DramaAction | undefined {
    return this.template.actionList[this.actionIndex];
  }

  private report(fault: string): void {
    reportFault(`${this.template.id} ${fault}`, 'drama');
  }

  private get isBlack(): boolean {
    return this.template.hasFlag(DramaTemplate.FLAG_BLACK);
  }

  /** Whom the present step is about, or the player. */
  private get centre(): { x: number; y: number } {
    const { centerTarget = 0 } = this.step ?? {};
    if (this.cast!.isCarried(centerTarget)) return this.cast!.placeOf(centerTarget);
    return this.getRoleView(centerTarget) ?? this.cast!.hero ?? { x: 0, y: 0 };
  }

  private foggedIds({ npcList = [], centerTarget = 0 }: DramaAction): number[] {
    if (npcList.length) return npcList.map(({ templateId }) => templateId);
    return centerTarget === HERO ? [] : [centerTarget];
  }

  /** The scene belongs to the player again, and the camera goes back to him. */
  private release(): void {
    const { cast } = this;
    if (!cast || this.mapView.destroyed) return;
    if (this.mapView.scene) this.stopWalks();
    const { hero } = cast;
    this.mapView.lockCenter = false;
    if (!hero) return;
    cast.reveal(hero);
    this.mapView.easeToCenter(hero.x, hero.y, null, CAMERA_MS);
  }
}

/** Whom the camera looks at. */
const centreOf = ({ centerTarget = 0 }: DramaAction) => (centerTarget > 0 ? centerTarget : HERO);
