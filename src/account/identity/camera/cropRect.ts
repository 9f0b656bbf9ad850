import type { PhotoRect, Size } from '@/platform/camera';

/** The proportions of an identity card: those of the frame, and of what is kept of the photo. */
export const CARD: Size = { width: 341, height: 214 };

/** On the screen between the frame and the edges; in the photo cut off on each side. */
const FRAME_MARGIN = 16;

/**
 * The part of a photo that lay in the frame. The preview covers its view, so the photo holds more
 * than was seen. Undefined when that part does not fit into the photo.
 */
export function findFramed(photo: Size, preview: Size): PhotoRect | undefined {
  if (![photo.width, photo.height, preview.width, preview.height].every(isPositive)) {
    return undefined;
  }
  const seen = cutTo(photo, preview);
  const width = Math.round(seen.width - 2 * FRAME_MARGIN);
  const height = Math.round((width * CARD.height) / CARD.width);
  const x = Math.round((photo.width - seen.width) / 2 + FRAME_MARGIN);
  const y = Math.round((photo.height - seen.height) / 2 + (seen.height - height) / 2);

  const fits =
    width > 0 &&
    height > 0 &&
    x >= 0 &&
    y >= 0 &&
    x + width <= photo.width &&
    y + height <= photo.height;
  return fits ? { x, y, width, height } : undefined;
}

/** The largest part of a photo with the proportions of a card, from its middle. */
export function cutCard(photo: Size): PhotoRect {
  const cut = cutTo(photo, CARD);
  const [width, height] = [Math.round(cut.width), Math.round(cut.height)];
  return {
    x: Math.round((photo.width - width) / 2),
    y: Math.round((photo.height - height) / 2),
    width,
    height,
  };
}

function cutTo(photo: Size, shape: Size): Size {
  const ratio = shape.width / shape.height;
  return photo.width / photo.height > ratio
    ? { width: photo.height * ratio, height: photo.height }
    : { width: photo.width, height: photo.width / ratio };
}

const isPositive = (length: number) => Number.isFinite(length) && length > 0;
