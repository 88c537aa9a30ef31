import { dressButton, ListCell } from '@/component';
import type { Named } from '@/component/layout';
import type { ClanManageTemplate } from '@/conf/clan/clan';
import { Dispatcher } from '@/engine';
import type layout from './ClanHallMemberManageTab.layout';
import { followApplications } from './followApplications';

/** The ids of the menu's entries. */
export const Entry = { APPLICATIONS: 1, BADGE: 2, RENAME: 3, LOG: 4, LEAVE: 5 } as const;

export interface ClanHallMemberManageTab extends Named<typeof layout> {}

/** An entry of the menu. Raises "SELECTED" with it. */
export class ClanHallMemberManageTab extends ListCell<ClanManageTemplate> {
  private applications = 0;

  constructor() {
    super();
    this.createView('ClanHallMemberManageTab');
    this.button.on('click', null, () => Dispatcher.dispatch(this, 'SELECTED', this.dataSource));
    followApplications(this, (count) => {
      this.applications = count;
      this.redraw();
    });
  }

  protected draw({ id, name }: ClanManageTemplate): void {
    const dot = id === Entry.APPLICATIONS && this.applications > 0;
    dressButton(this.button, { label: name, kind: dot ? 'primary' : 'secondary', dot });
  }
}
