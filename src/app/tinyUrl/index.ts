export { expandTinyUrl } from './expandTinyUrl';
export { loadTinyUrls, useTinyUrlStore } from './store';
