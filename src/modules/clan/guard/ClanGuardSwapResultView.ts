import { ResultPopup } from '@/component';
import { Sprite } from '@/engine';
import type { ClanGuard } from '@/model/meta/clan/ClanGuard';
import { GuardView } from '../GuardView';

const GAP = 40;

/** The beasts after they have changed their levels. */
export class ClanGuardSwapResultView extends ResultPopup {
  constructor(readonly guards: readonly ClanGuard[]) {
    super({ frame: 'card', title: '轉換成功' });
  }

  override createChildren(): void {
    super.createChildren();
    const row = new Sprite();
    this.guards.forEach((guard, i) => {
      const cell = row.addChild(new GuardView());
      cell.x = i * (cell.width + GAP);
      cell.dataSource = guard;
      row.size(cell.x + cell.width, cell.height);
    });
    this.stack(row);
  }
}
