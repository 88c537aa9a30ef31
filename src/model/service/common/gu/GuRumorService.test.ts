import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ChatService } from '@/model/service/common/social/ChatService';
import { playGameIn } from '../../../../../world/playGame';
import { GuRumorService } from './GuRumorService';

const { guData, profile, chatData, promptData } = GameData;
const service = () => Facade.getService(GuRumorService);

let game: Awaited<ReturnType<typeof playGameIn>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGameIn({ terse: true }, 'player', GuRumorService, ChatService);
});

const prompts = () => promptData.getListByType(1).map(({ id }) => id);

it('opens the rumours also when nobody has found one', () => {
  game.answer(1519, null);
  expect(game.opened.at(-1)![0]).toBe('GuRumorCmd');
});

describe('a hidden rumour', () => {
  const hidden = () => guData.getGuRumorShowList().find((rumor) => rumor.getTemplate().hide)!;

  it('is told by somebody who has found it', async () => {
    const mate = await game.world.client('mate');
    const { id } = hidden();
    service().seekHelp(id);
    await game.settle();
    expect(guData.canSeekHelp()).toBe(false);
    const message = chatData.newestMsg!;
    await mate.call('guRO', 'findGuRumor', id);
    await mate.call('guRO', 'help', profile.id, id, 1, message.id);
    await game.settle();
    expect(Object.keys(guData.guRumorUnlockMap)).toEqual([String(id)]);
    expect(prompts()).toContain(id);
  });

  it('goes with the day, and its prompt with it', async () => {
    const { id } = hidden();
    service().seekHelp(id);
    await game.settle();
    game.world.advance(10_000);
    await game.settle();
    expect(prompts()).toContain(id);
    game.world.advance(game.world.clock.untilMidnight() + 1);
    await game.settle();
    expect([hidden().id === id, prompts().includes(id), guData.guRumorPrompts]).toEqual([false, false, []]);
  });
});
