import { Updater } from './Updater';

/** The walkable scenes and what the player has passed in them. */
export class PveData extends Updater {
  currScene: any = null;
  sceneDic: Record<number, any> = {};
  pveSceneDic: Record<number, any> = {};
  placeDic: Record<number, any> = {};
  pointDic: Record<number, any> = {};
  isReconnect = false;
  showClearance = false;
  fightBeforeList: any[] = [];
  pveScenePopupFeature: any = null;

  getScene(id: number): any {
    return this.sceneDic[id] ?? null;
  }

  getPveScene(id: number): any {
    return this.pveSceneDic[id] ?? null;
  }

  getPvePoint(id: number): any {
    return this.pointDic[id] ?? null;
  }
}
