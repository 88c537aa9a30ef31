import { GameConfig } from '@/conf/GameConfig';
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ClanWelfareService } from '@/model/service/common/clan/ClanWelfareService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { ClanSkillView } from './ClanSkillView';

const RULE = 1306;

export class ClanSkillViewMediator extends AbstractPopupMediator<ClanSkillView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.learnBtn.on('click', this, this.learn);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.on('SKILL_ITEM_CLICK', view, view.showTipView);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_SKILL_LEARN_SUCC', this.onLearnt);
  }

  private learn(): void {
    const { clanData } = GameData;
    const next = clanData.getNextSkill();
    if (!next) return;
    if (!clanData.allowsSkill(next)) {
      const needed = clanData.getClanTemplateBySkill(next.level);
      if (needed) TipsView.showAlert(GameResource.fill('仙盟{0}級可繼續學習', needed.level));
    } else if (GameUtil.checkItemConsumeList(next.consume, true, true)) {
      this.getService(ClanWelfareService).learnClanSkill(next.id);
    }
  }

  private onLearnt(): void {
    const { itemViewList } = this.view;
    const pos = GameConfig.getClanSkillTemplate(GameData.profile.clanSkill)?.pos;
    itemViewList.find(({ skill }) => skill?.pos === pos)?.lightUp();
    if (pos === itemViewList.length) this.view.showEff();
  }
}
