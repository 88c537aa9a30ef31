import { AwardStrip, RoleView } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { GUARD_FODDER } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import type { ClanForest } from '@/model/meta/clan/ClanForest';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './ClanForestBattleView.layout';

const AWARD = 88;
const [SCALE, BOSS_SCALE] = [1.2, 1.5];
export const SCORE = 10200021;
const GRAIN = 34100103;
/** What every fight brings. */
export const DROPS = [SCORE, GRAIN, GUARD_FODDER];

export interface ClanForestBattleView extends Named<typeof layout> {}

/** A monster of the forest before the fight, with its wounds. */
export class ClanForestBattleView extends AbstractPopup {
  private readonly awards = new AwardStrip(AWARD, 'center');

  constructor(
    private readonly forest: ClanForest,
    readonly templateId: number,
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { roleView, awards, awardBox } = this;
    const { boss, pointId } = GameConfig.getClanForestPointTemplate(this.templateId)!;
    const { name, level, assets } = GameConfig.getPvePointTemplate(pointId)!;
    const figure = roleView.addChild(new RoleView());
    figure.showName = false;
    figure.setData(
      Object.assign(new RoleData(), { bodyAssets: assets, dir: 4, scale: boss ? BOSS_SCALE : SCALE }),
      true,
    );
    this.nameLabel.text = GameResource.fill('{0}·{1}級', name, level);
    awardBox.addChild(awards).width = awardBox.width;
    awards.setAwards(AwardItem.generate(DROPS.map((id) => ({ id, num: 1 }))));
    const cd = GameData.profile.getCd(CounterId.CLAN_FOREST);
    follow(this, this.forest, this.draw);
    cd.onUpdate(this, this.draw);
    this.draw();
  }

  draw(): void {
    const ratio = this.forest.getPoint(this.templateId)?.getHpRatio() ?? 0;
    this.hpBar.value = ratio;
    this.hpBar.label = `${Math.ceil(ratio * 100)}%`;
    this.cdLabel.text = GameResource.fill(
      '今日剩餘挑戰：{0}',
      GameData.profile.getCd(CounterId.CLAN_FOREST).getValue(),
    );
  }
}
