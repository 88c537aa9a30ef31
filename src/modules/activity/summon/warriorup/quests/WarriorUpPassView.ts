import { fillParent, PassHead, PassTrack, SheetHeight } from '@/component';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { Box, Dispatcher, View } from '@/engine';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { follow } from '@/model/meta/Updater';
import { WarriorUpPassViewItem } from './WarriorUpPassViewItem';

const LEVEL_NEED = 6201;
const TRACK_Y = 126;

/** The pass of a theme: its level, and what each brings. Raises "E_WARRIOR_UP_PASS_PATH" for more experience. */
export class WarriorUpPassView extends View {
  private readonly levelHead = new PassHead((level) =>
    level < this.upType.maxPassLevel ? ConstantTemplate.getIntValue(LEVEL_NEED) : 0,
  );
  readonly track = new PassTrack(WarriorUpPassViewItem, { free: '基礎' });
  readonly levelBuyBtn = this.levelHead.levelBuyBtn;
  readonly buyHighBtn = this.track.buyHighBtn;

  constructor(readonly upType: WarriorUpType) {
    super();
    fillParent(this);
  }

  override createChildren(): void {
    super.createChildren();
    const { upType, levelHead, track } = this;
    const trackBox = Object.assign(new Box(), { left: 0, right: 0, top: TRACK_Y, bottom: 0 });
    this.addChildren(levelHead, trackBox);
    trackBox.addChild(track);
    this.addChild(new SheetHeight(track.awardList));
    levelHead.levelAddBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_WARRIOR_UP_PASS_PATH'));
    // What was gained since the last look is shown as it comes.
    if (upType.currPassLevel) levelHead.setLevel(upType.currPassLevel, 0);
    follow(this, upType, this.draw);
    this.draw();
    this.refreshAwardListScroll();
  }

  /** By then the rows have their places. */
  refreshAwardListScroll(): void {
    this.callLater(this, this.scroll);
  }

  private scroll(): void {
    this.track.scrollTo(this.upType.scrollToNum);
  }

  private draw(): void {
    const { upType, levelHead, track } = this;
    const { passLevel, passExp, maxPassLevel } = upType;
    levelHead.setLevel(passLevel, passExp);
    upType.currPassLevel = passLevel;
    track.setPrice({ money: upType.getWarriorUpPassTemplate()?.getHighPrice() ?? 0 }, upType.buyHighPass);
    track.setLevels(upType.passLevelList, passLevel < maxPassLevel ? (level) => upType.isMilestone(level) : null);
  }
}
