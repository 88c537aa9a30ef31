/*
 * Lets the hero gather a thing in the scene. `startCollect` checks that the thing is there, that
 * its earlier point is passed and that its quest allows it, then runs the action at once or behind
 * a progress bar. Both ways end in `checkCollectionQuests`, which reads a surprise or reports what
 * was gathered.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { ProgressView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { SceneActions } from './SceneActions';

/** How a thing is gathered. */
const [TAKES_TIME, AT_ONCE] = [1, 3];

/** Gathering what lies in the scene. */
export abstract class SceneCollect extends SceneActions {
  override startCollect(template: PvePointTemplate): void {
    const { id, hide, pre, questId } = template;
    const scene = this.view.scene!;
    // A stored status wins over the template: `false` stops here even if `hide` isn't set. Without
    // a stored status, `hide` alone decides.
    if (!(scene.npcStatus[id] ?? !hide)) return;
    if (pre > 0 && !scene.isPointPass(pre)) {
      TipsView.showAlert('前置關卡未通關');
      return;
    }
    const action = GameConfig.getCollectActionTemplate(template.collectAction);
    if (!action) return;
    const quests = GameData.questsData.questsDic?.[questId];
    // A quest that the player doesn't have is refused just like one whose `attack` says no.
    if (questId > 0 && !quests?.attack()) {
      TipsView.showAlert('時間未到，請耐心等待！');
      return;
    }
    // A thing without a quest counts as plain 'collect', and so vanishes once gathered.
    const needType = quests?.getTemplate().needType ?? 'collect';
    const end = () => this.checkCollectionQuests(needType, template);
    if (action.type === AT_ONCE) end();
    else if (action.type === TAKES_TIME) {
      ProgressView.show(SpeedUtil.transformTime(action.target), end, this.view, action.id);
    }
  }

  /** It is gathered, and the server hears of it. */
  private checkCollectionQuests(needType: string, { id, surprise, mainAwards }: PvePointTemplate): void {
    // The progress bar may end after the player has left.
    if (this.isGone) return;
    // A surprise takes the place of the rest: no award is asked for, and the thing stays in the
    // scene.
    if (surprise > 0) {
      this.readSurprise(surprise);
      return;
    }
    if (mainAwards.length) this.quests.rpc('questsRO', 'checkCollectAward', [id]);
    // It is gone at once, not when the answer comes.
    if (needType === 'collect') this.view.scene!.updateNpcStatus({ [id]: false });
    this.quests.clientCheck(needType, [id]);
  }
}
