import { expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { DateUtil } from '@/utils/DateUtil';
import { playGame } from '../../../../world/playGame';
import { logLine } from './logLine';

it.each([
  [59_000, ['甲', '乙'], '<#g>59秒<#n>前，甲乙[data2]'],
  [60_000, ['甲'], '<#g>1分鐘<#n>前，甲[data2][data2]'],
  [86_400_000, ['<#r>[data2]', '$&'], '<#g>1天<#n>前，&lt;#r&gt;[data2]$&amp;[data2]'],
])('writes a record of %i ms ago with %j', async (age, dataList, line) => {
  await playGame('player');
  GameConfig.load({ clanRecord: [{ id: 1, content: '[data1][data2][data2]' }] });
  expect(logLine({ templateId: 1, dataList, createTime: DateUtil.now() - age })).toBe(line);
});
