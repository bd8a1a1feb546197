import { CHART_DATA } from '../../core/chart-world';
import { sameId } from '../../core/ids';
import type { ChartArtist } from '../../core/record/chart';
import type { NewsItem } from '../../core/record/press';
import { state } from '../../core/state';

/** The artist that a story is about. If the player has renamed the artist, the new name is in the headline. */
export function artistFor({ isPlayer, artist, headline }: NewsItem): ChartArtist | undefined {
  if (isPlayer) return undefined;
  const { artists } = CHART_DATA;
  return (
    artists.find(({ name }) => name === artist) ??
    artists
      .filter(({ name }) => name && headline?.includes(name))
      .sort((one, other) => other.name.length - one.name.length)[0]
  );
}

interface StoryImage {
  source: string;
  /** Covers have letters up to their edges, so they are shown whole. Faces and stills fill the frame. */
  isCover: boolean;
}

/** The picture of a story. Its source is empty if there is none. */
export function imageFor(story: NewsItem): StoryImage {
  const cover = story.isPlayer ? playersCover(story) : industryCover(story);
  if (cover) return { source: cover, isCover: story.source !== 'Video Report' };
  return { source: (story.isPlayer ? state.avatar : artistFor(story)?.pic) || '', isCover: false };
}

function playersCover({ source, refId, coverArt }: NewsItem): string | null | undefined {
  // Videos have a picture of their own, which is different from the cover of the song.
  if (source === 'Video Report' && coverArt) return coverArt;
  return state.songs.find(({ id }) => sameId(id, refId))?.coverArt || coverArt;
}

function industryCover(story: NewsItem): string | null | undefined {
  const isOfStory = (id: unknown) => story.refId != null && sameId(id, story.refId);
  return CHART_DATA.songs.find(({ id, isPlayer }) => !isPlayer && isOfStory(id))?.coverArt;
}
