import { beforeEach, expect, it } from 'vitest';
import { Facade, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { MailCmd, MailMsgCmd } from '../commands';
import { MailMsgView } from './MailMsgView';
import { MailMsgViewMediator } from './MailMsgViewMediator';

let game: Game;
beforeEach(async () => {
  game = await play();
});

const { mailData } = GameData;
const titled = (title: string) => mailData.mailList.find((mail) => mail.title === title)!;
const opened = () =>
  Facade.getMediators()
    .filter((mediator) => mediator instanceof MailMsgViewMediator)
    .map(({ view }) => view.mail.title);

it('opens one letter at a time, and reads only what holds nothing', async () => {
  await game.open(MailCmd);
  await game.tap('維護補償');
  expect([opened(), titled('維護補償').readFlag]).toEqual([['維護補償'], false]);
  MailMsgCmd.start(titled('燈會將近'));
  await game.rest();
  expect(opened()).toEqual(['維護補償']);
  await game.tap('closeBtn');
  await game.tap('燈會將近');
  expect([opened(), titled('燈會將近').readFlag]).toEqual([['燈會將近'], true]);
});

it('closes a letter that is deleted, and no other', async () => {
  await game.open(MailCmd);
  const view = await game.open(MailMsgCmd, titled('告示'));
  expect(view).toBeInstanceOf(MailMsgView);
  Facade.notify('MAIL_DELETE_SUCC', [titled('擂台謝禮').id]);
  expect(opened()).toEqual(['告示']);
  await game.tap('刪除');
  expect(opened()).toEqual([]);
});

it('closes a letter that the server has no longer', async () => {
  await game.open(MailCmd);
  await game.open(MailMsgCmd, titled('維護補償'));
  Service.receive(1711, []);
  expect(opened()).toEqual([]);
});

it('empties all letters at once from level 20 on', async () => {
  await game.open(MailCmd);
  GameData.profile.level = 19;
  await game.tap('receiveBtn');
  expect(game.text).toContain('達到20級後開啟該功能！');
  GameData.profile.level = 20;
  await game.tap('receiveBtn');
  expect(mailData.mailList.filter(({ isPending }) => isPending)).toEqual([]);
});

it('deletes what was read after a question, and keeps what still holds something', async () => {
  await game.open(MailCmd);
  await game.tap('deleteBtn');
  expect(game.text).toContain('是否確認刪除所有已讀信件？');
  expect(mailData.mailList.length).toBe(7);
  // A question takes no answer while it opens.
  await game.rest();
  await game.tap('yesBtn');
  expect(mailData.mailList.length).toBe(5);
  await game.tap('deleteBtn');
  expect(game.text).toContain('所有已讀信件已刪除！');
});
