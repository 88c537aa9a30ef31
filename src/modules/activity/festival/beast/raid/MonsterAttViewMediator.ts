import { CommonRuleView } from '@/core/ui';
import type { FloorAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import { MonsterService } from '@/model/service/activity/festival/MonsterService';
import type { AwardStop } from '../../../shared/stops';
import type { MonsterAttView } from './MonsterAttView';
import { MonsterScreenMediator } from './MonsterScreenMediator';

const RULE = 6924;

export class MonsterAttViewMediator extends MonsterScreenMediator<MonsterAttView> {
  private readonly monsters = this.getService(MonsterService);

  override onRegister(): void {
    const { view, monsters } = this;
    super.onRegister();
    view.setData(GameData.profile.activityData.monsterData);
    view.oneBtn.on('click', null, () => monsters.attMonster(1));
    view.tenBtn.on('click', null, () => monsters.attMonster(10));
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.on('E_CLICK', this, ({ record: award }: AwardStop<FloorAward>) => monsters.receiveStageAward(award));
    monsters.getMonsterTemplateList();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MONSTER_ATT_SUCC', ({ data }) => this.view.attack(data));
  }

  override onStartAgain(): void {
    this.monsters.getMonsterTemplateList();
  }

  /** Blows may have fallen of which nothing was heard. */
  override onReconnected(): void {
    this.monsters.getMonsterTemplateList();
  }
}
