import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '章節', mark: '卷' })]);
