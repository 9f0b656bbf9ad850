export type { AnimationDocument } from '@/platform/animation';
export { AnimationPlayer } from './AnimationPlayer';
