import { page, popup, registerScreens } from '@/view';
import { ChapterInfoAwardCmd, ChapterInfoEnterCmd } from '../commands';
import { ChapterInfoAwardView } from './ChapterInfoAwardView';
import { ChapterInfoAwardViewMediator } from './ChapterInfoAwardViewMediator';
import { ChapterInfoEnterView } from './ChapterInfoEnterView';
import { ChapterInfoEnterViewMediator } from './ChapterInfoEnterViewMediator';
import { ChapterInfoView } from './ChapterInfoView';
import { ChapterInfoViewMediator } from './ChapterInfoViewMediator';
import { DramaShareNodeView } from './DramaShareNodeView';
import { DramaShareNodeViewMediator } from './DramaShareNodeViewMediator';
import { DreamWakeTimeView } from './DreamWakeTimeView';
import { DreamWakeTimeViewMediator } from './DreamWakeTimeViewMediator';

registerScreens([
  popup(ChapterInfoEnterCmd, ChapterInfoEnterViewMediator, (tab) => new ChapterInfoEnterView(tab)),
  popup(ChapterInfoAwardCmd, ChapterInfoAwardViewMediator, () => new ChapterInfoAwardView(true)),
  page(10010401, () => new ChapterInfoViewMediator(new ChapterInfoView())),
  page(10010402, () => new DramaShareNodeViewMediator(new DramaShareNodeView())),
  page(10010403, () => new DreamWakeTimeViewMediator(new DreamWakeTimeView())),
]);
