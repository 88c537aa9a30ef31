/*
 * Takes a box from the hero's click to the end of its opening. `open` plays a dialogue or a
 * progress bar if the box has one, then holds the hero and sends the request. The answers come
 * back as notices and wait in `openings`, where the first one is shown and the others follow in
 * order. Each passes through lid, awards and the final check before it leaves the queue, and the
 * hero is freed only when the queue is empty. Boxes that are monsters skip the hold and the award
 * window, and get a walking figure instead.
 */
import { openLid, workAtBox } from '@/component/scene';
import { AwardItem } from '@/conf/item/AwardItem';
import { PointType, type PvePointTemplate, SceneBoxTemplate } from '@/conf/pve/pve';
import { AwardResultView, GuideView, TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { PvePoint } from '@/model/meta/pve/PvePoint';
import type { SceneBox } from '@/model/meta/pve/SceneBoxData';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import type { BoxOpened } from '@/model/service/pve/pve/PveFindsService';
import { PveFindsService } from '@/model/service/pve/pve/PveFindsService';
import { DialogueCmd } from '@/modules/common/commands';
import { BOX_GUIDE } from './PveSceneView';
import { ScenePart } from './ScenePart';

/** A monster that has just woken up needs a moment before it sees the hero. */
const WAKES_MS = 1200;

/** Boxes that the hero opens: chests, boxes that stay, and those that turn out to be monsters. */
export class SceneBoxes extends ScenePart {
  private readonly finds = this.getService(PveFindsService);
  /** Answers that are still to be shown. The first one shows now. */
  private openings: BoxOpened[] = [];

  override listNotify(): void {
    // Both notices feed the same queue, so a chest and a monster answered close together are shown
    // one after the other.
    this.hear('SCENE_BOX_OPEN', (opened) => this.notifyBoxOpen(opened));
    this.hear('SCENE_BOX_MONSTER', (opened) => this.notifyBoxOpen(opened));
    this.hear('SCENE_BOX_CLICK', () => this.free());
    // A refusal frees the hero only while no answer is being shown; otherwise `checkSceneBox`
    // frees him when the queue runs out.
    this.hear('REQUEST_REFUSED', ({ method }) => {
      if (method === 'openSceneBox' && !this.openings.length) this.free();
    });
  }

  /** The scene's data have come anew. */
  breakOff(): void {
    // The goods are in the bag, but the lid that was rising has been put back.
    this.openings = [];
    // Drops what this part has registered on the points. A callback that still comes late finds
    // its answer no longer first in `openings` and stops in `checkSceneBox`.
    for (const point of this.view.scene!.pointList) point.offAllCaller(this);
    this.free();
  }

  /** Some boxes open only when nobody is left to fight. */
  updateLocks(): void {
    for (const box of this.view.scene?.getPoints(PointType.BOX) ?? []) box.update();
  }

  /** The hero stands before a box. */
  open(template: PvePointTemplate): void {
    const box = GameData.sceneBoxData.getSceneBox(template.id);
    // A monster that is already awake has had its dialogue and progress bar, so the request goes
    // out directly.
    if (box?.assetsFlag && box.isMonster) {
      this.onOpenBox(template);
      return;
    }
    // The dialogue depends on how often the box has been clicked, with 0 for a box that has no
    // data yet. A result of 0 or less means no dialogue.
    const dialogue = template.getBoxDialogueByNum(box?.clickNum ?? 0);
    const open = () => this.openSceneBoxShow(template);
    if (dialogue > 0) this.getService(QuestsStoryService).startDialogue(DialogueContext.create([dialogue], open));
    else open();
  }

  private openSceneBoxShow(template: PvePointTemplate): void {
    if (this.isGone) return;
    for (const action of ['run', 'attack']) AssetsUtil.preLoadRole({ ...template, action });
    const open = () => this.onOpenBox(template);
    if (template.getSceneBoxTemplate()?.showProgress) workAtBox(template.collectAction, this.view, open);
    else open();
  }

  private onOpenBox(template: PvePointTemplate): void {
    // The dialogue or the progress bar may have outlasted the player's stay, hence the second look
    // at `isGone`.
    if (this.isGone) return;
    if (GuideView.pathGuideTemplateId === BOX_GUIDE) GuideView.finishPathGuide();
    const box = GameData.sceneBoxData.getSceneBox(template.id);
    // Returning before the hold matters: with no request there would be no answer to free the
    // hero.
    if (!box || box.isFinish) return;
    // Before the request, which may be refused at once.
    if (!box.isMonster) this.hold();
    this.finds.openSceneBox(template);
  }

  private notifyBoxOpen(opened: BoxOpened): void {
    // `push` gives the new length. With an empty queue that is 1 and the opening plays at once;
    // with one answer on show it is 2, and the new one waits for `checkSceneBox`.
    if (this.openings.push(opened) === 1) this.playOpening(opened);
  }

  private playOpening(opened: BoxOpened): void {
    const box = GameData.sceneBoxData.getSceneBox(opened.pointId)!;
    const figure = this.view.getPoint(opened.pointId);
    const template = box.getTemplate();
    const end = () => this.openSceneBox(box, opened);
    // Without a figure, without an action to show, or for a monster that is finished, the lid is
    // skipped, but `end` still runs so that the queue moves on.
    if (!figure || !template.showAction || (box.isMonster && box.isFinish)) end();
    else openLid(figure, template, this, end);
  }

  private openSceneBox(box: SceneBox, opened: BoxOpened): void {
    if (this.isGone) return;
    const awardItems = opened.awardItems ?? [];
    const { virtually, finishState } = box.getTemplate();
    const end = () => this.checkSceneBox(box, opened);
    if (box.isMonster && !box.isFinish) this.wakeMonster(box);
    // The queue goes on at once for monsters and virtual boxes; with awards it waits for the
    // callback of the award window.
    if (box.isMonster || virtually) end();
    else if (awardItems.length) AwardResultView.alert({ awardList: AwardItem.generate(awardItems) }, end);
    else {
      if (finishState === SceneBoxTemplate.CHEST) TipsView.showAlert('裡面空空如也');
      end();
    }
  }

  private wakeMonster(box: SceneBox): void {
    const monster = Object.assign(new PvePoint(), { id: box.templateId, available: true });
    monster.reset();
    monster.bodyAssets = box.getTemplate().replaceAssetsId;
    // From here on `open` takes the short way for this box.
    box.assetsFlag = true;
    this.view.changePointAssets(monster);
    // The flag is read when the time is up, so a monster whose `assetsFlag` has been cleared
    // meanwhile doesn't follow.
    this.view.timerOnce(WAKES_MS, monster, () => (monster.needFollow = box.assetsFlag));
  }

  private checkSceneBox(box: SceneBox, opened: BoxOpened): void {
    // Only the answer at the head may finish. After `breakOff` the queue is new, and a late
    // callback must not shift somebody else's answer out of it.
    if (this.isGone || this.openings[0] !== opened) return;
    const { endDialogue } = box.getTemplate();
    box.isReceive = box.isFinish;
    if (box.isFinish && !box.isMonster && endDialogue > 0) DialogueCmd.start(DialogueContext.create([endDialogue]));
    this.finds.checkSceneBoxAssets();
    // With answers A and B waiting, the end of A leaves B, which plays now; the end of B leaves
    // nothing, and the hero is freed.
    this.openings.shift();
    if (this.openings.length) this.playOpening(this.openings[0]);
    else this.free();
  }
}
