import { onPaper } from '@/component/layout/tokens';
import { type Callback, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { CareerAwardView } from '../../CareerAwardView';
import { hunterExp } from '../hunterExp';
import { HuntSummary } from './HuntSummary';

/** The end of a hunt: its coins, its kills, and how it adds to the hunter's experience. */
export class HunterAwardAlert extends CareerAwardView {
  constructor(handler: Callback) {
    super(hunterExp(), { title: '狩獵', holdsFirstSecond: true, handler });
  }

  override createChildren(): void {
    super.createChildren();
    const { hunterInfo } = GameData.careerData;
    const level = hunterInfo.getCurrLevelTemp();
    const bar = new Sprite().size(480, 64);
    bar.addChild(this.expBar);
    const gain = level?.getNextTemplate() ? GameResource.fill('經驗+{0}', level.huntExp) : '';
    bar.graphics.fillText(gain, 480, 34, { font: 'body', size: 22, color: onPaper.warn, align: 'right' });
    this.stack(bar, new HuntSummary(hunterInfo, '累積狩獵幣', '', hunterInfo.currentRes ? '獵幣已放入背包' : ''));
  }
}
