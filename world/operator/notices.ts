export interface Notice {
  id: number;
  title: string;
  /** What operators write: tags of their own kind among the text. */
  content: string;
  contentType: number;
  /** 0 stands on the server screen. */
  type: number;
  sortId: number;
}

export const notices: Notice[] = [
  {
    id: 9,
    title: '渡口公告',
    content:
      '<p>霧燈渡口的燈<b>已經修好</b>。<br>夜裡過河的旅人，請慢行。</p><p>船夫說，水比去年高了一掌，上船前先看看腳下。</p>',
    contentType: 0,
    type: 0,
    sortId: 2,
  },
  {
    id: 10,
    title: '新版本',
    content:
      '石磨谷開放了。<span onclick="alert(1)">帶上燈油再去。</span><img src="hostile.png"><script src="hostile.js"></script><br><br>' +
      '<b>新去處</b><br>·磨坊夜裡還在轉，沒有人推它。<br>·谷口的瀑布後面，有人聽見過鐘聲。<br><br>' +
      '<b>更好走的路</b><br>·客棧的跑堂會自己收桌子了。<br>·信箱裡的東西，一次就能全部取走。',
    contentType: 0,
    type: 0,
    sortId: 1,
  },
  { id: 8, title: '', content: '夜渡改到天明以後，請各位旅人早做打算。', contentType: 0, type: 0, sortId: 3 },
  { id: 7, title: '燈會將近', content: '河燈已紮好三百盞，只等月圓。', contentType: 0, type: 1, sortId: 4 },
];
