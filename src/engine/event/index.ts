export { Dispatcher } from './Dispatcher';
export { EventNode, startFollowing, stopFollowing } from './EventNode';
export { reportFault, setFaultSink } from './fault';
export { type Callback, type Fn, Handler, isDropped, runCallback } from './Handler';
