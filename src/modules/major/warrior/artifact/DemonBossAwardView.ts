import type { Named } from '@/component/layout';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import { AbstractPopup } from '@/view';
import { fillAwards } from './awardRow';
import type layout from './DemonBossAwardView.layout';

/** There is room for one in each of both lists. */
const LINE = 88;

export interface DemonBossAwardView extends Named<typeof layout> {}

/** What a demon gives to the first who beats it, and to the others. */
export class DemonBossAwardView extends AbstractPopup {
  constructor(private readonly boss: DemonBoss) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { firstKillRandomGroup, killRandomGroup } = this.boss.getTemplate();
    const [first, normal] = [
      fillAwards(this.firstAwardBox, firstKillRandomGroup),
      fillAwards(this.normalAwardBox, killRandomGroup),
    ].map((height) => Math.max(0, height - LINE));
    this.normalBox.y += first;
    this.height += first + normal;
  }
}
