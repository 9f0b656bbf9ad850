/** The wordmark's strokes. The launch animation and the launcher icon are made from them too. */
export const LOGO = {
  width: 326,
  height: 86,
  strokeWidth: 11,
  letters: {
    k: 'M12 13v59M41 32L13 55M25 46l18 26',
    e: 'M58 52h39a20 20 0 1 0-6 14.3',
    l: 'M116 13v59',
    v: 'M133 32l17 40 17-40',
    a: 'M219 52a20 20 0 1 0-40 0a20 20 0 1 0 40 0M219 32v40',
    r: 'M239 32v40M239 52a20 20 0 0 1 20-20h2',
  },
  ball: { cx: 294, cy: 52, r: 20 },
};
