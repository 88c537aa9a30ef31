import { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { AbstractModule, type GameApp, popup } from '@/view';
import {
  FightCmd,
  FightFormationCmd,
  FightResultCmd,
  FightSkillLearnCmd,
  SharpPlusFightFormationCmd,
} from './commands';
import { FightView } from './core/FightView';
import { FightViewMediator } from './core/FightViewMediator';
import { FightFormationViewMediator } from './formation/FightFormationViewMediator';
import { createFormationView } from './formation/formationViews';
import { FightSkillLearnView } from './learn/FightSkillLearnView';
import { FightSkillLearnViewMediator } from './learn/FightSkillLearnViewMediator';
import { FightResultViewMediator } from './result/FightResultViewMediator';
import { createResultView } from './result/resultScreens';

class FightModule extends AbstractModule {
  protected override readonly screens = [
    {
      command: FightCmd,
      mediator: FightViewMediator,
      view: (record: FightRecord) => new FightView(record),
      /** In the scene where it happens, else in its place. */
      show: (app: GameApp, view: Sprite) => {
        const { container } = (view as FightView).record;
        if (container) container.addChild(view);
        else app.addChildAt(view, app.sceneCount);
      },
    },
    popup(FightFormationCmd, FightFormationViewMediator, createFormationView),
    popup(SharpPlusFightFormationCmd, FightFormationViewMediator, createFormationView),
    popup(FightResultCmd, FightResultViewMediator, createResultView),
    popup(FightSkillLearnCmd, FightSkillLearnViewMediator, (context) => new FightSkillLearnView(context)),
  ];
}

Command.register('fight', new FightModule());
