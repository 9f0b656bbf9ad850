import type * as Phone from './announce';

const SPOKEN_MS = 5000;
const UNSEEN = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';

// A reader says what is added to the region, line by line.
export const announce: typeof Phone.announce = (text) => {
  const line = document.createElement('div');
  line.textContent = text;
  getRegion().append(line);
  setTimeout(() => line.remove(), SPOKEN_MS);
};

let region: HTMLElement | undefined;

function getRegion() {
  if (!region) {
    region = document.createElement('div');
    region.role = 'log';
    region.ariaLive = 'polite';
    region.style.cssText = UNSEEN;
    document.body.append(region);
  }
  return region;
}
