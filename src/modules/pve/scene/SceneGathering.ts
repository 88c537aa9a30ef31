/*
 * Checks whether a point can be gathered or a mine dug, shows a progress bar where the work takes
 * time, and calls the server only from the callback that ends it. Gathering for a 'collect' quest
 * hides the thing ahead of the answer and keeps its id, so a refused clientCheck can bring it back
 * while a quest under way still lacks it. Digging changes nothing in the scene itself, so it needs
 * no such way back.
 */
import { OpenMineTypeTemplate } from '@/conf/activity/OpenMineTypeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { Service } from '@/core/mvc';
import { ProgressView, TipsView } from '@/core/ui';
import { loader } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { OpenMine } from '@/model/meta/activity/OpenWeaponMine';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import { OpenWeaponService } from '@/model/service/activity/open/OpenWeaponService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { PveSurpriseReadCmd } from '../commands';
import { ScenePart } from './ScenePart';

/** How a thing is gathered. */
const [TAKES_TIME, AT_ONCE] = [1, 3];
const MINING = 101;

/** Gathers what lies in the scene, and digs for ore. */
export class SceneGathering extends ScenePart {
  private readonly quests = this.getService(QuestsService);
  /** What was gathered last. It is gone from the scene before the server has counted it. */
  private gathered = 0;

  override listNotify(): void {
    this.hear('REQUEST_REFUSED', ({ object, method, text }) => {
      if (text && object === 'questsRO' && method === 'clientCheck') this.putBack();
    });
  }

  gather(template: PvePointTemplate): void {
    const { id, hide, pre, questId } = template;
    const scene = this.view.scene!;
    // A recorded status wins over the template, even when it is false. With hide set and no record
    // the point is skipped; with hide set and a record of true it can be gathered.
    if (!(scene.npcStatus[id] ?? !hide)) return;
    if (pre > 0 && !scene.isPointPass(pre)) {
      TipsView.showAlert('前置關卡未通關');
      return;
    }
    const action = GameConfig.getCollectActionTemplate(template.collectAction);
    if (!action) return;
    const quests = GameData.questsData.questsDic?.[questId];
    // A questId that is not in questsDic fails here too, since the missing quest yields undefined.
    // A questId of 0 skips the check, and needType then falls back to 'collect' unless questsDic
    // has an entry 0.
    if (questId > 0 && !quests?.attack()) {
      TipsView.showAlert('時間未到，請耐心等待！');
      return;
    }
    const needType = quests?.getTemplate().needType ?? 'collect';
    if (GameConfig.getPveSurpriseTemplate(template.surprise))
      loader.load(AssetsUtil.getSurpriseDescUrl(template.surprise));
    const end = () => this.checkCollectionQuests(needType, template);
    // Any other action type ends here without a word, and nothing is gathered.
    if (action.type === AT_ONCE) end();
    else if (action.type === TAKES_TIME) {
      ProgressView.show(SpeedUtil.transformTime(action.target), end, this.view, action.id);
    }
  }

  /** It is gathered, and the server hears of it. */
  private checkCollectionQuests(needType: string, { id, surprise, mainAwards }: PvePointTemplate): void {
    // The progress bar may finish after the scene has gone.
    if (this.isGone) return;
    // A surprise ends here: it neither hides the point nor reports it, and the id kept for putBack
    // stays as it was.
    if (surprise > 0) {
      const template = GameConfig.getPveSurpriseTemplate(surprise);
      if (template?.isRead()) PveSurpriseReadCmd.start(template);
      return;
    }
    if (mainAwards.length) this.quests.rpc('questsRO', 'checkCollectAward', [[id]]);
    // It is gone at once, not when the answer comes.
    if (needType === 'collect') this.view.scene!.updateNpcStatus({ [id]: false });
    // Set before the request goes out, because putBack has only this id to tell what was refused.
    this.gathered = id;
    this.quests.clientCheck(needType, [id]);
  }

  /** The server hasn't counted it, so it lies there again. */
  private putBack(): void {
    const { gathered, view } = this;
    const quests = this.findQuests(gathered);
    // Stays gone if no accepted collect quest needs it, or if the quest has already counted it.
    if (!quests || quests.collectPointIds.includes(gathered)) return;
    view.scene!.updateNpcStatus({ [gathered]: true }, false, [gathered]);
  }

  /** The quest under way that asks for what lies there. */
  findQuests(pointId: number): Quests | undefined {
    return Object.values(GameData.questsData.questsDic ?? {}).find((quests) => {
      const template = quests.getTemplate();
      return quests.isAccepted() && template.isCollect() && template.getNeedIds().includes(pointId);
    });
  }

  dig(mine: OpenMine | undefined): void {
    const { questsData, openWeaponData, profile } = GameData;
    if (questsData.isPathLock()) return;
    // The walk stops even when the dig is then turned down.
    this.getService(QuestsPathService).stopPath();
    if (!mine) TipsView.showAlert('礦石已被開採空了，去別的地方看看吧');
    else if (openWeaponData.mineRecordObject[mine.id]) TipsView.showAlert('不可重複開採，換個地方看看吧');
    else if (profile.getCd(CounterId.MINE_DIGS).getValue() <= 0) TipsView.showAlert('今日開採次數不足');
    else {
      const pick = () => Service.later(() => this.getService(OpenWeaponService).pickMine(mine.id));
      ProgressView.show(SpeedUtil.transformTime(OpenMineTypeTemplate.MINE_COLLECT_TIME), pick, this.view, MINING);
    }
  }
}
