import { Command } from '@/core/mvc';
import { AbstractModule, popup, surface } from '@/view';
import { MainCmd, SurfaceCmd } from './commands';
import { MainView } from './main/MainView';
import { MainViewMediator } from './main/MainViewMediator';
import { SurfaceView } from './surface/SurfaceView';
import { SurfaceViewMediator } from './surface/SurfaceViewMediator';

class CommonModule extends AbstractModule {
  protected override readonly screens = [
    popup(MainCmd, MainViewMediator, () => new MainView()),
    surface(SurfaceCmd, SurfaceViewMediator, () => new SurfaceView()),
  ];
}

Command.register('common', new CommonModule());
