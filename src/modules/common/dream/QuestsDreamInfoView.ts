/*
 * Shows one dream large, with title, poem and progress, above a strip of all dreams. Everything
 * turns on changeSelect, which settles the choice, keeps it in selectDream, marks the dream
 * objects and then follows the chosen one, so that drawInfo runs again on its updates. The guide
 * steps read the same selectDream to point at a cell of the strip or at the recall button.
 */
import { Sparkles, showRedDot, TitleSweep, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { parseSides, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { DreamInfo } from '@/model/meta/quests/DreamInfo';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { QuestsDreamInfoItem } from './QuestsDreamInfoItem';
import type layout from './QuestsDreamInfoView.layout';

/** So many cells show without any scrolling. */
const DREAM_INFO_NUM = 3;
/**
 * Filled in this order: name, colour of the count, endings reached, endings in all.
 */
const PROGRESS = '{0}<#fff45c>（已達成<{1}>{2}<#n>/{3}）<#n>';
const SKY = { x: 20, y: 240, width: 680, height: 480, number: 18 };

const hasReturned = ({ status }: DreamInfo) => status === DreamInfo.STATUS_RETURNED;

/** Three lessons, each with a step that chooses the dream and one that enters it. */
const GUIDES: Record<number, (view: QuestsDreamInfoView, dream: DreamInfo) => Sprite | null | false> = {
  // The two steps of a lesson exclude each other: while the chosen dream is locked the first
  // points at an unlocked cell, and once an unlocked one is chosen only the second has a target.
  16802: (view, dream) => !dream.isUnlocked() && view.cellOf((other) => other.isUnlocked()),
  16803: (view, dream) => dream.isUnlocked() && view.recallBtn,
  16902: (view) => view.cellOf((other) => other === GameData.questsDreamData.getEndingDreamInfo()),
  16903: (view) => !!GameData.questsDreamData.getEndingDreamInfo() && view.recallBtn,
  17002: (view, dream) => !hasReturned(dream) && view.cellOf(hasReturned),
  17003: (view, dream) => hasReturned(dream) && view.recallBtn,
};

export interface QuestsDreamInfoView extends Named<typeof layout> {}

/** One dream under its night sky, and all of them in a strip. */
export class QuestsDreamInfoView extends AbstractFullPopup implements GuideClient {
  selectDream!: DreamInfo;

  override createChildren(): void {
    super.createChildren();
    const { questsList } = this;
    const dreams = GameData.questsDreamData.dreamInfoList;
    const [, right, , left] = parseSides(questsList.margin);
    questsList.itemRender = QuestsDreamInfoItem;
    questsList.array = dreams;
    // The last cell needs no gap behind it, so one spaceX comes off before the margins go on:
    // three cells of cellWidth w give 3w - 12 + 8 + 8 = 3w + 4. A strip longer than the screen is
    // capped at its width and scrolls.
    questsList.width = Math.min(this.width, dreams.length * questsList.cellWidth - questsList.spaceX + left + right);
    this.skyBox.addChild(Sparkles.lighten(SKY, { ...SKY, seed: 1 }));
    this.skyBox.mouseEnabled = false;
    TitleSweep.over(this.titleView);
    this.changeSelect();
  }

  /** Without a dream it takes the last with an award, else the last that is unlocked. */
  changeSelect(templateId = 0): void {
    const { dreamInfoList: dreams, dreamInfoMap } = GameData.questsDreamData;
    // The first dream is the last resort even when it's locked. The list mustn't be empty, or the
    // skins below would have no templateId to read.
    const chosen =
      dreamInfoMap[templateId] ??
      dreams.findLast((dream) => dream.hasFlag(DreamInfo.RED_TIPS)) ??
      dreams.findLast((dream) => dream.isUnlocked()) ??
      dreams[0];
    this.selectDream = chosen;
    // Goes through all dreams, not just the chosen one, so that the former choice loses its mark.
    for (const dream of dreams) {
      dream.setFlag(DreamInfo.FLAGABLE_SELECTED, dream === chosen);
      dream.update();
    }
    // One less than the index puts the choice in the middle of three cells: index 4 scrolls to 3
    // and shows 3, 4 and 5. Index 0 would give -1, hence the floor.
    if (dreams.length > DREAM_INFO_NUM) this.questsList.tweenTo(Math.max(0, dreams.indexOf(chosen) - 1));
    this.bg.skin = AssetsUtil.getDreamBgUrl(chosen.templateId);
    this.titleView.skin = AssetsUtil.getDreamQuestsBgUrl(`title_${chosen.templateId}`);
    this.poemView.skin = AssetsUtil.getDreamQuestsBgUrl(`poem_${chosen.templateId}`);
    follow(this, chosen, this.drawInfo);
    // Draws the present state at once; follow is there for the updates to come.
    this.drawInfo();
  }

  cellOf(test: (dream: DreamInfo) => boolean): Sprite | null {
    return this.questsList.getCell(this.questsList.array.findIndex(test));
  }

  getGuideList(): number[] {
    return Object.keys(GUIDES).map(Number);
  }

  getGuideTarget(id: number): Sprite | null {
    // Uses || because a step whose condition fails returns false, which ?? would let through. An
    // unknown id ends as null too.
    return GUIDES[id]?.(this, this.selectDream) || null;
  }

  getGuideRect(): null {
    return null;
  }

  private drawInfo(): void {
    const { selectDream: dream, recallBtn, awardBtn } = this;
    const template = dream.getTemplate();
    const { reached, all } = dream.countEndings();
    recallBtn.visible = awardBtn.visible = this.progressView.visible = template.open;
    this.noOpenImg.visible = !template.open;
    // With 2 of 3 endings the count reads 2/3 in yellow, with 3 of 3 it turns red.
    const text = GameResource.fill(PROGRESS, template.name, reached >= all ? '#ff4a4a' : '#FFF45C', reached, all);
    writeIn(this.progressBox, text, { on: 'dark', size: 24, align: 'center' });
    showRedDot(recallBtn, dream.hasFlag(DreamInfo.RED_TIPS | DreamInfo.FIRST_FINISH_QUEST_DREAM));
    showRedDot(awardBtn, dream.hasFlag(DreamInfo.RED_TIPS));
  }
}
