import { VersionForeshowTemplate } from '@/conf/account/VersionForeshowTemplate';
import { VersionTemplate } from '@/conf/account/VersionTemplate';
import { LightenTemplate } from '@/conf/activity/LightenTemplate';
import { CdTemplate } from '@/conf/profile/CdTemplate';
import { sheet } from '@/conf/Sheet';
import { VipTemplate } from '@/conf/shop/VipTemplate';
import { FriendLevelTemplate } from '@/conf/social/FriendLevelTemplate';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import { FeaturePreviewTemplate } from './FeaturePreviewTemplate';
import { FeatureTemplate } from './FeatureTemplate';

/** Tells of a feature before it opens, and rewards the player for looking ahead. */
export class FeatureForeshowTemplate extends Template {
  id = 0;
  featureId = 0;
  /** Names its pictures. */
  featureName = '';
  awardList: AwardItem[] = [];
}

/** Texts of tutorial steps that depend on the moment. */
const momentaryTexts = new Map<number, string>();

/** A step of a tutorial. Steps of a group have ids in a row; the group is named after its first. */
export class GuideTemplate extends Template {
  id = 0;
  text = '';
  /** 1: nothing but the step's target can be tapped. */
  mask = 0;
  /** How often the group may show. */
  count = 0;
  /** Spoken when the group has ended. */
  dialogue = 0;
  /** The feature whose button it points at; 0: something else. */
  feature = 0;

  setDynamicTxt(text: string): void {
    momentaryTexts.set(this.id, text);
  }

  getText(): string {
    return momentaryTexts.get(this.id) ?? this.text;
  }
}

/** Something that has just begun, as a small button at the side of the scene. */
export class PromptTemplate extends Template {
  id = 0;
  /** 1: one of a row of icons. 2: an activity, of which one shows at a time. */
  type = 0;
  icon = '';
  name = '';
}

/** An announcement. */
export class HornTemplate extends Template {
  id = 0;
  /** With numbered places for names. */
  content = '';
  /** It also runs over the screen. */
  horn = false;
  featureId = 0;
}

/** A rule text. */
export class RuleTemplate extends Template {
  id = 0;
  /** Its title. */
  staticDesc = '';
  content = '';
}

/** Which taps are counted, and for whom. */
export class LogClickTypeTemplate extends Template {
  id = 0;
  levelReq = 0;
  openDay = 0;
  /** Seconds until the same tap counts again. */
  checkTime = 0;
}

/** A paragraph about the next version. */
export class VersionForeshowInfoTemplate extends Template {
  id = 0;
  versionHornId = 0;
  type = 0;
  desc = '';
}

/** The heading of one kind of paragraphs about the next version. */
export class VersionForeshowTypeTemplate extends Template {
  id = 0;
  name = '';
}

/** A kind of rank list. */
export class RankTemplate extends Template {
  id = 0;
  title = '';
  /** Its place in the rank hall. */
  order = 0;
  /** How a score reads, with {0} for the number. */
  content = '{0}';
  /** Across all servers. */
  area = false;
  /** Shown in the rank hall. */
  list = false;
  /** What must be open for it. */
  feature = 0;
}

/** An award that a whole server earns by its ranks. */
export class RankGoalTemplate extends Template {
  id = 0;
  rankId = 0;
  /** What the best of the server has to reach. */
  score = 0;
  desc = '';
  awards: AwardItem[] = [];
}

/** What a player may do, and when; and what the game tells him. */
export const playSheets = {
  getCdTemplate: sheet(() => CdTemplate),
  getFeatureTemplate: sheet(() => FeatureTemplate),
  getFeatureForeshowTemplate: sheet(() => FeatureForeshowTemplate),
  getFeaturePreviewTemplate: sheet(() => FeaturePreviewTemplate, 'featureId'),
  getFriendLevelTemplate: sheet(() => FriendLevelTemplate, 'level'),
  getGuideTemplate: sheet(() => GuideTemplate),
  getHornTemplate: sheet(() => HornTemplate),
  getLightenTemplate: sheet(() => LightenTemplate),
  getLogClickTypeTemplate: sheet(() => LogClickTypeTemplate),
  getPromptTemplate: sheet(() => PromptTemplate),
  getRankTemplate: sheet(() => RankTemplate),
  getRankGoalTemplate: sheet(() => RankGoalTemplate),
  getRuleTemplate: sheet(() => RuleTemplate),
  getVersionTemplate: sheet(() => VersionTemplate),
  getVersionForeshowTemplate: sheet(() => VersionForeshowTemplate),
  getVersionForeshowInfoTemplate: sheet(() => VersionForeshowInfoTemplate),
  getVersionForeshowTypeTemplate: sheet(() => VersionForeshowTypeTemplate),
  getVipTemplate: sheet(() => VipTemplate),
};
