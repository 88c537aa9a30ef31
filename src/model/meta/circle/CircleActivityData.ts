import { GameConfig } from '@/conf/GameConfig';
import { chance } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { TalkLine } from '@/model/meta/TalkLine';
import { Updater } from '@/model/meta/Updater';
import type { CircleFavorAward } from './CircleFavorAward';
import type { CircleFavorWarrior } from './CircleFavorWarrior';
import type { CircleTeamWorkAward } from './CircleTeamWorkAward';
import type { CircleTeamWorkGift } from './CircleTeamWorkGift';
import type { MakeGift, MakeGiftOption } from './MakeGift';

/** What the favoured partner asks. */
export interface CircleFavorQuestion {
  answer: string[];
  /** What he has said before, by its id. */
  dialogue: number;
  bestExp: number;
  otherExp: number;
  /** Empty until the player has answered. */
  rightAnswer: string;
  /** The dialogue that follows, by its id. */
  afterDialogue: number;
}

/** A level of favour. The last one needs nothing more. */
export interface CircleFavorLevel {
  level: number;
  needExp: number;
}

export interface CircleFavorDialogue {
  id: number;
  lines: { content: string; isSelf: boolean }[];
}

const BUBBLES = 4;

/** The recurring activities. */
export class CircleActivityData extends Updater {
  /** Packs that the player puts together, and what he may choose for them. */
  makeGiftList: MakeGift[] = [];
  makeGiftMap: Record<number, MakeGift> = {};
  makeGiftOtherAwardList: MakeGiftOption[] = [];
  makeGiftOtherAwardMap: Record<number, MakeGiftOption> = {};

  favorQuestion: CircleFavorQuestion | null = null;
  favorMsgList: TalkLine[] = [];
  /** The partner has reached another level, and no screen has shown it yet. */
  favorLevelUp = false;
  /** The form of the partner who is picked, and not favoured yet. */
  temporaryFormId = 0;
  circleFavorWarriorList: CircleFavorWarrior[] = [];
  circleFavorWarriorMap: Record<number, CircleFavorWarrior> = {};
  circleFavorAwardList: CircleFavorAward[] = [];
  circleFavorAwardMap: Record<number, CircleFavorAward> = {};
  circleFavorTempList: CircleFavorLevel[] = [];
  circleFavorLevelMap: Record<number, CircleFavorLevel> = {};
  circleFavorDialogueList: CircleFavorDialogue[] = [];
  circleFavorDialogueMap: Record<number, CircleFavorDialogue> = {};

  circleTeamWorkAwardMap: Record<number, CircleTeamWorkAward> = {};
  circleTeamWorkGiftList: CircleTeamWorkGift[] = [];
  circleTeamWorkGiftMap: Record<number, CircleTeamWorkGift> = {};

  /** One of the packs costs nothing today. */
  get isTeamWorkGiftDue(): boolean {
    return this.circleTeamWorkGiftList.some((gift) => gift.isFree() && gift.checkLimitBuy());
  }

  getMakeGiftByGroup(giftGroup: number): MakeGift | null {
    return this.makeGiftList.find(({ selectAwardMap }) => giftGroup in selectAwardMap) ?? null;
  }

  /** The form of the partner whose boxes show: the favoured one, or who is picked. */
  get shownFormId(): number {
    return GameData.profile.activityData.circleFavor.circleFavorWarriorId || this.temporaryFormId;
  }

  getCurrFavorAwardList(): CircleFavorAward[] {
    return this.shownFormId ? this.circleFavorAwardList : [];
  }

  /** What the partners' boxes hold, each time others; one for each bubble, though there may be fewer partners. */
  getBubbleFavorAwardList(): number[] {
    const fragments = this.circleFavorWarriorList.flatMap(
      ({ formId }) => GameConfig.getWarriorFormTemplate(formId)?.fragment || [],
    );
    const first = Math.floor(chance() * fragments.length);
    return fragments.length ? Array.from({ length: BUBBLES }, (_, i) => fragments[(first + i) % fragments.length]) : [];
  }

  /** Adds what a dialogue says to the talk. */
  addFavorMsg(id: number): void {
    const { profile } = GameData;
    const { avatar: fromAvatar, avatarBox: fromAvatarBox } = profile;
    const form = GameConfig.getWarriorFormTemplate(profile.activityData.circleFavor.circleFavorWarriorId);
    for (const { content, isSelf } of this.circleFavorDialogueMap[id]?.lines ?? []) {
      const head = isSelf
        ? { fromBodyAssets: profile.getBodyAssets(), fromAvatar, fromAvatarBox }
        : { fromBodyAssets: form?.actualAssets ?? 0 };
      this.favorMsgList.push({ content, isSelf, ...head });
    }
  }
}
