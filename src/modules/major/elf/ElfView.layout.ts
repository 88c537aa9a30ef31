import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '禦靈', mark: '靈' })]);
