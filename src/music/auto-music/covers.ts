import { downloadCover } from '../../platform/music-catalogue/covers';
import { CatalogueFault } from '../../platform/music-catalogue/faults';
import type { CatalogueItem } from './catalogue-item';
import { validCoverUrl } from './cover-address';
import { generatedCover } from './placeholder-cover';

export const isPicture = (cover: string): boolean => /^data:image\//i.test(cover);

/** The item with its cover as a picture that can be kept: the real one, or else one that is drawn for it. */
export async function withCover(item: CatalogueItem): Promise<CatalogueItem> {
  if (isPicture(item.coverArt)) return item;
  try {
    return { ...item, coverArt: await firstCover([item.coverArt, ...item.coverAlternates]) };
  } catch (fault) {
    try {
      return { ...item, coverArt: generatedCover(item), coverGenerated: true };
    } catch {
      throw fault;
    }
  }
}

/** Two at a time, so that a slow large picture holds up no small one, and four at most. */
export async function firstCover(addresses: readonly string[]): Promise<string> {
  const candidates = [...new Set(addresses)].filter(validCoverUrl).slice(0, 4);
  let last: unknown;
  for (const pair of [candidates.slice(0, 2), candidates.slice(2)]) {
    try {
      return await Promise.any(pair.map(downloadCover));
    } catch (fault) {
      last = (fault as AggregateError).errors.at(-1) ?? last;
    }
  }
  throw last ?? new CatalogueFault('Cover download failed.');
}
