import { GameConfig } from '@/conf/GameConfig';
import { InnFeature } from '@/conf/inn/InnConstants';
import { type Answers, Service } from '@/core/mvc';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { INN_RO } from './room';

const TROUBLE_STEP_MS = 1_800_000;
/** A troublemaker who has been dealt with stays so much longer. */
const SULK_MS = 3000;

/** A trouble that is over. `id` is the visitor's, or the template of the piece of furniture. */
export interface SolvedTrouble {
  id: number;
  troubleId: number;
  awardList: Goods[];
}

declare module '@/core/mvc' {
  interface Answers {
    4341: { templateId: number; troubleId: number };
    4343: SolvedTrouble;
  }
  interface Notifications {
    INN_TROUBLE_FURNITURE: SolvedTrouble;
    INN_TROUBLE_NPC: SolvedTrouble;
    INN_TROUBLE_SHOW_EFFECT: Answers[4341];
  }
}

/** Furniture that breaks, and visitors who make trouble. */
export class InnTroubleService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4341, this.setInnFurnitureTrouble);
    this.onRpc(4343, this.setTroubleAward);
  }

  /** Deals with a visitor by his id, or with a piece of furniture by its template. */
  solveTrouble(id: number): void {
    const { innNpcMap, furnitureMap } = GameData.innData;
    if (innNpcMap[id]?.makesTrouble || furnitureMap[id]?.troubleId) this.rpcOnce(INN_RO, 'solveTrouble', [id]);
  }

  checkTroubleRed(): void {
    CallLater.add(this, this.doCheckTroubleRed);
  }

  private setInnFurnitureTrouble(trouble: Answers[4341]) {
    const { simpleData } = GameData.profile;
    const { troubleTime } = simpleData;
    const since = DateUtil.isToday(troubleTime) ? troubleTime : DateUtil.getDailyZero(DateUtil.now());
    simpleData.troubleTime = since + TROUBLE_STEP_MS;
    const furniture = GameData.innData.furnitureMap[trouble.templateId];
    if (furniture) {
      furniture.troubleId = trouble.troubleId;
      this.notify('INN_TROUBLE_SHOW_EFFECT', trouble);
    }
    this.checkTroubleRed();
  }

  private setTroubleAward(solved: SolvedTrouble) {
    this.answered('solveTrouble', solved.id);
    const trouble = GameConfig.getInnTroubleTemplate(solved.troubleId);
    if (!trouble) return;
    const { innNpcMap, furnitureMap } = GameData.innData;
    const [npc, furniture] = [innNpcMap[solved.id], furnitureMap[solved.id]];
    if (trouble.isVisitor() && npc) {
      npc.solved = true;
      npc.stayFor(SULK_MS);
      npc.update();
      this.notify('INN_TROUBLE_NPC', solved);
    } else if (!trouble.isVisitor() && furniture) {
      furniture.troubleId = 0;
      this.notify('INN_TROUBLE_FURNITURE', solved);
    }
    this.checkTroubleRed();
  }

  private doCheckTroubleRed() {
    const { featureData, innData } = GameData;
    if (!featureData.isFeatureOpen(InnFeature.TROUBLE)) return;
    const visitors = innData.innNpcList.filter((npc) => npc.makesTrouble);
    const broken = innData.furnitureList.filter(({ troubleId }) => troubleId > 0);
    featureData.getFeature(InnFeature.TROUBLE).setTipNum(visitors.length + broken.length);
  }
}
