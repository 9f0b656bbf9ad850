export type Words = { pl: string; en: string };

export function words(pl: string, en = pl): Words {
  return { pl, en };
}

export function inEachLanguage(write: (language: keyof Words) => string): Words {
  return { pl: write('pl'), en: write('en') };
}

/** A name as every feed sends it. */
export function nameRecord(name: Words) {
  return { name: name.en, localizedName: name };
}
