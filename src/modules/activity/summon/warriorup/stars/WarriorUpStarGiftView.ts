import { ActivityHead, ListEntrance, SheetHeight, Sparkles, showRedDot, WarriorView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { follow } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { HeadHero } from '../HeadHero';
import { WarriorUpStarGiftItemView } from './WarriorUpStarGiftItemView';
import type layout from './WarriorUpStarGiftView.layout';

/** Seen from the left end of the head's foot. */
const LIGHTS = { x: 330, y: -260, width: 360, height: 230, number: 14 };

/** Where the button for another partner stands as long as there is one to lock. */
const BESIDE_LOCK = 150;

export interface WarriorUpStarGiftView extends Named<typeof layout> {}

/** The player locks a partner, and whatever that one reaches brings gifts. */
export class WarriorUpStarGiftView extends AbstractFullPopup {
  private readonly hero = new HeadHero('warriorUpLotterStarGift');
  private readonly card = new WarriorView(104, 96, false);
  private selectWarrior: Warrior | null = null;

  constructor(readonly upType: WarriorUpType) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { upType, awardList } = this;
    const picture = AssetsUtil.getUIBgUrl(`warriorup${upType.templateId}/warrior_up_star_gift_bg.jpg`);
    const head = this.headBox.addChild(
      new ActivityHead({
        picture,
        title: '升星贈禮',
        mark: '星',
        across: true,
        rule: upType.getLotteryTemplate().getRule(4),
      }),
    );
    head.setTime(upType.getActivity()?.stopTime ?? 0, {
      pattern: '<#qg>{0}<#n>後結束',
      format: (ms) => GameResource.getFormatTimeDMS(ms),
    });
    head.scene.addChild(Sparkles.lighten(LIGHTS, { ...LIGHTS, seed: 1 }));
    this.headBox.addChild(this.hero);
    this.cardBox.addChild(this.card).mouseEnabled = false;
    awardList.itemRender = WarriorUpStarGiftItemView;
    new ListEntrance(awardList, 'rise');
    this.addChild(new SheetHeight(awardList));
    follow(this, upType, this.draw);
    this.draw();
    awardList.array = upType.starGiftList;
  }

  private draw(): void {
    const { upType, hero, card, addBtn, switchBtn, lockBtn, linkBtn } = this;
    const warrior = upType.getStarWarrior();
    const isLocked = upType.isStarLocked;
    this.refreshSelect(warrior);
    if (warrior) hero.show(warrior.formDic[warrior.template.initForm]);
    else hero.showUnknown();
    card.dataSource = warrior;
    addBtn.visible = !warrior;
    switchBtn.visible = !isLocked;
    switchBtn.label = warrior ? '更換' : '選擇';
    switchBtn.right = warrior ? BESIDE_LOCK : lockBtn.right;
    lockBtn.visible = !!warrior && !isLocked;
    showRedDot(lockBtn, lockBtn.visible);
    const next = upType.getNextWarriorUpStarGiftTemplate();
    linkBtn.visible = isLocked && !!next;
    linkBtn.label = !warrior?.recruited ? '前往招募' : next?.isAwaken() ? '前往覺醒' : '前往升星';
    writeIn(this.nameBox, warrior?.template.name ?? '尚未選擇夥伴', { font: 'title', size: 30 });
    const note = isLocked ? '本期夥伴已鎖定' : '選擇夥伴並鎖定後才可購買';
    writeIn(this.noteBox, note, { size: 20, color: onPaper.soft });
  }

  /** What he reaches meanwhile shows at once. */
  private refreshSelect(warrior: Warrior | null): void {
    if (warrior === this.selectWarrior) return;
    this.selectWarrior?.offUpdate(this, this.onWarrior);
    this.selectWarrior = warrior;
    warrior?.onUpdate(this, this.onWarrior);
  }

  private onWarrior(): void {
    this.draw();
    this.awardList.refresh();
  }
}
