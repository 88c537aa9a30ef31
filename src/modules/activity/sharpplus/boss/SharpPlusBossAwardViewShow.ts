import { AwardStrip, dressButton, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { SharpPlusBossAwardTemplate } from '@/conf/activity/SharpPlusBossAwardTemplate';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './SharpPlusBossAwardViewShow.layout';

const [CELL, GAP] = [88, 12];
const WAN = 10_000;

export interface SharpPlusBossAwardViewShow extends Named<typeof layout> {}

/** What one tier of damage brings. */
export class SharpPlusBossAwardViewShow extends AbstractPopup {
  constructor(readonly template: SharpPlusBossAwardTemplate) {
    super(true);
  }

  get isDue(): boolean {
    return GameData.sharpData.getBossAwardState(this.template) === 'due';
  }

  override createChildren(): void {
    super.createChildren();
    const { awards, hurt } = this.template;
    const strip = this.awardBox.addChild(new AwardStrip(CELL));
    strip.width = Math.min(this.awardBox.width, awards.length * (CELL + GAP) - GAP);
    strip.x = (this.awardBox.width - strip.width) / 2;
    strip.setAwards(awards);
    const text = GameResource.fill('{0}達<#g>{1}<#n>可領', '傷害', GameResource.getLongNumber(hurt, WAN));
    writeIn(this.hintBox, text, { size: 24, align: 'center' });
    follow(this, GameData.sharpData, this.draw);
    this.draw();
  }

  private draw(): void {
    dressButton(this.receiveBtn, this.isDue ? { label: '領取', dot: true } : { label: '確定' });
  }
}
