import { expect, it } from 'vitest';
import { Channel, ChatTab } from '@/conf/ChannelConstants';
import { Facade } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { Button, RichText } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ChatCmd } from '@/modules/common/commands';
import { showSample } from '../../../../test/sample';
import { scenesOf } from '../../../../world/features/pve/scenes';
import { BIG, todaysMines } from '../../../../world/features/weapon/mines';
import { needRow } from '../../../../world/sheets';
import { SceneCard } from '../shared/SceneCard';
import { OpenWeaponGiftViewMediator } from './OpenWeaponGiftViewMediator';
import { OpenWeaponMineViewMediator } from './OpenWeaponMineViewMediator';
import { OpenWeaponViewMediator } from './OpenWeaponViewMediator';

const { openWeaponData: hunt, pveData } = GameData;

it.each([
  ['開鋒禮包', OpenWeaponGiftViewMediator],
  ['玄鐵礦', OpenWeaponMineViewMediator],
])(
  'opens %s from the main view, and closes it when the player has read that the hunt is over',
  async (name, screen) => {
    const game = await showSample({ from: 'scene', taps: ['feature31005', name] });
    const open = () => [OpenWeaponViewMediator, screen].map((one) => Facade.hasMediator(one));
    if (name === '玄鐵礦') {
      await game.tapInTurn('ruleBtn', 'closeBtn');
      // The hero goes to another place and digs there, behind both. The last scene lies lowest in its list.
      const { templateId } = pveData.currScene!;
      await game.tap(game.all(Button).find(({ label }) => label === '前往')!);
      await game.until(() => hunt.mineRecordList.length > 1);
      expect(pveData.currScene!.templateId).not.toBe(templateId);
      await game.until(() => AwardResultView.isShown());
      await game.rest(2000);
      await game.tapAt(360, 1200);
      await game.until(() => !AwardResultView.isShown());
    }
    expect(open()).toEqual([true, true]);
    await game.press('結束活動', '3026');
    await game.waitForText('神兵活動已結束');
    expect(open()).toEqual([true, true]);
    await game.tap('確定');
    await game.rest();
    expect(open()).toEqual([false, false]);
  },
);

it('leads from the inn to the ore in the scene that the player has left', async () => {
  const game = await showSample({ from: 'scene', taps: ['客棧', 'feature31005', '玄鐵礦'] });
  const card = game.all(SceneCard).find(({ dataSource }) => dataSource?.id === pveData.currScene!.templateId)!;
  await game.tap(card.pathBtn);
  await game.until(() => !GameData.uiStatus.isInInn, 'he never left the inn');
});

it.each([
  ['the world', ChatTab.WORLD, Channel.WORLD],
  ['the clan', ChatTab.CLAN, Channel.CLAN],
  ['a friend', ChatTab.PRIVATE, 0],
])('leads to a big find of which %s was told', async (_, tab, channel) => {
  const game = await showSample({ account: 'mate', from: 'scene' });
  const finder = await game.world.client('player');
  const mine = todaysMines(game.world).find(({ type }) => type === BIG)!;
  scenesOf(game.world.player('player', '1')).scene = needRow('openMinePoint', mine.point).scene!;
  await finder.call('openWeaponRO', 'pickMine', mine.id);
  if (channel) await finder.call('openWeaponRO', 'shareMine', mine.id, channel);
  else await finder.call('openWeaponRO', 'shareMineToFriend', game.player.profile.id, mine.id);
  await game.rest();
  await game.open(ChatCmd, tab);
  if (!channel) await game.tap('秤星');
  const line = game.all(RichText).find(({ innerHTML }) => innerHTML.includes('openMinePath'))!;
  await game.tap(line.getChildAt(0));
  await game.waitForText('恭喜開採到了天外玄鐵');
});
