import { ButtonBox, showRedDot } from '@/component';
import { Dispatcher, Image } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';

export const BADGE = 94;

/** One of the days. A tap raises "DAY_TAB_SELECT" with its number; those after tomorrow take none. */
export class DayBadge extends ButtonBox {
  private readonly picture = this.addChild(new Image());
  private readonly cover = this.addChild(new Image(AssetsUtil.getSevenDaysUrl('lock_gray.png')));

  constructor(readonly day: number) {
    super();
    this.name = `day${day}`;
    this.size(BADGE, BADGE);
  }

  show(today: number, isChosen: boolean, hasTip: boolean): void {
    const { day, picture, cover } = this;
    const isLocked = day > today + 1;
    const number = `num_${isChosen ? 'select' : 'unselect'}_${day}.png`;
    picture.skin = AssetsUtil.getSevenDaysUrl(isLocked ? 'locked.png' : number);
    cover.visible = day === today + 1;
    this.mouseEnabled = !isLocked;
    showRedDot(this, hasTip, BADGE - 12, 12);
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'DAY_TAB_SELECT', this.day);
  }
}
