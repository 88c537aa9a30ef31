import { FcView, RevelButtonView } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import { ElfField } from './ElfField';
import type layout from './ElfFormationView.layout';

export interface ElfFormationView extends Named<typeof layout> {}

/** The tab on which spirits are placed. */
export class ElfFormationView extends AbstractFullPopup {
  readonly field = new ElfField();
  private readonly fcView = new FcView('center').enlarge(1.3);
  private readonly revelView = new RevelButtonView();

  get isRevelRunning(): boolean {
    return GameData.activityData.isActivityRunning(ActivityId.REVEL);
  }

  override createChildren(): void {
    super.createChildren();
    const { elfData, activityData } = GameData;
    this.fieldBox.addChild(this.field);
    this.fcBox.addChild(this.fcView).setValue(elfData.getElfPosSumFc());
    this.revelBox.addChild(this.revelView);
    elfData.onUpdate(this, () => this.fcView.setValue(elfData.getElfPosSumFc(), true));
    activityData.onUpdate(this, this.refreshRevel);
    this.refreshRevel();
  }

  refreshRevel(): void {
    this.revelBox.visible = this.isRevelRunning;
    this.revelView.refresh();
  }
}
