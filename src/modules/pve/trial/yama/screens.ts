import { PlainMediator, page, popup, registerScreens } from '@/view';
import {
  YamaBossAwardCmd,
  YamaBossCmd,
  YamaDailyAwardCmd,
  YamaMyOwnerCmd,
  YamaOwnerCmd,
  YamaTierCmd,
} from '../../commands';
import { YamaBossAwardView } from './YamaBossAwardView';
import { YamaBossAwardViewMediator } from './YamaBossAwardViewMediator';
import { YamaBossHurtAwardView } from './YamaBossHurtAwardView';
import { YamaBossHurtAwardViewMediator } from './YamaBossHurtAwardViewMediator';
import { YamaBossHurtRankView } from './YamaBossHurtRankView';

import { YamaBossRankAwardView } from './YamaBossRankAwardView';

import { YamaBossView } from './YamaBossView';
import { YamaBossViewMediator } from './YamaBossViewMediator';
import { YamaDailyAwardView } from './YamaDailyAwardView';
import { YamaDailyAwardViewMediator } from './YamaDailyAwardViewMediator';
import { YamaMyOwnerView } from './YamaMyOwnerView';
import { YamaMyOwnerViewMediator } from './YamaMyOwnerViewMediator';
import { YamaOwnerView } from './YamaOwnerView';
import { YamaOwnerViewMediator } from './YamaOwnerViewMediator';
import { YamaView } from './YamaView';
import { YamaViewMediator } from './YamaViewMediator';

registerScreens([
  popup(YamaTierCmd, YamaViewMediator, () => new YamaView()),
  popup(YamaOwnerCmd, YamaOwnerViewMediator, (tier) => new YamaOwnerView(tier)),
  popup(YamaMyOwnerCmd, YamaMyOwnerViewMediator, () => new YamaMyOwnerView(true)),
  popup(YamaDailyAwardCmd, YamaDailyAwardViewMediator, () => new YamaDailyAwardView(true)),
  popup(YamaBossCmd, YamaBossViewMediator, () => new YamaBossView()),
  popup(YamaBossAwardCmd, YamaBossAwardViewMediator, (feature) => new YamaBossAwardView(feature)),
  page(1005010811, () => new PlainMediator(new YamaBossHurtRankView())),
  page(1005010812, () => new PlainMediator(new YamaBossRankAwardView())),
  page(1005010813, () => new YamaBossHurtAwardViewMediator(new YamaBossHurtAwardView())),
]);
