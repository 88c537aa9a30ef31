import { CountPopup } from '@/component';
import { JADE } from '@/conf/goods';
import type { Inspire } from '@/model/meta/tournament/FinalsRecords';
import type { TournamentService } from '@/model/service/activity/tournament/TournamentService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator, openPopup } from '@/view';
import type { FinalsInspireCmd } from '../../commands';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { FinalsInspireView } from './FinalsInspireView';
import { serviceOf } from './serviceOf';

const MOST = 3;

/** How often more. */
class FinalsInspireNumView extends CountPopup {
  constructor(
    readonly service: TournamentService,
    readonly inspire: Inspire,
  ) {
    const { getRoundName, inspireStep } = service.data.finals;
    super({
      title: '鼓舞',
      buyLabel: '鼓舞',
      of: inspire,
      max: () => MOST - inspire.inspireCount,
      text: (count) =>
        GameResource.fill(
          '{0}　<#g>攻防+{1}%<#n>',
          getRoundName(inspire.battleType),
          (inspire.inspireCount + count) * inspireStep,
        ),
      price: (count) => ({ id: JADE, num: service.priceOf(inspire.inspireCount, count) }),
    });
  }
}

class FinalsInspireNumViewMediator extends AbstractPopupMediator<FinalsInspireNumView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.onBuy(this, (count) => view.service.offlineInspire(view.inspire, count), 'FINALS_INSPIRED');
  }
}

export class FinalsInspireViewMediator extends TournamentPopupMediator<FinalsInspireView, FinalsInspireCmd> {
  override hideWhenShowFight = true;
  protected readonly service = serviceOf(this.command.context);

  override onRegister(): void {
    super.onRegister();
    const { service } = this;
    this.view.on('SELECT_RECORD', null, (inspire: Inspire) =>
      openPopup(FinalsInspireNumViewMediator, FinalsInspireNumView, service, inspire),
    );
  }

  /** What it shows doesn't come with the login. */
  override onReconnected(): void {
    this.service.getInspireList(false);
  }
}
