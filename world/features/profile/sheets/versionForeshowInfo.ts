import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'versionForeshowInfo'>>(
  [
    {
      id: 1,
      versionHornId: 1,
      type: 1,
      desc: '下一程的船已經在修。水路盡頭有一座<#o>從不點燈的城<#n>，城裡的人白天睡覺，夜裡才開門做生意。',
    },
    {
      id: 2,
      versionHornId: 1,
      type: 2,
      desc: '一位<#p>撐傘的說書人<#n>託人捎話來：故事講到一半，缺個聽的。他說帶著劍來也行。',
    },
    {
      id: 3,
      versionHornId: 1,
      type: 3,
      desc: '客棧的貓近來胖了，貨架會加寬一寸。秤伯的秤已經校過，<#g>少的三錢<#n>補回來了。',
    },
  ],
  { type: 'versionForeshowType' },
);
