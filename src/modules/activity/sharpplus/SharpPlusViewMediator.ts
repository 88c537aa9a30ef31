import { type Ctor, Facade, type Mediator } from '@/core/mvc';
import { BOSS, EXCHANGE, QUESTS, SEAL, SHARE } from '@/model/service/activity/open/SharpPlusService';
import { GameApp } from '@/view';
import { SharpPlusBossView } from './boss/SharpPlusBossView';
import { SharpPlusBossViewMediator } from './boss/SharpPlusBossViewMediator';
import { SharpPlusExchangeAwardView } from './exchange/SharpPlusExchangeAwardView';
import { SharpPlusExchangeAwardViewMediator } from './exchange/SharpPlusExchangeAwardViewMediator';
import { SharpPlusQuestsView } from './quests/SharpPlusQuestsView';
import { SharpPlusQuestsViewMediator } from './quests/SharpPlusQuestsViewMediator';
import { SharpPlusScreenMediator } from './SharpPlusScreenMediator';
import type { ScoreStop, SharpPlusView } from './SharpPlusView';
import { SharpPlusSealView } from './seal/SharpPlusSealView';
import { SharpPlusSealViewMediator } from './seal/SharpPlusSealViewMediator';
import { SharpPlusShareView } from './share/SharpPlusShareView';
import { SharpPlusShareViewMediator } from './share/SharpPlusShareViewMediator';

/** The screens by their kinds. */
const entries: Record<number, [Ctor<Mediator>, create: () => Mediator] | undefined> = {
  [SEAL]: [SharpPlusSealViewMediator, () => new SharpPlusSealViewMediator(new SharpPlusSealView())],
  [BOSS]: [SharpPlusBossViewMediator, () => new SharpPlusBossViewMediator(new SharpPlusBossView())],
  [QUESTS]: [SharpPlusQuestsViewMediator, () => new SharpPlusQuestsViewMediator(new SharpPlusQuestsView())],
  [EXCHANGE]: [
    SharpPlusExchangeAwardViewMediator,
    () => new SharpPlusExchangeAwardViewMediator(new SharpPlusExchangeAwardView()),
  ],
  [SHARE]: [SharpPlusShareViewMediator, () => new SharpPlusShareViewMediator(new SharpPlusShareView())],
};

export class SharpPlusViewMediator extends SharpPlusScreenMediator<SharpPlusView> {
  override closeOtherPopup = true;

  override onRegister(): void {
    super.onRegister();
    const { view, event } = this;
    view.on('SELECT_BUTTON', this, this.openEntry);
    view.on('E_CLICK', this, ({ record, state }: ScoreStop) => state === 'due' && event.receiveTotalAward(record.id));
    view.boxBtn.on('click', view, () => view.event('E_PROGRESS'));
  }

  private openEntry(kind: number): void {
    const entry = entries[kind];
    if (!entry || Facade.hasMediator(entry[0])) return;
    const mediator = entry[1]();
    GameApp.getInstance().popupLayer.addChild(mediator.viewComponent);
    Facade.registerMediator(mediator);
  }
}
