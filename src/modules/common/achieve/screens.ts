import { page, popup, registerScreens } from '@/view';
import {
  AchieveCmd,
  AchieveHideAwardCmd,
  AchieveLevelAwardCmd,
  AchieveLimitInfoCmd,
  AchieveQuestsCmd,
} from '../commands';
import { AchieveQuestsView } from './AchieveQuestsView';
import { AchieveQuestsViewMediator } from './AchieveQuestsViewMediator';
import { DailyQuestsView } from './daily/DailyQuestsView';
import { DailyQuestsViewMediator } from './daily/DailyQuestsViewMediator';
import { AchieveHideAwardView } from './hidden/AchieveHideAwardView';
import { AchieveHideAwardViewMediator } from './hidden/AchieveHideAwardViewMediator';
import { AchieveView } from './hub/AchieveView';
import { AchieveViewMediator } from './hub/AchieveViewMediator';
import { AchieveLevelAwardView } from './level/AchieveLevelAwardView';
import { AchieveLevelAwardViewMediator } from './level/AchieveLevelAwardViewMediator';
import { AchieveLimitInfoView } from './limit/AchieveLimitInfoView';
import { AchieveLimitInfoViewMediator } from './limit/AchieveLimitInfoViewMediator';
import { AchieveQuestsListView } from './list/AchieveQuestsListView';
import { AchieveQuestsListViewMediator } from './list/AchieveQuestsListViewMediator';

const listOf = (type: number) => (questsId: number) =>
  new AchieveQuestsListViewMediator(new AchieveQuestsListView(type, questsId));

registerScreens([
  popup(AchieveCmd, AchieveViewMediator, () => new AchieveView()),
  popup(AchieveHideAwardCmd, AchieveHideAwardViewMediator, () => new AchieveHideAwardView()),
  popup(AchieveLevelAwardCmd, AchieveLevelAwardViewMediator, () => new AchieveLevelAwardView(true)),
  popup(AchieveLimitInfoCmd, AchieveLimitInfoViewMediator, (templateId) => new AchieveLimitInfoView(templateId)),
  popup(AchieveQuestsCmd, AchieveQuestsViewMediator, (context) => new AchieveQuestsView(context)),
  page(800501, () => new DailyQuestsViewMediator(new DailyQuestsView(2))),
  page(800502, () => new DailyQuestsViewMediator(new DailyQuestsView(3))),
  page(180010101, listOf(1)),
  page(180010102, listOf(2)),
  page(180010103, listOf(3)),
  page(180010104, listOf(4)),
]);
