import { AbstractFullTabPopup, RoleView } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { Rect } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import type layout from './YamaBossAwardView.layout';

/** He looks out from behind the paper, with all of his head, and grows with the room above it. */
const PEEK = { above: 130, scale: 1.1, most: 2, tall: 210, gap: 8 };

export interface YamaBossAwardView extends Named<typeof layout> {}

/** Who has hurt the boss most, and what that brings. */
export class YamaBossAwardView extends AbstractFullTabPopup {
  override readonly ground = 'ui/bg/yama_den.jpg';

  private readonly boss = new RoleView();

  get featureId(): number {
    return 100501081;
  }

  override createChildren(): void {
    super.createChildren();
    const { boss, bossBox } = this;
    const bodyAssets =
      GameConfig.getPvePointTemplate(GameData.yamaTierData.getYamaBossTemplate()?.pointId ?? 0)?.assets ?? 0;
    boss.showName = false;
    boss.setData(Object.assign(new RoleData(), { bodyAssets, dir: 4 }), true);
    bossBox.addChild(boss);
  }

  override layout(): void {
    super.layout();
    const { width, height } = this.bossBox;
    const scale = Math.min(PEEK.most, (PEEK.scale * height) / PEEK.above);
    this.bossBox.scrollRect = new Rect(0, 0, width, height);
    this.boss.pos(width / 2, Math.max(height + 50 * scale, PEEK.gap + PEEK.tall * scale)).scale(scale);
  }
}
