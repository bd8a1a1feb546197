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

/** The picture of a story. Empty if it has none. */
export function imageFor(story: NewsItem): string {
  return (story.isPlayer ? playersPicture(story) : industryPicture(story)) || '';
}

function playersPicture({ source, refId, coverArt }: NewsItem): string | null | undefined {
  // Videos have a picture of their own, which is different from the cover of the song.
  if (source === 'Video Report' && coverArt) return coverArt;
  return state.songs.find(({ id }) => sameId(id, refId))?.coverArt || coverArt || state.avatar;
}

function industryPicture(story: NewsItem): string | null | undefined {
  const isOfStory = (id: unknown) => story.refId != null && sameId(id, story.refId);
  const song = CHART_DATA.songs.find(({ id, isPlayer }) => !isPlayer && isOfStory(id));
  return song?.coverArt || artistFor(story)?.pic;
}
