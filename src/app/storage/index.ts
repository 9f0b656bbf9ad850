export { appStorage } from './appStorage';
export { getDeviceId } from './getDeviceId';
