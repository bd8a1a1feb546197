import { downloadCover } from '../../platform/music-catalogue/covers';
import { CatalogueFault } from '../../platform/music-catalogue/faults';
import type { CatalogueItem } from './catalogue-item';
import { validCoverUrl } from './cover-address';
import { generatedCover } from './placeholder-cover';

export const isPicture = (cover: string): boolean => /^data:image\//i.test(cover);

/** Adds the cover as a picture: the real one, or a drawn one if that fails. */
export async function withCover(item: CatalogueItem): Promise<CatalogueItem> {
  if (isPicture(item.coverArt) || item.coverGenerated) return item;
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

/**
 * Returns the first cover that loads. It tries two addresses at a time, so that a slow one doesn't block the other, and
 * four at most.
 */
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
