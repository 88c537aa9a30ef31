/*
 * Defines the kinds of goals that quests name in needType, each with its label and, where there is
 * one, the path that leads the player to it. Kinds without a path, such as level or version, also
 * leave canPath unset. A few kinds name a feature of their own, which can differ from the one
 * behind their path in questsPath.
 */
import { type RowOf, sheet } from '../../../game/sheet';

/** Open from the start: its goals wait for nothing, though the way that is shown to them may. */
const SCENE = 1001;
/**
 * The path inn belongs to feature 1002, but takeoutDone depends on this narrower one, so it is
 * named in the row.
 */
const TAKEOUTS = 100213;
/**
 * Used by clanBoss, whose path clan leads to feature 7001. Without its own entry the row would say
 * nothing of the boss having a separate feature.
 */
const CLAN_BOSS = 70010304;
/**
 * Used by weaponForge. Its path only goes as far as partner, feature 1004, so here too the goal
 * and the way to it have different features.
 */
const FORGE = 1004010701;

/** Kinds of goals, and the way that leads to each. */
export default sheet<RowOf<'questsType'>>(
  [
    { id: 'npc', name: '交談', path: 'npc', canPath: true },
    { id: 'npcDrama', name: '見面', path: 'npc', canPath: true },
    { id: 'npcAttack', name: '切磋', path: 'npc', canPath: true, fightTypes: [5] },
    { id: 'pveScene', name: '前往', path: 'pveScene', canPath: true },
    { id: 'collect', name: '採集', path: 'npc', canPath: true },
    { id: 'handItemList', name: '交付', path: 'npc', canPath: true },
    { id: 'pvePoint', name: '擊敗', path: 'npc', canPath: true, fightTypes: [1, 14] },
    { id: 'pvePointList', name: '擊敗', path: 'npc', canPath: true, fightTypes: [1] },
    { id: 'onlineTime', name: '上線' },
    { id: 'warriorEquipGrade', name: '裝備品階', path: 'partner', canPath: true },
    { id: 'partnerLevel', name: '夥伴升級', path: 'partnerLevel', canPath: true },
    { id: 'equipWorn', name: '穿戴裝備', path: 'dress', canPath: true },
    { id: 'towerFloor', name: '試煉塔', path: 'tower', canPath: true },
    { id: 'clanJoin', name: '加入仙盟', path: 'clan', canPath: true },
    { id: 'pveFight', name: '戰鬥', path: 'trial', canPath: true, feature: SCENE },
    { id: 'copper', name: '銅錢' },
    { id: 'innOpen', name: '進入客棧', path: 'inn', canPath: true },
    { id: 'arenaFight', name: '競技', path: 'arena', canPath: true },
    { id: 'maze', name: '迷宮', path: 'maze', canPath: true },
    { id: 'demonFight', name: '妖王', path: 'artifactDemon', canPath: true },
    { id: 'fishCatch', name: '釣魚', path: 'fisher', canPath: true },
    { id: 'huntCount', name: '打獵', path: 'hunter', canPath: true },
    { id: 'farmReap', name: '種田', path: 'farmer', canPath: true },
    { id: 'favorChat', name: '閒聊', path: 'favor', canPath: true },
    { id: 'takeoutDone', name: '送餐', path: 'inn', canPath: true, feature: TAKEOUTS },
    { id: 'clanDonate', name: '捐獻', path: 'clan', canPath: true },
    { id: 'clanBoss', name: '仙盟首領', path: 'clan', canPath: true, feature: CLAN_BOSS },
    { id: 'weaponForge', name: '神兵', path: 'partner', canPath: true, feature: FORGE },
    { id: 'profileFc', name: '戰力' },
    { id: 'level', name: '等級' },
    { id: 'questsFinish', name: '完成任務' },
    { id: 'takeout', name: '外送', path: 'npc', canPath: true },
    { id: 'version', name: '未完待續' },
  ],
  { path: (row) => [['questsPath', row.path]], feature: 'feature' },
);
