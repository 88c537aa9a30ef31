/** What partners talk about. `~` begins what the player says. The first answer is the best one; whoever asks mixes them. */
interface Talk {
  before: string[];
  answers: [best: string, ...others: string[]];
  best: string[];
  other: string[];
}

export const talks: Talk[] = [
  {
    before: ['你來了。灶上溫著一壺茶，我記得你怕燙。', '~外頭雪下得緊，路不好走。', '那今晚別趕路了。想先聽什麼？'],
    answers: ['你這幾日過得如何', '渡口有什麼新聞', '茶錢多少'],
    best: ['沒人這麼問過我。<#o>過得不壞<#n>，現在更好些。'],
    other: ['也好，慢慢說，茶還多著。'],
  },
  {
    before: ['我撿到一盞破燈，捨不得丟。', '你說，補它要緊，還是再買一盞？'],
    answers: ['我陪你一起補', '買新的，錢我出', '摸黑也能走'],
    best: ['那你扶著燈罩，<#o>手別抖<#n>。', '~我沒抖，是風。'],
    other: ['嗯……我再想想。'],
  },
  {
    before: ['昨夜夢見一座橋，走到一半就沒有了。', '~後來呢？', '後來我聽見有人在對岸喊。你猜他喊什麼？'],
    answers: ['喊你的名字', '喊收過橋錢', '喊開飯了'],
    best: ['是。<#o>聲音很像你<#n>。'],
    other: ['要真是這樣，倒也不壞。'],
  },
  {
    before: ['院子裡的梅樹今年只開了一枝。'],
    answers: ['留在樹上，我們常來看', '折下來插瓶', '等它結果子'],
    best: ['好。那每回來，<#o>你都得叫上我<#n>。'],
    other: ['也行，反正是它自己開的。'],
  },
  {
    before: ['我寫了封信，寫完才發現沒有地方寄。', '~給誰的？', '給十年前的自己。你要是我，會添一句什麼？'],
    answers: ['再等等，有人會來', '記得多存些銅錢', '別學劍，太累'],
    best: ['……這句好。<#o>我添上了<#n>。'],
    other: ['他大概聽不進去，不過我會寫的。'],
  },
  {
    before: ['今日切磋，我又輸了半招。'],
    answers: ['那半招我們一起練', '半招不算輸', '換把劍試試'],
    best: ['一言為定，<#o>明早老地方<#n>。', '~別又睡過頭。'],
    other: ['你倒會安慰人。'],
  },
];
