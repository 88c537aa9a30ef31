import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';
import { WarriorUpTabsView } from '../WarriorUpTabsView';

export const [DAILY, ULTIMATE, PASS] = [1, 2, 7];
const PASS_RULE = 3904;

/** The quests of a theme, and the pass that they raise. */
export class WarriorUpQuestsView extends WarriorUpTabsView {
  constructor(upType: WarriorUpType) {
    const picture = (name: string) => AssetsUtil.getUIBgUrl(`warriorup${upType.templateId}/warriorup_${name}_bg.jpg`);
    super(upType, [
      { data: DAILY, label: '每日', title: '限時每日', mark: '日', across: true, picture: picture('quest_day') },
      { data: ULTIMATE, label: '終極', title: '終極挑戰', mark: '極', across: true, picture: picture('quest_battle') },
      {
        data: PASS,
        label: '通行令',
        title: '通行令',
        mark: '令',
        across: true,
        picture: picture('pass'),
        rule: upType.getLotteryTemplate().getRule(3) || PASS_RULE,
      },
    ]);
  }

  protected countOf(tab: number): number {
    const { questsData } = GameData;
    const { templateId, passRed } = this.upType;
    if (tab === PASS) return passRed;
    const quests =
      tab === DAILY
        ? questsData.getLimitDailyQuestsByType(templateId)
        : questsData.getLimitUltimateQuestsByType(templateId);
    return quests.filter((one) => one.isCompassable()).length;
  }

  /** The daily quests begin anew at midnight, but for the last day. */
  protected override timeOf(tab: number) {
    const event = super.timeOf(tab);
    if (tab === PASS) return { ...event, pattern: '剩餘<#g>{0}<#n>' };
    const now = DateUtil.now();
    if (tab !== DAILY || event.stop - now <= DAY) return event;
    return { stop: DateUtil.getDailyZero(now) + DAY, pattern: '<#g>{0}<#n>後刷新', end: () => this.showTime() };
  }
}
