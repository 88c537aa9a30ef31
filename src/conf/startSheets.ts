import type { SheetName } from './GameConfig';

/** The sheets that are read until the first scene is whole. All others, as those of new features, come after it. */
export const startSheets = (
  'achieveHideAward achieveLevel achieveQuest achieveType apparel assets avatarBox cd color constant deliveryGift ' +
  'demon devilStone dialogue drama dreamFinishAward dreamInfo dreamInfoPreview dreamStage dreamWake effect ' +
  'elementTier elf equip equipChain equipExplore equipStrengthen face fairySound favorNpc feature featureForeshow ' +
  'featurePreview fightType firstRecharge firstRechargeBubble fish fishGround fundGiftType furniture gift guide ' +
  'guPosOpen guTower huntBow hunterLevel huntGround innTakeout item itemCategory itemPack kvtEvent logClickType ' +
  'luckyWheel luckyWheelGift majorSkill majorSkillOpen mapPointType maze movieGift openMinePoint openMineType ' +
  'openTreasureQuest preinstallFormation prey preyCategory privilegeCard pvePlace pvePoint pveScene pveUnit ' +
  'pveWarrior quests questsChapter questsChapterInfo questsPath questsSeeInfo questsType rechargeLotteryCount resFind ' +
  'resonate resonateLevel resonateTrough role sceneBox skill soulEquip soulEquipForge soulEquipLevel sound ' +
  'strengthenChain teamSkill tower version versionForeshow vip vipGift vitalityAward warrior warriorAwakenLevel ' +
  'warriorAwakenSkill warriorAwakenStage warriorFightAttr warriorForm warriorFoster warriorGas warriorLevel ' +
  'warriorLotteryInfo warriorPhoto warriorStar warriorStarLevel warriorTitle weather zeroGift'
).split(' ') as SheetName[];
