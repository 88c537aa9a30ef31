import { FightTypeTemplate } from '@/conf/fight/FightTypeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { TipsView } from '@/core/ui';
import { Ease, runCallback, Tween } from '@/engine';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { forgetWay } from '@/model/service/common/quests/stage';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { EquipExploreResultBuyCmd } from '@/modules/major/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { PveSceneScreenShot } from './PveSceneScreenShot';
import { ScenePart } from './ScenePart';

/** Fights that the scene opens and sees end: against monsters, against people, and against boxes. */
const [POINT_FIGHT, NPC_FIGHT, BOX_FIGHT] = [1, 5, 31];

/** A point that is fought stays as it is, however long the fight lasts. */
const FIGHT_LOCK_MS = 120_000;
/** How long the fight's own screen needs until it covers the scene, and the scene to come back. */
const FADE_OUT_DELAY_MS = 100;
const FADE_OUT_MS = 200;
const FADE_IN_MS = 480;
const UPDATE_AFTER_FIGHT_MS = 600;
/** No guard goes after a player who has just fought. */
const PROTECTED_AFTER_LOSS_MS = 10_000;
const PROTECTED_AFTER_WIN_MS = 1000;
const GIVES_UP = 2;

/** The way into the scene's fights and back. */
export class SceneFights extends ScenePart {
  /** A fight of the scene shows. */
  isOn = false;
  /** The fight that will show when the scene has faded out. */
  coming: FightRecord | null = null;
  private readonly service = this.getService(FightService);

  override listNotify(): void {
    this.view.on('TRIGGER_FIGHT', this, this.onCaught);
    this.hear('PVE_SCENE_FIGHT', (record) => this.onOpened(record));
    this.hear('FIGHT_ERROR', () => this.onRefused());
  }

  /** The scenes outlive each other's handlers: each first asks whether its view is still there. */
  register(): void {
    const { service } = this;
    service.registerFightEnd(POINT_FIGHT, (record: FightRecord) => this.end(record));
    service.registerFightEnd(NPC_FIGHT, (record: FightRecord) => this.endWithPerson(record));
    service.registerFightEnd(BOX_FIGHT, (record: FightRecord) => this.end(record));
    for (const type of [POINT_FIGHT, NPC_FIGHT, BOX_FIGHT]) {
      service.registerFightGiveUp(type, (record: FightRecord) => this.giveUp(record));
    }
    const resume = (record: FightRecord) =>
      this.screen.guards.resume(record.giveUp || record.isLost() ? 0 : record.defender.playerId);
    service.registerFightEnd(FightTypeTemplate.FIGHT_TYPE_ALL, resume);
    service.registerFightGiveUp(FightTypeTemplate.FIGHT_TYPE_ALL, resume);
  }

  /** The player has left before it showed. */
  passOn(): void {
    if (this.coming) this.service.showFight(this.coming);
  }

  attack(template: PvePointTemplate): void {
    const { questsData, pveData, profile } = GameData;
    const { strengthen, majorQuest } = template;
    if (strengthen > 0 && profile.getCd(CounterId.STAMINA).getValue() < strengthen) {
      EquipExploreResultBuyCmd.start();
      return;
    }
    if (template.pre > 0 && !pveData.isPointPass(template.pre)) {
      TipsView.showAlert('前置關卡未通關');
      return;
    }
    if (majorQuest > 0 && !questsData.finished[majorQuest]) {
      const name = GameConfig.getQuestsTemplate(majorQuest)?.name ?? '';
      TipsView.showAlert(GameResource.fill('完成主線任務-{0}後可繼續挑戰', name));
      return;
    }
    const figure = this.view.getPoint(template.id);
    if (!figure) return;
    this.screen.people.turnToEachOther(template.id);
    figure.point.lockUpdate(FIGHT_LOCK_MS);
    this.view.pathTarget = null;
    this.service.startFight(new FightParamsContext(POINT_FIGHT, { templateId: template.id }));
  }

  /** A guard has caught the player. */
  private onCaught(point: PvePoint): void {
    const { hero, screen } = this;
    if (!hero || hero.locked || this.isOn || screen.isTold || hero.protectTime > DateUtil.now()) return;
    this.getService(QuestsPathService).stopPath();
    hero.setPath(null);
    if (point.isSceneBoxMonster()) screen.boxes.open(point.getTemplate());
    else this.attack(point.getTemplate());
    if (!hero.isPaused) point.spare();
  }

  /** The server has opened a fight of this scene. */
  private onOpened(record: FightRecord): void {
    if (this.isGone) {
      this.service.showFight(record);
      return;
    }
    this.isOn = true;
    this.coming = record;
    this.fadeOut();
  }

  /** The picture of the scene comes nearer, and everybody in it fades away. */
  private fadeOut(): void {
    const { view, hero } = this;
    const { contentLayer, dynamicLayer } = view;
    const shot = new PveSceneScreenShot(view.width, view.height + 600);
    contentLayer.addChildAt(shot, contentLayer.getChildIndex(dynamicLayer));
    if (hero) shot.setData(view.scene!, hero.x, hero.y);
    shot.flyOut();
    contentLayer.mouseEnabled = false;
    view.lockVisible(true);
    const [fade, delay] = [FADE_OUT_MS, FADE_OUT_DELAY_MS].map((ms) => SpeedUtil.transformTime(ms));
    Tween.to(dynamicLayer, { alpha: 0 }, fade, Ease.sineInOut, () => this.onFadedOut(), delay);
  }

  private onFadedOut(): void {
    const { coming } = this;
    this.coming = null;
    if (!coming) return;
    this.view.pause = true;
    this.screen.showContent();
    this.service.showFight(coming);
  }

  /** The scene is there again. */
  private fadeIn(): void {
    const { view, hero } = this;
    const { dynamicLayer, contentLayer } = view;
    this.isOn = false;
    this.service.forget(this.coming);
    this.coming = null;
    Tween.clearAll(dynamicLayer);
    Tween.to(dynamicLayer, { alpha: 1 }, SpeedUtil.transformTime(FADE_IN_MS), Ease.sineInOut);
    view.pause = false;
    view.unlockVisible();
    this.screen.showContent();
    contentLayer.mouseEnabled = true;
    const handNpc = GameData.questsData.majorQuests?.getTemplate().handNpc ?? 0;
    if (!hero?.path && handNpc > 0) this.screen.dramas.check();
  }

  private end(record: FightRecord): void {
    if (this.isGone) return;
    this.fadeIn();
    const { view, hero } = this;
    const figure = view.getPoint(record.defender.playerId);
    const hasWon = isWon(record);
    if (!hasWon) forgetWay();
    if (figure) {
      const { point } = figure;
      if (!hasWon && point.getTemplate().guardType === GIVES_UP) point.stopFollow();
      point.unlockUpdate();
      view.timerOnce(UPDATE_AFTER_FIGHT_MS, this, this.updateScene);
    }
    if (hero) {
      const ms = hasWon ? SpeedUtil.transformTime(PROTECTED_AFTER_WIN_MS) : PROTECTED_AFTER_LOSS_MS;
      hero.protectTime = Math.max(hero.protectTime, DateUtil.now() + ms);
    }
    this.getService(PveSceneService).checkPveClearance();
    this.screen.boxes.updateLocks();
  }

  /** A fight against somebody whom a quest names. */
  private endWithPerson(record: FightRecord): void {
    const { npcFightHandler } = GameData.pveData;
    GameData.pveData.npcFightHandler = null;
    this.end(record);
    if (isWon(record)) runCallback(npcFightHandler);
  }

  /** Neither side of a fight that was left or never came is held any longer, and only the player himself goes back into it. */
  private giveUp(record: FightRecord): void {
    if (this.isGone) return;
    forgetWay();
    GameData.questsData.goElsewhere();
    this.view.getPoint(record.defender.playerId)?.point.unlockUpdate();
    this.screen.guards.spare();
    this.fadeIn();
  }

  /** The server has opened no fight. */
  onRefused(): void {
    if (this.isGone) return;
    for (const point of this.view.scene!.pointList) point.unlockUpdate();
    this.screen.guards.spare();
    if (this.isOn) this.fadeIn();
    this.screen.guards.resume();
  }

  /** What the fight has changed is seen a moment after the scene is back. */
  private updateScene(): void {
    const { view } = this;
    view.setNpcUpdate();
    view.updateNextFrame();
  }
}

const isWon = (record: FightRecord) => (record.getResultAction()?.score ?? 0) > 0;
