import { fontSize, onDark } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { UNLOCK_LEVEL } from '@/model/meta/trial/TrialData';
import { GameResource } from '@/utils/GameResource';
import { BOX, FightResultNextWinView } from './FightResultNextWinView';
import { nextOnLevel, passedLines } from './passedLines';

/** A floor of the trial tower. */
export class FightResultTrialTowerWinView extends FightResultNextWinView {
  protected readonly autoEvent = 'E_TRIAL_TOWER_AUTO';
  protected readonly nextText = '自動挑戰下一關';

  protected get goesOn(): boolean {
    return GameData.trialData.autoStartNext;
  }

  protected set goesOn(goesOn: boolean) {
    GameData.trialData.autoStartNext = goesOn;
  }

  protected override drawDetails(): void {
    const { defender, replay } = this.record;
    const won = GameConfig.getTowerPointTemplate(defender.playerId);
    if (!won) return;
    const next = replay ? null : nextOnLevel(won.id);
    const isUnlocked = won.getTowerLevel() > ConstantTemplate.getIntValue(UNLOCK_LEVEL);
    this.offerNext(!!next, isUnlocked);
    for (const line of passedLines(won.id, next)) this.drawInfo(...line);
    if (!isUnlocked) this.drawLockHint();
  }

  private drawLockHint(): void {
    const level = ConstantTemplate.getIntValue(UNLOCK_LEVEL);
    const name = level > 0 ? GameResource.fill('霧嶺秘境第{0}層', level) : '門派試煉';
    const { mainView, textView } = this;
    const y = mainView.height - BOX.bottom - BOX.size / 2;
    const style = { font: 'body', size: fontSize.body, color: onDark.text, align: 'center', valign: 'middle' } as const;
    textView.graphics.fillText(GameResource.fill('通關{0}解鎖自動挑戰', name), mainView.width / 2, y, style);
  }
}
