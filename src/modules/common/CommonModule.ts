import { Command } from '@/core/mvc';
import { AbstractModule, popup, surface } from '@/view';
import { FeatureForeshowCmd, FeatureNoticeCmd, MainCmd, ResFindCmd, SurfaceCmd } from './commands';
import { FeatureForeshowView } from './foreshow/FeatureForeshowView';
import { FeatureForeshowViewMediator } from './foreshow/FeatureForeshowViewMediator';
import { MainView } from './main/MainView';
import { MainViewMediator } from './main/MainViewMediator';
import { FeatureNoticeView } from './notice/FeatureNoticeView';
import { FeatureNoticeViewMediator } from './notice/FeatureNoticeViewMediator';
import { ResFindView } from './resfind/ResFindView';
import { ResFindViewMediator } from './resfind/ResFindViewMediator';
import { SurfaceView } from './surface/SurfaceView';
import { SurfaceViewMediator } from './surface/SurfaceViewMediator';

class CommonModule extends AbstractModule {
  protected override readonly screens = [
    popup(MainCmd, MainViewMediator, () => new MainView()),
    surface(SurfaceCmd, SurfaceViewMediator, () => new SurfaceView()),
    popup(FeatureForeshowCmd, FeatureForeshowViewMediator, () => new FeatureForeshowView(true)),
    popup(FeatureNoticeCmd, FeatureNoticeViewMediator, (notice) => new FeatureNoticeView(notice)),
    popup(ResFindCmd, ResFindViewMediator, () => new ResFindView(true)),
  ];
}

Command.register('common', new CommonModule());
