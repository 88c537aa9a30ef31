/*
 * Checks what becomes of a pack whose screen is still opening when the mail gets in first. The
 * mail starts in the very check that first finds the pack's command among those opening. Once the
 * mail is closed, a minute passes before the test looks for the pack.
 */
import { expect, it, vi } from 'vitest';
import { Command, Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../test/play';
import { DeliveryGiftCmd, MailCmd } from '../commands';

const PACK = 1;

it.each<[does: string, runsOut: boolean]>([
  ['pops up when he is back', false],
  ['never pops up when it has run out by then', true],
])('a pack that is on its way when the player opens something else %s', async (_, runsOut) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await play('player', { whole: true, runs: false });
  const opened = (kind: typeof DeliveryGiftCmd | typeof MailCmd) =>
    Facade.getMediators().find(({ command }) => command instanceof kind);
  await game.press('送出限時禮包', `${PACK}`);
  await game.until(() => {
    const isComing = [...Command.opening].some((command) => command instanceof DeliveryGiftCmd);
    // Any later, and its screen could be here.
    if (isComing) MailCmd.start();
    return isComing;
  });
  await game.until(() => opened(MailCmd));
  // The pack's whole cycle passes while the mail is open, so nothing is left to show.
  if (runsOut) game.world.advance(GameData.deliveryGiftData.getDeliveryGiftByTemplateId(PACK)!.getTemplate().cycle);
  Facade.removeMediator(opened(MailCmd)!);
  await game.pass(60_000);
  expect(!!opened(DeliveryGiftCmd)).toBe(!runsOut);
});
