import { describe, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Mail, type MailRecord } from '@/model/meta/mail/Mail';
import { sortMail } from '@/model/meta/mail/MailData';
import { DateUtil } from '@/utils/DateUtil';
import { DAY, HOUR, MINUTE } from '@/utils/spans';
import { playGame } from '../../../../../world/playGame';
import { MailService } from './MailService';

const { mailData, featureData } = GameData;
const service = () => Facade.getService(MailService);
const titled = (title: string) => mailData.mailList.find((mail) => mail.title === title)!;

describe('the order of letters', () => {
  const unread = (id: number, rest: number) =>
    Object.assign(new Mail(id), { sendTime: DateUtil.now() + rest - GameUtil.getMailAvailableTime() });
  const read = (id: number, sendTime: number) => Object.assign(new Mail(id), { sendTime, readFlag: true });

  it.each([
    ['what is lost sooner, within a day', unread(1, 2 * HOUR), unread(2, 20 * HOUR)],
    ['what is lost within a day', unread(1, 20 * HOUR), unread(2, 3 * DAY)],
    ['else the newer', unread(1, 5 * DAY), unread(2, 3 * DAY)],
    ['the unread', unread(1, 3 * DAY), read(2, DateUtil.now())],
    ['of the read ones the newer', read(1, 200), read(2, 100)],
    ['of those of one moment the later number', read(2, 100), read(1, 100)],
  ])('begins with %s', (_rule, first, second) => {
    expect([second, first].sort(sortMail)).toEqual([first, second]);
    expect([first, second].sort(sortMail)).toEqual([first, second]);
  });
});

it('takes attachments once, shows them together and counts the letter as read', async () => {
  const game = await playGame('player', MailService);
  const mail = titled('渡口來信');
  const red = () => featureData.getFeature(FeatureId.MAIL).displayTipNum;
  const jade = game.player.bag.count(JADE);
  service().attach([mail.id], false);
  service().attach([mail.id], false);
  expect(mail.isPending).toBe(true);
  await game.settle();
  expect(game.calls).toEqual([['mailRO', 'attach', [mail.id], false]]);
  expect([mail.readFlag, mail.isPending, mail.attachment[0]!.attachFlag]).toEqual([true, false, true]);
  expect(game.player.bag.count(JADE)).toBe(jade + 100);
  expect(game.shown('AwardResultView.alert').length).toBe(1);
  expect(red()).toBe(4);
});

it('can be asked for attachments again after a refusal and after a lost connection', async () => {
  const game = await playGame('player', MailService);
  const { id } = titled('渡口來信');
  game.world.faults.refuse('稍後再試', 'attach');
  service().attach([id], false);
  await game.settle();
  expect(mailData.mailMap[id]!.isPending).toBe(true);
  game.world.faults.aim('cutBefore', 'attach');
  service().attach([id], false);
  await game.reconnect();
  service().attach([id], false);
  const asked = game.calls.filter(([remote]) => remote === 'mailRO').map(([, method]) => method);
  expect(asked).toEqual(['attach', 'attach', 'getMailList', 'attach']);
});

it.each([
  ['no list of attachments', undefined, true],
  ['something that no sheet knows', [{ id: 1, num: 1 }], false],
])('takes a letter with %s, and knows whether it may be deleted', async (_, attachment, isDeleted) => {
  const game = await playGame('player', MailService);
  game.answer(1715, { id: 99, title: '信', readFlag: true, attachFlag: false, attachment });
  service().deleteMail([99]);
  expect([titled('信').attachment, game.calls.length > 0]).toEqual([[], isDeleted]);
});

it('deletes only what holds nothing any more, here and on the server', async () => {
  const game = await playGame('player', MailService);
  const [full, empty] = [titled('維護補償').id, titled('告示').id];
  service().deleteMail([full, empty]);
  await game.settle();
  expect(game.calls).toEqual([['mailRO', 'deleteMail', [empty]]]);
  expect([mailData.mailMap[empty], mailData.mailList.some(({ id }) => id === empty)]).toEqual([undefined, false]);
  expect(game.notices).toContainEqual(['MAIL_DELETE_SUCC', [empty]]);
  service().rpc('mailRO', 'deleteMail', [[full]]);
  service().getMailList();
  await game.settle();
  expect(mailData.mailMap[full]!.isPending).toBe(true);
});

it('drops a letter whose time runs out while the player is on, and asks no more about one that the server keeps', async () => {
  const game = await playGame('player', MailService);
  const red = () => featureData.getFeature(FeatureId.MAIL).displayTipNum;
  const before = red();
  const pass = async (ms: number) => {
    game.world.advance(ms);
    vi.setSystemTime(game.world.clock.now());
    DateUtil.tick();
    await game.settle();
  };
  const { id } = titled('舊物招領');
  await pass(3 * HOUR);
  expect([titled('舊物招領'), red()]).toEqual([undefined, before - 1]);
  expect(game.notices).toContainEqual(['MAIL_DELETE_SUCC', [id]]);
  game.answer(1715, { ...titled('告示'), id: 99, sendTime: 1 } as MailRecord);
  game.calls.length = 0;
  game.world.faults.lose(1711);
  await pass(MINUTE);
  await pass(MINUTE);
  expect(game.calls).toEqual([['mailRO', 'getMailList']]);
});
