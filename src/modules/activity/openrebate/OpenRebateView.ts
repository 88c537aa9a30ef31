import { ActivityHead, lightButton, Sparkles, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold, onDark } from '@/component/layout/tokens';
import { RegionActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameData } from '@/model/meta/GameData';
import type { ProfileCommonData } from '@/model/meta/profile/ProfileCommonData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './OpenRebateView.layout';
import { RebateDayView } from './RebateDayView';

const RULE = 3602;
const RATES = 7426;
const LIGHTS = { width: 360, height: 240, number: 16, seed: 1010103 };
const RATE = { size: 26, bold: true, align: 'right' } as const;
const CAPTION = { size: 24, color: onDark.soft, align: 'center' } as const;
const SUM = { font: 'title', size: 44, on: 'dark', align: 'center' } as const;

export interface OpenRebateView extends Named<typeof layout> {}

/** What comes back of the payments before the server opened. Its days raise "E_RECEIVE". */
export class OpenRebateView extends AbstractFullPopup {
  private record: ProfileCommonData | null = null;

  override createChildren(): void {
    super.createChildren();
    const head = new ActivityHead({
      picture: 'ui/bg/head/rebate_coin.jpg',
      focus: 1,
      title: '開服返利',
      mark: '返',
      rule: RULE,
    });
    this.headBox.addChild(head).scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -290);
    head.setTime(GameData.regionActivityData.getRegionActivity(RegionActivityId.OPEN_REBATE)?.stopTime ?? 0);
    const [limit, first, rest] = ConstantTemplate.getValueList(RATES);
    writeIn(this.firstBox, GameResource.fill('1NT$至{0}NT$', limit), { size: 24 });
    writeIn(this.firstRate, `<#g>${first}%<#n>`, RATE);
    writeIn(this.restBox, GameResource.fill('超出{0}NT$的部分', limit), { size: 24 });
    writeIn(this.restRate, `<#g>${rest}%<#n>`, RATE);
    writeIn(this.paidBox, '我的累計儲值金額', CAPTION);
    writeIn(this.sumBox, '當前返利共計', CAPTION);
    writeIn(this.noteBox, '<#g>綁定公測帳號後，返利分3日領取<#n>', { size: 24, align: 'center' });
    for (const [i, day] of [1, 2, 3].entries()) {
      this.dayBox.addChild(new RebateDayView()).pos(i * 222, 0).dataSource = day;
    }
    lightButton(this.btnBound);
    showRedDot(this.btnBound, true);
  }

  setData(record: ProfileCommonData | null): void {
    this.record = record;
    follow(this, record, this.onUpdate);
    this.onUpdate();
  }

  private onUpdate(): void {
    const { record } = this;
    if (!record) return;
    writeIn(this.paidValue, `${record.openRebateMoney}NT$`, { ...SUM, color: gold[100] });
    writeIn(this.sumValue, `${record.getRebateMoney}仙玉`, { ...SUM, color: onDark.number });
    this.btnBound.visible = !record.boundRebate;
    writeIn(this.boundBox, record.boundRebate ? '<#g>帳號已綁定<#n>' : '', {
      font: 'title',
      size: 28,
      align: 'center',
    });
  }
}
