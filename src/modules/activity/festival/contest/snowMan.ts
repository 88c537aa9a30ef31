import { WeatherView } from '@/component';
import { snowManLook } from './contestLooks';
import { FestivalContestView } from './FestivalContestView';
import { FestivalContestViewMediator } from './FestivalContestViewMediator';

const SNOW = 704;

export class FestivalSnowManView extends FestivalContestView {
  constructor() {
    super(snowManLook);
  }

  override createChildren(): void {
    super.createChildren();
    this.addChildAt(new WeatherView(SNOW, SNOW), this.getChildIndex(this.bg) + 1);
    this.frameLoop(1, this, this.sway);
  }
}

export class FestivalSnowManViewMediator extends FestivalContestViewMediator<FestivalSnowManView> {}
