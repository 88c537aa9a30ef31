import { AwardCell, AwardStrip, RecordCell, Stamp, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { Image, Sprite } from '@/engine';
import type { FestivalLogin, LoginTemplate } from '@/model/meta/festival/FestivalLogin';
import { GameResource } from '@/utils/GameResource';

interface Day {
  state: 'future' | 'due' | 'received';
  day: number;
  awards: AwardItem[];
}

const LANTERNS = { future: 'off', due: 'on', received: 'done' };
const WIDTH = 184;
const LANTERN = 192;
const PLATE = { x: 36, y: 180, width: 112, height: 40 };
const MAIN = 96;
const OTHERS = { y: 230, size: 66 };

/** The award of one day of logging in, in its lantern. While it is due, a tap takes it. */
export abstract class LoginDayView extends RecordCell<LoginTemplate, Day, 'claim'> {
  protected abstract get login(): FestivalLogin;
  private readonly lantern = new Image();
  private readonly award = new AwardCell(MAIN);
  private readonly plate = new Sprite();
  private readonly dayBox = this.plate.addChild(new Sprite());
  private readonly others = new AwardStrip(OTHERS.size, 'center');
  private readonly stamp = new Stamp(true);

  constructor() {
    super();
    this.size(WIDTH, OTHERS.y + OTHERS.size);
    this.award.pos((WIDTH - MAIN) / 2, (LANTERN - MAIN) / 2 - 2);
    this.plate.pos(PLATE.x, PLATE.y);
    this.dayBox.size(PLATE.width, PLATE.height);
    TextureUtil.drawSkin(this.plate.graphics, 'plate', 0, 0, PLATE.width, PLATE.height);
    this.others.pos(0, OTHERS.y).width = WIDTH;
    this.stamp.pos(WIDTH / 2, LANTERN / 2);
    this.addChildren(this.lantern, this.award, this.plate, this.others, this.stamp);
    this.on('click', this, this.onTap);
  }

  protected describe(template: LoginTemplate): Day {
    const { id, loginDay, awards } = template;
    const { login } = this;
    const isReceived = login.received.includes(id);
    const state = isReceived ? 'received' : login.canReceive(template) ? 'due' : 'future';
    return { state, day: loginDay, awards: AwardItem.generate(awards) };
  }

  protected override alsoFollows() {
    return [this.login];
  }

  protected override reset(): void {
    this.stamp.reset();
    this.others.rewind();
  }

  protected draw({ state, day, awards: [first, ...others] }: Day): void {
    const { award } = this;
    this.name = `day${day}`;
    const mark = state === 'future' ? 'none' : state;
    this.lantern.skin = `ui/festival/day_lantern_${LANTERNS[state]}.png`;
    award.dataSource = first;
    award.mark = mark;
    this.others.setAwards(others, mark === 'due' ? 'none' : mark);
    writeIn(this.dayBox, GameResource.fill('第{0}天', day), {
      on: 'dark',
      font: 'title',
      color: gold[100],
      align: 'center',
    });
    this.stamp.show(state === 'received' ? '已領取' : '');
  }

  private onTap(): void {
    if (this.data?.state === 'due') this.raise('claim');
  }
}
