import type { PictureShape } from '../../core/page';

export interface CoverArtRequest {
  /** The title of the release, for covers made in the designer. */
  title?: string;
  /** Called with a data URL, or with the path of a stock picture. It must save the cover and tell the player. */
  use: (cover: string) => unknown;
  /** The frame for a photo, if it isn't square. */
  shape?: PictureShape;
  /** The size of an uploaded photo in pixels, if it is larger than a cover. */
  longestEdge?: number;
  /** The title will be printed on the picture, so a design begins without words. */
  isForPrint?: boolean;
}
