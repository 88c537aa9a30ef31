import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { page, popup, registerScreens } from '@/view';
import {
  FestivalFortuneResultCmd,
  FestivalLuckyAwardCmd,
  FestivalLuckyAwardProfileCmd,
  FestivalLuckyResultCmd,
} from '../../commands';
import { DrawResultView } from './DrawResultView';
import { FestivalFortuneResultViewMediator, FestivalLuckyResultViewMediator } from './DrawResultViewMediator';
import { FestivalFortuneView } from './FestivalFortuneView';
import { FestivalFortuneViewMediator } from './FestivalFortuneViewMediator';
import { FestivalLuckyAwardProfileView } from './FestivalLuckyAwardProfileView';
import { FestivalLuckyAwardProfileViewMediator } from './FestivalLuckyAwardProfileViewMediator';
import { FestivalLuckyAwardView } from './FestivalLuckyAwardView';
import { FestivalLuckyAwardViewMediator } from './FestivalLuckyAwardViewMediator';
import { FestivalLuckyView } from './FestivalLuckyView';
import { FestivalLuckyViewMediator } from './FestivalLuckyViewMediator';

registerScreens([
  page(501818, () => new FestivalLuckyViewMediator(new FestivalLuckyView())),
  page(501821, () => new FestivalFortuneViewMediator(new FestivalFortuneView())),
  popup(FestivalLuckyAwardCmd, FestivalLuckyAwardViewMediator, () => new FestivalLuckyAwardView()),
  popup(
    FestivalLuckyAwardProfileCmd,
    FestivalLuckyAwardProfileViewMediator,
    (tier) => new FestivalLuckyAwardProfileView(tier),
  ),
  popup(
    FestivalLuckyResultCmd,
    FestivalLuckyResultViewMediator,
    ({ lotteryNums, selectNums, name, awardList }) =>
      new DrawResultView({
        text: GameResource.fill('恭喜獲得<#o>{0}<#n>', name),
        note: GameResource.fill('開獎號碼 <#o>{0}<#n>　我的號碼 {1}', lotteryNums.join(' '), selectNums.join(' ')),
        awards: awardList,
      }),
  ),
  popup(
    FestivalFortuneResultCmd,
    FestivalFortuneResultViewMediator,
    ({ resultTime, awardList }) =>
      new DrawResultView({
        text: awardList.some(({ won }) => won) ? '恭喜中獎！' : '未中獎，獲得安慰獎',
        note: GameResource.fill('{0}開獎', DateUtil.format(resultTime, '{M}月{D}日')),
        awards: awardList.map(({ award }) => award),
      }),
  ),
]);
