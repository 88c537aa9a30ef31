import type { ButtonTabData } from '@/component';
import type { MatchRecords } from '@/model/meta/tournament/FinalsRecords';
import { FinalsMatchCmd, type MyFinalsCmd } from '../../commands';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { MyFinalsView } from './MyFinalsView';
import { serviceOf } from './serviceOf';

export class MyFinalsViewMediator extends TournamentPopupMediator<MyFinalsView, MyFinalsCmd> {
  override hideWhenShowFight = true;
  protected readonly service = serviceOf(this.command.context);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    const { activityId } = service;
    view.on('TAB_SELECTED', this, ({ data }: ButtonTabData<number>) => view.select(data));
    view.on('SELECT_RECORD', null, (match: MatchRecords) => FinalsMatchCmd.start({ activityId, match }));
    view.select(this.command.context.tab);
  }
}
