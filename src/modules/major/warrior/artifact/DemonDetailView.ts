import { ItemView_104_96, priceText, RecordLines, RoleView, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark, onPaper } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import { GUIDE_FORCE } from '@/model/service/pve/pve/DemonService';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { fillAwards } from './awardRow';
import type layout from './DemonDetailView.layout';
import { demonState } from './demonState';

const BAG = 14;
/** In each of both lists. */
const SHOWN_AWARDS = 4;

export interface DemonDetailView extends Named<typeof layout> {}

/** A demon, what it gives, and both ways to fight it. */
export class DemonDetailView extends AbstractPopup implements GuideClient {
  private readonly partView = new ItemView_104_96();
  private readonly records = new RecordLines({ empty: '還沒有人擊敗過牠', dark: false });
  private readonly challenges = GameData.profile.getCd(CounterId.DEMONS);
  private readonly forcedAttacks = GameData.profile.getCd(CounterId.DEMON_FORCED_ATTACKS);

  constructor(readonly boss: DemonBoss) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { boss } = this;
    const { firstKillRandomGroup, killRandomGroup } = boss.getTemplate();
    const figure = this.figureBox.addChild(new RoleView());
    figure.setData(Object.assign(boss.getRoleData(), { name: '' }), true);
    this.partBox.addChild(this.partView);
    this.recordBox.addChild(this.records);
    fillAwards(this.firstAwardBox, firstKillRandomGroup, SHOWN_AWARDS);
    fillAwards(this.normalAwardBox, killRandomGroup, SHOWN_AWARDS);
    const { itemData } = GameData;
    const held = [itemData.getItemPack(BAG), itemData.getDefaultItem(JADE)];
    for (const data of [boss, ...held, this.challenges, this.forcedAttacks]) data.onUpdate(this, this.draw);
    this.timerLoop(1000, this, this.drawState);
    this.draw();
  }

  getGuideList(): number[] {
    return [GUIDE_FORCE];
  }

  getGuideTarget(): Sprite | null {
    return this.visible && GameData.featureData.isFeatureOpen(FeatureId.ARTIFACTS) ? this.stormBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  private draw(): void {
    const { boss, forcedAttacks: cd } = this;
    const { name, level } = boss.getTemplate();
    const part = boss.getSuitPart();
    const item = part?.getArtifactTemplate() ?? null;
    const state = part?.activated ? '<#g>已啟動<#n>' : part?.activatable ? '<#g>可啟動<#n>' : '尚未獲得';
    this.partView.dataSource = item;
    this.records.setData(
      boss.kills.map((kill) => ['{0}　<#o>{1}<#n>擊敗了牠', DateUtil.format(kill.time, '{hh}:{mm}'), kill.name]),
    );
    writeIn(this.nameBox, `${name}　<#o>${level}級<#n>`, { on: 'dark', font: 'title', size: 30 });
    writeIn(this.partNameBox, item ? `${item.name}<br>${state}` : '', { on: 'dark', size: 24 });
    const style = { size: 22, align: 'center', color: onPaper.soft } as const;
    writeIn(this.challengeBox, `挑戰次數：<#g>${this.challenges.getValue()}<#n>`, style);
    let force = '<#g>今日已達購買上限<#n>';
    if (cd.getValue() > 0) force = `強攻次數：<#g>${cd.getValue()}<#n>`;
    else if (cd.getBuyCount() < cd.getVipBuyCount()) {
      force = priceText({ id: JADE, num: cd.getPriceByBuyCount(1) });
    }
    writeIn(this.forceBox, force, style);
    this.drawState();
  }

  private drawState(): void {
    const { boss } = this;
    this.challengeBtn.disabled = !boss.isReached() || !boss.isAlive();
    this.stormBtn.disabled = !boss.isReached();
    showRedDot(this.challengeBtn, GameData.demonData.invites(boss));
    showRedDot(this.stormBtn, boss.isReached() && this.forcedAttacks.getValue() > 0);
    // There is nobody to challenge until then.
    this.challengeBox.visible = boss.isAlive() || boss.getShownRefreshTime() <= DateUtil.now();
    writeIn(this.stateBox, demonState(boss), { on: 'dark', size: 24, color: onDark.soft });
  }
}
