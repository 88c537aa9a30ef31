import { ListCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { CounterId } from '@/conf/profile/CounterId';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Cd } from '@/model/meta/profile/Cd';
import { GameResource } from '@/utils/GameResource';
import type layout from './AchieveQuestsItemView.layout';

const MOST_ASSISTS = 6;

/** Mirage awards and helps count their uses as purchases. */
export function usesLeft(cd: Cd): number {
  const id = cd.getTemplate()?.id;
  if (id !== CounterId.DEVIL_MIRAGE_AWARD && id !== CounterId.TEAM_POINT_HELPS) return cd.getValue();
  const vip = GameData.profile.getVipTemplate();
  if (!vip) return 0;
  const most = id === CounterId.DEVIL_MIRAGE_AWARD ? vip.devilMirageBuyCount + 1 : MOST_ASSISTS;
  return Math.max(0, most - cd.getBuyCount());
}

/** When its uses will be of use; empty when that is now. */
export const lockOf = (cd: Cd): string => GameData.featureData.getLockDesc(cd.getTemplate()?.feature ?? 0);

export interface AchieveQuestsItemView extends Named<typeof layout> {}

/** Something that the player can still do today. Its button raises "PUTH_FEATURE" with the counter. */
export class AchieveQuestsItemView extends ListCell<Cd> {
  constructor() {
    super();
    this.createView('AchieveQuestsItemView');
    this.pathBtn.on('click', this, () => Dispatcher.dispatch(this, 'PUTH_FEATURE', this.dataSource));
  }

  protected draw(cd: Cd): void {
    const template = cd.getTemplate();
    const left = usesLeft(cd);
    const lock = lockOf(cd);
    writeIn(this.nameBox, template?.name, { bold: true });
    const color = lock ? onPaper.soft : left ? onPaper.good : onPaper.bad;
    writeIn(this.countBox, lock || GameResource.fill('剩餘{0}次', left), { size: 20, color });
    this.pathBtn.visible = !!template?.feature && !lock;
  }
}
