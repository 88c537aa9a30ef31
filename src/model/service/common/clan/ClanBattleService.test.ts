/*
 * Plays clan battles in a simulated game world and checks what reaches the shared `GameData`.
 * `play` builds a session with the services a battle needs; a test then acts as the player through
 * `act`, changes the battle's course through `flip`, or feeds a raw message with `answer`. The
 * checks read the battle data, the red dot, the prompt flag and the names of the views that were
 * started.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { AreaActivityService } from '@/model/service/activity/AreaActivityService';
import type { ClanBattlePreContext } from '@/modules/clan/commands';
import { DAY } from '@/utils/spans';
import { NOON } from '../../../../../world';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { playGameIn } from '../../../../../world/playGame';
import { FightService } from '../../pve/fight/FightService';
import { ItemService } from '../item/ItemService';
import { ClanBattleService } from './ClanBattleService';
import { ClanEntryService } from './ClanEntryService';

const { clanData, profile, promptFlag, uiStatus } = GameData;
/**
 * Read anew at each call, because the battle object is created with the first message about it and
 * is null again once the player has left his clan.
 */
const battle = () => clanData.clanBattleInfo!;
const dot = () => GameData.featureData.getFeature(FeatureId.CLAN_BATTLE).displayTipNum;

async function play() {
  const services = [AreaActivityService, ItemService, FightService, ClanEntryService, ClanBattleService] as const;
  const game = await playGameIn({ terse: true }, 'player', ...services);
  // What `run` returns is not awaited. The settles after it give requests and their answers time
  // to come through before a test looks.
  const act = async (run: (service: ClanBattleService) => unknown) => {
    run(Facade.getService(ClanBattleService));
    await game.settle();
    await game.settle();
  };
  const openings = () => game.opened.map(([name]) => name);
  return { ...game, act, openings, flip: (name: string, value = '') => game.press('clan', name, value) };
}

it('leaves an open map where it is, until the player asks for it', async () => {
  const game = await play();
  // This listener stands for an open map. With it in place the answer to `getBattleInfo` starts no
  // view, whereas `openBattle` asks for the map to come to the front and so starts it.
  Facade.addNotify('CLAN_BATTLE_REFRESH', game, () => {});
  await game.act((own) => own.getBattleInfo());
  expect(game.openings()).not.toContain('ClanBattleInfoCmd');
  await game.act((own) => own.openBattle());
  expect(game.openings()).toContain('ClanBattleInfoCmd');
});

it('opens the map while the clans fight, and counts what each side wins', async () => {
  const game = await play();
  await game.act((own) => own.getBattleInfo());
  const { myClan, targetClan } = battle();
  expect([game.openings().at(-1), myClan.clanId, targetClan.getStarNum(), myClan.getStarNum()]).toEqual([
    'ClanBattleInfoCmd',
    profile.clanId,
    15,
    11,
  ]);
  expect([targetClan.getFullStar(), dot(), promptFlag.hasFlag(32)]).toEqual([57, 1, true]);

  // The last city's main point has nothing to shield it any more, and with it the capital opens.
  const [capital, fallen] = targetClan.cityList;
  // Both sides' objects are held from here on. No `getBattleInfo` follows the flips, so the
  // capital has to open, and the stars to rise, in these very objects.
  expect([capital.isOpen, fallen.getMainPoint()?.unLock(), targetClan.cityList[2].getMainPoint()?.unLock()]).toEqual([
    false,
    true,
    false,
  ]);
  await game.flip('盟友進攻據點');
  await game.flip('盟友進攻據點');
  await game.flip('盟友進攻據點');
  expect(capital.isOpen).toBe(true);
  // Stars are kept with the side that lost them: the opponent's attack lifts `myClan` from 11 to
  // 12.
  await game.flip('對手進攻據點');
  expect(myClan.getStarNum()).toBe(12);
});

it('refuses what the point doesn’t allow, and shows the plan to all members', async () => {
  const game = await play();
  await game.act((own) => own.getBattleInfo());
  // `attackPoint` doesn't check the lock itself, so the refusal has to come from further along and
  // end in an alert.
  await game.act((own) => own.attackPoint(36_035, 2));
  expect(game.shown('TipsView.showAlert').at(-1)?.[0]).toBe('據點未解鎖');
  const mate = await game.world.client('mate');
  // The unclosed tag must arrive as typed, both in the sender's own `horn` and in the mate's
  // message.
  await game.act((own) => own.updateClanBattleHorn('先取<b>前鋒城'));
  expect([battle().horn, mate.last(21184)]).toEqual(['先取<b>前鋒城', '先取<b>前鋒城']);
});

it('tells each member once how the battle has ended, and pays by letter', async () => {
  const game = await play();
  await game.flip('結束盟戰 (勝、負、平、零)', '平');
  await game.act((own) => own.getBattleInfo());
  const { lastRecord } = clanData;
  expect(game.openings().at(-1)).toBe('ClanBattlePreCmd');
  // Equal stars, 12 to 12, still give true here.
  expect([lastRecord?.myClanStar, lastRecord?.targetClanStar, lastRecord?.isMyWin()]).toEqual([12, 12, true]);
  expect(lettersOf(game.player).filter(({ title }) => title === '仙盟戰獎勵').length).toBe(1);
  await game.act((own) => own.getClanRecordInfo());
  expect(battle().clanRecordList.length).toBeGreaterThan(0);
  // Cleared by hand, so that a second answer carrying the result again would show up as a record
  // that isn't null.
  clanData.lastRecord = null;
  await game.act((own) => own.getBattleInfo());
  expect(clanData.lastRecord).toBeNull();

  // In the preparation the dot asks for one visit a day.
  expect([dot(), promptFlag.hasFlag(32)]).toEqual([1, true]);
  // The flag stands for an open preparation view. While it is set, an answer only notifies that
  // view, so the number of started views must stay the same over the next day.
  uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_CLAN_BATTLE_PRE_OPEN);
  const { length } = game.opened;
  await game.act(() => game.world.step(() => game.world.advance(DAY)));
  await game.act((own) => own.getBattleInfo());
  expect(game.opened.length).toBe(length);
  uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_CLAN_BATTLE_PRE_OPEN);
  Facade.notify('CLAN_BATTLE_OPEN');
  expect(game.openings().at(-1)).toBe('ClanBattleInfoCmd');
});

it('has no records, no ranks and an empty city where the server leaves out their empty lists', async () => {
  const game = await play();
  game.answer(21180, { recordList: null, memberList: null });
  game.answer(21181, null);
  game.answer(21182, { rankList: null, rank: 0 });
  // The lists can be read without a `getBattleInfo` before, since the handlers create the battle
  // object when they first need it.
  const { clanRecordList, memberInfoList, pointRecordList } = battle();
  expect([clanRecordList, memberInfoList, pointRecordList, clanData.clanBattleRankList]).toEqual([[], [], [], []]);
  let isCityOpen = false;
  Facade.addNotify('CLAN_BATTLE_OPEN_CITY_INFO', null, () => (isCityOpen = true));
  // An empty city has no point to store, yet the event must still come, or its view would never
  // open.
  game.answer(21173, null);
  expect(isCityOpen).toBe(true);
});

it('knows the player’s own fights by his clan and his name', async () => {
  const game = await play();
  await game.act((own) => own.getBattleInfo());
  const { clanId, name } = profile;
  const fight = (id: number, attackClan: number, attackName: string, defendClan: number, defendName: string) => ({
    id,
    attackClan,
    attackName,
    defendClan,
    defendName,
  });
  // Fight 1 has the player as attacker, fight 2 as defender with a prefix before his name. Fight 3
  // must drop out: its attacker is of his clan but only ends in his name, and its defender has his
  // name but belongs to clan 9.
  const recordList = [
    fight(1, clanId, name, 9, 's2.別人'),
    fight(2, 9, 's2.別人', clanId, `s1.${name}`),
    fight(3, clanId, `又${name}`, 9, `s2.${name}`),
  ];
  game.answer(21180, { recordList, memberList: [] });
  expect(
    battle()
      .getMyRecord()
      .map(({ id }) => id),
  ).toEqual([1, 2]);
});

it('lets a clan that came too late wait for the next battle', async () => {
  const game = await play();
  await game.flip('本盟錯過盟戰');
  await game.act((own) => own.getBattleInfo());
  const [name, context] = game.opened.at(-1) as [string, ClanBattlePreContext];
  expect([name, context.isNewClan, context.stopTime > NOON]).toEqual(['ClanBattlePreCmd', true, true]);
  expect([dot(), promptFlag.hasFlag(32)]).toEqual([0, false]);
  // Three attacks are left, yet dot and prompt stay off, so the counter alone must not light them
  // for a clan that has to wait.
  expect(profile.getCd(CounterId.CLAN_BATTLE).getValue()).toBe(3);
});

it('takes no battle along when the player leaves his clan', async () => {
  const game = await play();
  await game.act((own) => own.getBattleInfo());
  await game.flip('退出仙盟');
  // Old sides and stars must not outlive the membership; the next message for a new clan then
  // starts from a fresh object.
  expect(clanData.clanBattleInfo).toBeNull();
});
