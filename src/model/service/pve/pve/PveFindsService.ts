/*
 * Keeps the boxes, the shining points and the awards for passed scenes in step with the server.
 * Requests change nothing locally: the handlers of the answers write to GameData, mark the request
 * as answered, and then redraw or notify. Two checks bring the current scene in line with that
 * data, one for boxes and one for shining points, so they have to run after the data has changed.
 * They do nothing while no scene is current.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PointType, type PvePointTemplate, SceneBoxTemplate } from '@/conf/pve/pve';
import { type Answers, Service } from '@/core/mvc';
import { type Goods, TipsView } from '@/core/ui';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { PveShine, type ShineRecord } from '@/model/meta/pve/PveShine';
import type { SceneBox } from '@/model/meta/pve/SceneBoxData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { CallLater } from '@/utils/CallLater';
import { showAwards } from './showAwards';

const BOX_FIGHT = 31;

/**
 * Comes with answer 4801 and is passed on unchanged in the box notifications, so listeners have to
 * cope with absent awardItems.
 */
export interface BoxOpened {
  pointId: number;
  awardItems?: Goods[];
}

declare module '@/core/mvc' {
  interface Answers {
    2108: Goods[]; // what a step through the scene has brought
    2112: ShineRecord[];
    2113: Pick<ShineRecord, 'id'> & Partial<ShineRecord>; // the one that was collected
    4801: BoxOpened;
    4802: number; // the box that was only tapped
    4809: number; // the box that is full again
    25001: number[]; // the scenes whose awards were taken
  }
  interface Notifications {
    /** The id of the shining point. */
    PVE_SHINE_SHAN_SHUO: number;
    SCENE_BOX_CLICK: undefined;
    SCENE_BOX_MONSTER: BoxOpened;
    SCENE_BOX_OPEN: BoxOpened;
  }
}

/** What the player finds in the scenes: boxes, shining points, and the award for passing each. */
export class PveFindsService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2108, (awards) => showAwards(awards));
    this.onRpc(2112, this.setShineData);
    this.onRpc(2113, this.setShineReceive);
    this.onRpc(4801, this.setOpenSceneBox);
    this.onRpc(4802, this.setClickSceneBox);
    this.onRpc(4809, this.resetSceneBox);
    this.onRpc(25001, this.setPveSceneAward);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.featureData.getFeature(FeatureId.SCENE_AWARD).onUpdate(this, this.checkPveSceneAwardTip);
    GameData.pveData.onUpdate(this, this.checkPveSceneAwardTip);
    CallLater.add(this, this.checkPveSceneAwardTip);
  }

  /** One that has turned into a monster has to be beaten. */
  openSceneBox({ id }: PvePointTemplate): void {
    // A box without a record has no flag either, so it is requested from the server like a closed
    // one.
    if (!GameData.sceneBoxData.getSceneBox(id)?.assetsFlag) this.rpcOnce('pveRO', 'openSceneBox', [id]);
    else this.getService(FightService).startFight(new FightParamsContext(BOX_FIGHT, { templateId: id }));
  }

  /** Every box of the scene looks as its state says. */
  checkSceneBoxAssets(): void {
    const scene = GameData.pveData.currScene;
    for (const point of scene?.getPoints(PointType.BOX) ?? []) {
      const box = GameData.sceneBoxData.getSceneBox(point.id);
      if (!box) continue;
      const { replaceAssetsId, showAction, finishState } = box.getTemplate();
      // Set in both directions, so that a box that was reset gets the look of its template back.
      point.bodyAssets = box.assetsFlag ? replaceAssetsId : point.getTemplate().assets;
      // This can only switch following off: a point that doesn't follow stays so, whatever the
      // flag says.
      point.needFollow &&= box.assetsFlag;
      // One that is just opening plays to its end.
      if (showAction && !point.nextAction && !box.isGone) {
        // A chest with openNum 1 is put into 'attack'; after a reset to 0 it goes back to 'stand',
        // as do the other kinds at any count.
        point.setAction(finishState === SceneBoxTemplate.CHEST && box.openNum > 0 ? 'attack' : 'stand');
      }
      point.update();
    }
    scene?.updateNpcStatus(null);
  }

  private setOpenSceneBox(opened: BoxOpened) {
    const box = this.countOn(opened.pointId, 1);
    // A monster box counts as a monster only once it is finished; until then its openings are
    // announced like those of other boxes. For an unknown box nothing is announced.
    if (box) this.notify(box.isMonster && box.isFinish ? 'SCENE_BOX_MONSTER' : 'SCENE_BOX_OPEN', opened);
  }

  private setClickSceneBox(pointId: number) {
    this.countOn(pointId, 0);
    this.notify('SCENE_BOX_CLICK');
  }

  private resetSceneBox(pointId: number) {
    const { sceneBoxData } = GameData;
    const box = sceneBoxData.getSceneBox(pointId);
    if (!box) return;
    // Both counts must be zero before checkSceneBox looks at the box, and the scene is redrawn
    // last, from the settled state.
    sceneBoxData.sceneBoxOpenMap[pointId] = sceneBoxData.sceneBoxClickMap[pointId] = 0;
    sceneBoxData.checkSceneBox(box);
    box.settle();
    this.checkSceneBoxAssets();
  }

  /** A tap has reached the server. */
  private countOn(pointId: number, openings: number): SceneBox | null {
    const { sceneBoxData } = GameData;
    const box = sceneBoxData.getSceneBox(pointId);
    // Comes before the check for the box, so that the request is closed even when the box is
    // unknown here.
    this.answered('openSceneBox', pointId);
    if (!box) return null;
    // An opening is also a tap. From openNum 0 and clickNum 2, answer 4801 leads to 1 and 3, while
    // 4802 leads to 0 and 3.
    sceneBoxData.sceneBoxOpenMap[pointId] = box.openNum + openings;
    sceneBoxData.sceneBoxClickMap[pointId] = box.clickNum + 1;
    sceneBoxData.checkSceneBox(box);
    return box;
  }

  receiveShine(id: number): void {
    if (GameData.pveData.shineMap[id]?.isAlive()) this.rpcOnce('pveRO', 'receiveShine', [id]);
  }

  /** Those that shine now stand in the scene, and no others. */
  checkPveShine(): void {
    const { currScene: scene, shineList } = GameData.pveData;
    for (const shine of shineList) {
      // Without a current scene no template matches, so the lines below can rely on there being
      // one.
      if (shine.getTemplate().scene !== scene?.templateId) continue;
      if (!shine.isAlive()) {
        scene.playerExit(shine.id, true);
        continue;
      }
      // The check for presence lets this method run repeatedly without the same point entering
      // twice.
      if (!scene.getPlayer(shine.id)) scene.playerEnter(shine.getRoleData());
      if (shine.isShanShuo() && !shine.shanShuoing) this.notify('PVE_SHINE_SHAN_SHUO', shine.id);
    }
  }

  private setShineData(records: ShineRecord[] = []) {
    const { pveData } = GameData;
    // The old points must leave while the list still holds them: checkPveShine walks only the
    // current list and would leave them standing.
    for (const { id } of pveData.shineList) pveData.currScene?.playerExit(id);
    pveData.shineMap = {};
    // Records without a template are dropped, since checkPveShine reads the scene from the
    // template of each point.
    for (const record of records.filter(({ id }) => GameConfig.getPveShineTemplate(id))) {
      pveData.shineMap[record.id] = new PveShine();
      pveData.shineMap[record.id].setData(record);
    }
    this.checkPveShine();
  }

  private setShineReceive(record: Answers[2113]) {
    this.answered('receiveShine', record.id);
    const shine = GameData.pveData.shineMap[record.id];
    shine?.setData(record);
    // The answer may be partial, so the awards are read from the point after the merge, and from
    // the answer itself only if the point is unknown.
    const { awardsMap = {} } = shine ?? record;
    // Object keys are strings, hence the conversion: an entry '5' with 2 becomes id 5, num 2.
    showAwards(Object.entries(awardsMap).map(([id, num]) => ({ id: Number(id), num })));
    this.checkPveShine();
  }

  receivePveSceneAward(sceneId: number): void {
    const award = GameData.pveData.pveSceneAwardMap[sceneId];
    // Tested first, so that a taken award isn't reported as one whose scene has yet to be passed.
    // A scene without an entry gets that second message.
    if (award?.received) TipsView.showAlert('獎勵已領取');
    else if (!award?.available) TipsView.showAlert('通關該場景後可領取');
    else this.rpcOnce('pveRO', 'receivePveSceneAward', [sceneId]);
  }

  receiveAllPveSceneAward(): void {
    if (GameData.pveData.pveSceneAwardList.some(({ available }) => available)) {
      this.rpcOnce('pveRO', 'receiveAllPveSceneAward');
    } else TipsView.showAlert('暫無可領取的獎勵');
  }

  checkPveSceneAwardTip(): void {
    const due = GameData.pveData.pveSceneAwardList.filter(({ available }) => available);
    GameData.featureData.getFeature(FeatureId.SCENE_AWARD).setTipNum(due.length);
  }

  private setPveSceneAward(sceneIds: number[] = []) {
    const { pveData, featureData } = GameData;
    // Answer 25001 serves the single request and the one for all, so both are closed.
    this.answered('receivePveSceneAward');
    this.answered('receiveAllPveSceneAward');
    // Unknown scenes yield an empty array, which flatMap removes.
    const taken = sceneIds.flatMap((id) => pveData.pveSceneAwardMap[id] ?? []);
    for (const award of taken) award.received = true;
    // The list is set anew after the awards are marked as received and before the dots are counted
    // from it.
    pveData.setPveSceneAwardList();
    this.checkPveSceneAwardTip();
    if (taken.length) showAwards(taken.flatMap((award) => award.getTemplate().award ?? []));
    pveData.update();
    featureData.openFeatureList(FeatureId.SCENE_AWARD);
  }
}
