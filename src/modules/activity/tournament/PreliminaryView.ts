import { CdContext, CdView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { AssetsUtil } from '@/media/AssetsUtil';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import type { PartnerData } from '@/model/meta/tournament/PartnerData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './PreliminaryView.layout';

export interface PreliminaryView extends Named<typeof layout> {}

/** The preliminaries: the player's tier, how far the next one is, and the way to his next opponent. */
export abstract class PreliminaryView extends AbstractFullPopup {
  protected abstract readonly data: PartnerData;
  /** The counter of the challenges. */
  abstract readonly attempts: number;
  /** The item that brings more of them, if any does. */
  protected readonly attemptItem: number = 0;
  /** Begins the names of its tiers' pictures. */
  protected abstract readonly prefix: string;
  /** The score of which the player knows. A fight changes the own one before it has ended. */
  lastScore = 0;
  private readonly cdView = new CdView();

  override createChildren(): void {
    super.createChildren();
    const { attemptItem: id } = this;
    const cd = GameData.profile.getCd(this.attempts);
    const look = { fontColor: onDark.text, cdFontColor: onDark.number };
    const item = id ? { itemTemplateId: id, iconTex: UIUtil.getMiddleItemUrl(id), showMax: false } : {};
    this.cdView.setContext(new CdContext({ cd, desc: '挑戰次數：', ...item, ...look }));
    this.cdBg.addChild(this.cdView);
    follow(this, this.data, this.draw);
    this.refresh();
  }

  /** The player has heard of his score. */
  refresh(): void {
    this.lastScore = this.data.myInfo.score;
    this.draw();
  }

  protected draw(): void {
    const { data } = this;
    const { score, rank } = data.myInfo;
    const tier = data.getPreScoreTemplate(score);
    const next = data.terms.sheets.tiers().find(({ id }) => id > tier.id);
    this.tierImg.skin = AssetsUtil.getUIBgUrl(`${this.prefix}_tier_${tier.id}.png`);
    this.tierLabel.text = tier.name;
    const place = rank > 0 ? GameResource.fill('第{0}名', rank) : '未上榜';
    const text = GameResource.fill('積分：<#o>{0}<#n>　{1}', score, place);
    writeIn(this.scoreBox, text, { size: 24, align: 'right', on: 'dark' });
    this.scoreBar.label = next ? `${score}/${next.scoreFloor}` : '最高段位';
    this.scoreBar.value = next ? (score - tier.scoreFloor) / (next.scoreFloor - tier.scoreFloor) : 1;
  }
}
