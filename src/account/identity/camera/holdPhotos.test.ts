/*
 * Takes two holds and releases them in turn: only the second release may lead to a deletion.
 */
import { recordedCalls } from '@/platform/recorder';
import { holdPhotos } from './holdPhotos';

test('the photos go when the last of modal and upload has ended', () => {
  const deletions = () => recordedCalls('photoFiles', 'deletePhotos').length;
  const [closeModal, endUpload] = [holdPhotos(), holdPhotos()];
  closeModal();
  expect(deletions()).toBe(0);
  endUpload();
  expect(deletions()).toBe(1);
});
