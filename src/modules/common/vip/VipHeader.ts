import { ProgressSequence, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold, onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { VipTemplate } from '@/conf/shop/VipTemplate';
import { View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type layout from './VipHeader.layout';

const VIP_EXPERIENCE = 10100031;
/** For each level that the bar runs through, and before it first fills. */
const STEP_MS = 320;

export interface VipHeader extends Named<typeof layout> {}

/** The player's VIP level, and a bar that runs through the levels that he gains. */
export class VipHeader extends View {
  displayLevel = GameData.profile.vip;
  displayExp = 0;

  private sequence: ProgressSequence | null = null;

  /** `tellsGoal`: what the next level takes stands above the bar, else the level's title. */
  constructor(private readonly tellsGoal: boolean) {
    super();
    this.createView('VipHeader');
    const rate = '每消耗<#fff799>1NT$<#n>贈送<#fff799>10特權經驗<#n>';
    writeIn(this.rateBox, rate, { on: 'dark', size: 20, color: onDark.soft });
    // Experience and level come in two messages, and make one run.
    const soon = () => this.callLater(this, this.onProfileUpdate);
    GameData.profile.onUpdate(this, soon);
    GameData.profile.on('PROFILE_VIP_UPDATE', this, soon);
    GameData.itemData.getDefaultItem(VIP_EXPERIENCE).onUpdate(this, soon);
    this.onProfileUpdate(STEP_MS);
  }

  /** What comes during a run waits for its end, which looks again. */
  private onProfileUpdate(delay = 0): void {
    const { vip } = GameData.profile;
    const exp = GameData.itemData.getItemNum(VIP_EXPERIENCE);
    this.draw();
    if (this.sequence || (vip === this.displayLevel && exp === this.displayExp)) return;
    const sequence = new ProgressSequence();
    const first = Math.min(vip, this.displayLevel);
    for (let level = first; level <= vip; level++) {
      const total = totalOf(level);
      const to = level === vip ? exp : total;
      const from = level === first ? Math.min(this.displayExp, to) : 0;
      sequence.add(from, to, total, level, SpeedUtil.transformTime(STEP_MS));
    }
    this.sequence = sequence;
    sequence.start(this, this.onVipExpTweenUpdate, SpeedUtil.transformTime(delay));
  }

  private onVipExpTweenUpdate(_upgrade: boolean, complete: boolean): void {
    const { value, level } = this.sequence!;
    this.displayExp = Math.round(value);
    this.displayLevel = level;
    if (complete) this.sequence = null;
    if (complete) this.onProfileUpdate();
    else this.draw();
  }

  private draw(): void {
    const { displayExp: exp, displayLevel: level, expBar } = this;
    const total = totalOf(level);
    this.crest.skin = AssetsUtil.getVipTagUrl(GameData.profile.vip);
    expBar.value = total > 0 ? Math.min(1, exp / total) : 0;
    expBar.label = `${exp}/${total}`;
    if (this.tellsGoal) writeIn(this.goalBox, goalText(level, exp), { on: 'dark' });
    else writeIn(this.goalBox, `尊貴的${GameData.profile.vip}級貴賓`, { font: 'title', size: 26, color: gold[100] });
  }
}

const templateOf = (level: number) => GameConfig.getVipTemplate(Math.min(level, VipTemplate.getMaxVipLevel()));

/** Null at the top, and while the server is too young for it. */
function nextOf(level: number): VipTemplate | null {
  const next = GameConfig.getVipTemplate(level + 1);
  return next?.isOpen(GameData.globalInfo.getOpenDay()) ? next : null;
}

/** What fills the bar of a level. */
const totalOf = (level: number) => (nextOf(level) ?? templateOf(level))?.exp ?? 0;

function goalText(level: number, exp: number): string {
  const next = nextOf(level);
  if (!next) return GameResource.fill('<#ffffff>恭喜您已啟動<#n>{0}', templateOf(level)?.name ?? '');
  const pattern = '再獲得<#fff799>{0}特權經驗<#n>即可啟動<#fff799>{1}<#n>';
  return GameResource.fill(pattern, Math.max(0, next.exp - exp), next.name);
}
