import { type Motion, transform } from './motion';
import type { Shape } from './shapes';

interface Placing extends Motion {
  /** A layer of the same list, whose movement this one follows. */
  parent?: Layer;
  /** The first frame on which it is there, and the first on which it is gone. */
  from?: number;
  until?: number;
}

export interface Layer extends Placing {
  name: string;
  shapes?: Shape[];
  layers?: Layer[];
}

export interface Artwork {
  /** Also the name of its file. */
  name: string;
  width: number;
  height: number;
  /** At 60 a second. Let everything come to rest a frame earlier: a browser stops there. */
  frames: number;
  formatVersion?: string;
  /** Like every list here: from the back to the front. */
  layers: Layer[];
}

export const layer = (name: string, shapes: Shape[], placing?: Placing): Layer => ({
  name,
  shapes,
  ...placing,
});

/** Draws nothing; moves the layers that name it as their parent. */
export const handle = (name: string, placing: Placing): Layer => ({ name, ...placing });

/** Layers that move and fade as one picture, cut off at the canvas. */
export const scene = (name: string, layers: Layer[], placing?: Placing): Layer => ({
  name,
  layers,
  ...placing,
});

const LAYER_TYPE = { scene: 0, handle: 3, shapes: 4 };

/** The artwork as the text of a Lottie document. */
export function toDocument(artwork: Artwork): string {
  const { name, width: w, height: h, frames, formatVersion = '5.7.0' } = artwork;
  const assets: object[] = [];

  function contentOf({ name: id, shapes, layers }: Layer) {
    if (shapes) return { ty: LAYER_TYPE.shapes, shapes: [...shapes].reverse() };
    if (!layers) return { ty: LAYER_TYPE.handle };
    assets.push({ id, layers: encode(layers) });
    return { ty: LAYER_TYPE.scene, refId: id, w, h };
  }

  function encode(list: Layer[]): object[] {
    const numberOf = (member: Layer) => {
      if (!list.includes(member)) throw new Error(`The layer "${member.name}" is not in its list.`);
      return list.length - list.indexOf(member);
    };
    return [...list].reverse().map((member) => ({
      nm: member.name,
      ind: numberOf(member),
      parent: member.parent && numberOf(member.parent),
      ip: member.from ?? 0,
      // One past the end, so that the last picture stays.
      op: member.until ?? frames + 1,
      st: 0,
      sr: 1,
      ks: transform(member),
      ...contentOf(member),
    }));
  }

  const layers = encode(artwork.layers);
  const document = { v: formatVersion, nm: name, fr: 60, ip: 0, op: frames, w, h, assets, layers };
  return `${JSON.stringify(document, rounded)}\n`;
}

const rounded = (_key: string, value: unknown) =>
  typeof value === 'number' ? Math.round(value * 1000) / 1000 : value;
