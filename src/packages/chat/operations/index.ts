export { useInit } from './useInit';
export { usePlatform } from './usePlatform';
export { useResend, useSendTextMessage } from './useSendTextMessage';
export { useSocket } from './useSocket';
