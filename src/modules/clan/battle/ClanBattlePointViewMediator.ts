import { CounterId } from '@/conf/profile/CounterId';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ClanBattleService } from '@/model/service/common/clan/ClanBattleService';
import { type ClanBattlePointCmd, ClanBattlePointRecordCmd } from '../commands';
import { BattlePopupMediator } from './BattlePopupMediator';
import { ClanBattleButton } from './ClanBattleButton';
import type { ClanBattlePointView } from './ClanBattlePointView';

const [ASSIST, FULL] = [1, 2] as const;

export class ClanBattlePointViewMediator extends BattlePopupMediator<ClanBattlePointView, ClanBattlePointCmd> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on(ClanBattleButton.SELECT_BATTLE_TYPE, view, view.select);
    view.attackBtn.on('click', this, this.attack);
    view.infoBtn.on('click', this, this.openRecords);
  }

  private attack(): void {
    const { point, selectAssist, restTime } = this.view;
    const { star } = point;
    if (GameData.profile.getCd(CounterId.CLAN_BATTLE).getValue() <= 0) {
      TipsView.showAlert('次數已用完');
      return;
    }
    if (restTime > 0) return;
    if (!point.unLock()) {
      TipsView.showAlert('據點未解鎖');
      return;
    }
    const { starNum = 0, assistStar = 0 } = point.getTemplate() ?? {};
    const attack = () => this.getService(ClanBattleService).attackPoint(point.templateId, selectAssist ? ASSIST : FULL);
    if (star < (selectAssist ? assistStar : starNum)) {
      attack();
      return;
    }
    const text =
      star >= starNum
        ? '該據點已取得3星，繼續進攻不會獲得額外星星（仍可獲得獎勵），是否確認進攻？'
        : '該據點已取得2星，當前難度繼續進攻不會獲得額外星星（仍可獲得獎勵），是否確認進攻？';
    const question = new AlertContext(text, attack);
    question.until = () => this.removed;
    AlertView.confirm(question);
  }

  private openRecords(): void {
    const info = GameData.clanData.clanBattleInfo;
    if (info) info.pointRecordList = [];
    ClanBattlePointRecordCmd.start(this.view.point);
  }
}
