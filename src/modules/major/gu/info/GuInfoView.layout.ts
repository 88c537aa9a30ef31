import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '靈蠱', mark: '蠱' })]);
