import { type RowOf, sheet } from '../../../game/sheet';

const GENERAL = 1;
const ARENA = 2;
const MAZE = 4;
const MIRAGE = 5;
const CONTEST = 7;
/** Fought with the partners that a tournament lends, to one or to a team. */
const LENT = 11;
const SHARED = 18;
/** Fought with heroes whom an event lends. */
const TRAINED = 24;
const TWO_TEAMS = 15;
const CLAN_BATTLE = 17;
const THREE_TEAMS = 19;

const FIGHT_MUSIC = 201;
const BOSS_MUSIC = 202;

export type FightTypeRow = RowOf<'fightType'> & {
  /** The first enemy is a great one. */
  boss?: boolean;
  /** What a blow on him still does, where nobody is to beat him alone. */
  armour?: number;
};

const fight = (id: number, name: string, more: FightTypeRow = {}): FightTypeRow => ({
  id,
  name,
  bg: 'fight_default',
  sound: FIGHT_MUSIC,
  formationType: GENERAL,
  speedUpEnable: true,
  giveUpEnable: true,
  quickEndEnable: true,
  quickEndLevel: 20,
  quickEndVip: 1,
  ...more,
});

/** The player arranges his heroes against another's, and never by hand. */
const duel = (id: number, name: string, more: FightTypeRow = {}) =>
  fight(id, name, { bg: 'fight_arena', formationType: ARENA, posElf: true, defElf: true, ...more });

const boss = (id: number, name: string, more: FightTypeRow = {}) =>
  fight(id, name, { boss: true, sound: BOSS_MUSIC, ...more });

/** Every kind of fight. */
export default sheet<FightTypeRow>(
  [
    fight(1, '劇情戰鬥', { manualFight: true, posElf: true }),
    duel(3, '競技場'),
    fight(5, '人物切磋', { manualFight: true }),
    fight(6, '試煉塔', { bg: 'fight_tower', posElf: true }),
    fight(11, '迷宮', { bg: 'fight_cave', formationType: MAZE }),
    fight(12, '須臾幻境', { bg: 'fight_mirage', formationType: MIRAGE, multiple: true, posElf: true }),
    boss(13, '仙盟首領', { bg: 'fight_clan', armour: 0.1 }),
    fight(14, '支線戰鬥', { manualFight: true }),
    duel(15, '品劍大會·初賽', { bg: 'fight_contest', formationType: CONTEST }),
    duel(16, '品劍大會·決賽', { bg: 'fight_contest', formationType: CONTEST, giveUpEnable: false }),
    boss(17, '天下妖魔', { bg: 'fight_lair' }),
    boss(18, '天下妖魔·強攻', { bg: 'fight_lair' }),
    duel(19, '跨服競技場', { multiple: true, formationType: THREE_TEAMS }),
    fight(21, '組隊副本', { bg: 'fight_cave' }),
    boss(23, '妖獸秘境', { bg: 'fight_cave', armour: 0.1 }),
    boss(24, '夥伴特訓首領', { bg: 'fight_lair', formationType: TRAINED, armour: 0.03 }),
    boss(25, '鋒芒首領', { bg: 'fight_lair', armour: 0.01 }),
    duel(26, '潛龍會·初賽', { bg: 'fight_contest', formationType: LENT, posElf: false, defElf: false }),
    duel(27, '潛龍會·決賽', {
      bg: 'fight_contest',
      formationType: LENT,
      posElf: false,
      defElf: false,
      giveUpEnable: false,
    }),
    fight(28, '劍陣修煉', { bg: 'fight_swords', multiple: true, pauseFormation: true }),
    fight(29, '路遇奇襲', { bg: 'fight_street' }),
    fight(31, '場景戰鬥'),
    fight(32, '客棧外送', { bg: 'fight_street' }),
    fight(33, '掛機戰鬥', { giveUpEnable: false, speedUpEnable: false, quickEndEnable: false, sound: 0 }),
    fight(34, '五靈法陣', { bg: 'fight_spirits', posElf: true }),
    duel(35, '登仙臺', { multiple: true, formationType: TWO_TEAMS }),
    duel(36, '仙盟戰', { bg: 'fight_clan', formationType: CLAN_BATTLE }),
    fight(37, '神樹守衛', { bg: 'fight_tree', posElf: true }),
    fight(38, '神樹層主', { bg: 'fight_tree', posElf: true }),
    boss(39, '神樹首領', { bg: 'fight_tree', posElf: true, armour: 0.03 }),
    fight(40, '行當紛爭', { bg: 'fight_street' }),
    fight(41, '蠱塔', { bg: 'fight_cave' }),
    duel(42, '三才縱橫·初賽', { bg: 'fight_contest', formationType: SHARED, posElf: false, defElf: false }),
    duel(43, '三才縱橫·決賽', {
      bg: 'fight_contest',
      formationType: SHARED,
      posElf: false,
      defElf: false,
      giveUpEnable: false,
    }),
  ],
  { formationType: 'formationType', sound: 'sound' },
);
