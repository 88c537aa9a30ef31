import { emptyNote, tabFrame } from '@/component/layout';

export default tabFrame({}, [emptyNote({ text: '活動已經結束！', centerX: 0, centerY: -60 })]);
