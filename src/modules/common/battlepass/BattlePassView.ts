import { ActivityHead, PassHead, Sparkles } from '@/component';
import type { Named } from '@/component/layout';
import type { BattlePassData } from '@/model/meta/achieve/BattlePassData';
import { follow } from '@/model/meta/Updater';
import { FEATURE_PASS } from '@/model/service/common/achieve/BattlePassService';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { AbstractFullTabPopup } from '@/view';
import type layout from './BattlePassView.layout';

const RULE = 6001;

export interface BattlePassView extends Pick<Named<typeof layout>, 'headBox' | 'levelBox'> {}

/** The frame of the bounty pass: the season's time and the level, over its awards or its quests. */
export class BattlePassView extends AbstractFullTabPopup {
  readonly levelHead = new PassHead((level) => this.needOf(level), '完成懸賞任務可以<#fff799>提升等級<#n>');
  private readonly head = new ActivityHead({
    picture: AssetsUtil.getUIBgUrl('battle_pass_bg.jpg'),
    title: '懸賞令',
    mark: '令',
    across: true,
    rule: RULE,
  });
  private data: BattlePassData | null = null;

  get featureId(): number {
    return FEATURE_PASS;
  }

  override createChildren(): void {
    super.createChildren();
    this.headBox.addChild(this.head);
    this.head.scene.addChild(Sparkles.shop({ width: 320, height: 220, number: 12, seed: RULE })).pos(380, -260);
    this.levelBox.addChild(this.levelHead);
  }

  setData(data: BattlePassData): void {
    this.data = data;
    follow(this, data, this.draw);
    this.draw();
  }

  private needOf(level: number): number {
    const { data } = this;
    return data && level < data.maxLevel ? (data.getCurrBattlePassTemplate()?.levelExp ?? 0) : 0;
  }

  private draw(): void {
    if (!this.data) return;
    const { stopTime, battlePassLevel, battlePassExp } = this.data;
    this.head.setTime(stopTime, { pattern: '本期剩餘：<#g>{0}<#n>' });
    this.levelHead.setLevel(battlePassLevel, battlePassExp);
  }
}
