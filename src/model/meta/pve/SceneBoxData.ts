import { GameConfig } from '@/conf/GameConfig';
import { SceneBoxTemplate } from '@/conf/pve/pve';
import { Updater } from '@/model/meta/Updater';

/** A box of a scene, and what the player has done with it. */
export class SceneBox {
  openNum = 0;
  clickNum = 0;
  isFinish = false;
  /** It is finished, and the player has seen what was in it. */
  isReceive = false;
  /** It has turned into its other figure. */
  assetsFlag = false;

  constructor(readonly templateId: number) {}

  getTemplate(): SceneBoxTemplate {
    return GameConfig.getSceneBoxTemplate(this.templateId)!;
  }

  get isMonster(): boolean {
    return this.getTemplate().finishState === SceneBoxTemplate.MONSTER;
  }

  get isGone(): boolean {
    return this.isFinish && this.isReceive && this.getTemplate().finishState !== SceneBoxTemplate.STAYS;
  }

  /** Takes the shape that its openings lead to, without anybody watching. */
  settle(): void {
    this.isReceive = this.isFinish;
    this.assetsFlag = this.isMonster && this.openNum > 0;
  }
}

type Counts = Record<number, number>;

/** Boxes that stand in the scenes, by their points. */
export class SceneBoxData extends Updater {
  sceneBoxOpenMap: Counts = {};
  sceneBoxClickMap: Counts = {};
  private boxes: Record<number, SceneBox> = {};

  override setData(counts: { sceneBoxOpenMap: Counts; sceneBoxClickMap: Counts }): void {
    super.setData(counts);
    this.boxes = {};
  }

  getSceneBox(pointId: number): SceneBox | null {
    if (this.boxes[pointId] || !GameConfig.getSceneBoxTemplate(pointId)) return this.boxes[pointId] ?? null;
    const box = new SceneBox(pointId);
    this.boxes[pointId] = box;
    this.checkSceneBox(box);
    box.settle();
    return box;
  }

  /** Brings a box up to the counts. */
  checkSceneBox(box: SceneBox): void {
    box.openNum = this.sceneBoxOpenMap[box.templateId] ?? 0;
    box.clickNum = this.sceneBoxClickMap[box.templateId] ?? 0;
    box.isFinish = box.openNum >= box.getTemplate().openMax;
  }
}
