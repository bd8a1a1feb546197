import { worded } from '../../../common/worded';
import { seeded } from '../../../core/chance';
import { count } from '../../../core/numbers';
import type { MusicVideo, VideoComment } from '../../../core/record/catalogue';
import { wasReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import { state } from '../../../core/state';
import { videoFormat } from '../../../data/video-formats';
import { projectWith, songWith } from '../../../music/catalog/find';
import { LINES, WATCHERS } from './comments.data';

type Topic = keyof typeof LINES;

/** What people notice about a video, by its format. */
const TOPICS: Readonly<Record<string, Topic>> = {
  music_video: 'film',
  animation: 'film',
  lyric: 'words',
  visualizer: 'loop',
  live_perf: 'session',
  dance: 'dance',
  bts: 'behind',
  vlog: 'behind',
  docu: 'behind',
  documentary: 'behind',
  'concert-film': 'concert',
};

/** Comments for each view. */
const RATE = 0.002;
const FEWEST = 3;
const MOST_SHOWN = 12;
/** Likes of the best comment for each view. Each further one has about two thirds of those above it. */
const LIKES = 0.0004;
const NEXT = 0.65;
const WEAK = 45;

/**
 * The best comments under a video. They follow from the video and its song, so nothing is stored: more of them appear
 * with the views, and those from before a release stay below the ones that came after it.
 */
export function bestComments(video: MusicVideo): VideoComment[] {
  const luck = seeded(`comments ${video.id}`);
  const shuffled = <Each>(list: readonly Each[]): Each[] =>
    list
      .map((each) => [luck(), each] as const)
      .sort(([one], [other]) => one - other)
      .map(([, each]) => each);
  const views = count(video.views);
  const words = { artist: state.name, song: video.songTitle || video.title };
  const comment = (user: string, text: string, place: number): VideoComment => ({
    user,
    text: worded(text, words),
    likes: Math.floor(views * LIKES * NEXT ** place * (1 - 0.3 * luck())),
  });
  const watchers = shuffled(WATCHERS);
  const { recent, usual } = topicsOf(video);
  const shown = Math.min(MOST_SHOWN, Math.max(FEWEST, Math.floor(Math.log10(views + 1) * 2)));
  // What came later is drawn last, and by other people, so that the older comments stay as they were.
  const older = shuffled(usual.flatMap((topic): readonly string[] => LINES[topic])).map((text, place) =>
    comment(watchers[place]!, text, place),
  );
  const newer = shuffled(recent.flatMap((topic): readonly string[] => LINES[topic]))
    .slice(0, 2)
    .map((text, place) => comment(watchers.at(-1 - place)!, text, place - 2));
  return [...newer, ...older.slice(0, shown)];
}

/** How many people have commented, including those whose comments aren't shown. */
export const commentCount = ({ views }: MusicVideo, shown: number): number =>
  Math.max(shown, Math.floor(count(views) * RATE));

function topicsOf(video: MusicVideo): { recent: readonly Topic[]; usual: readonly Topic[] } {
  const format = video.videoType || video.type || '';
  const topic = TOPICS[format];
  const own: Topic[] = topic ? [topic, 'anything'] : ['anything'];
  const song = songWith(video.songId ?? '');
  const work = song ?? projectWith(video.projectId ?? '');
  const isOut = !work || wasReleased(work);
  // Only these formats can be made before the release.
  const wasAhead =
    videoFormat(format)?.isAhead && (!isOut || (work && releaseWeekOf(work) > video.releasedWeek));
  if (wasAhead) return { recent: isOut ? ['outSince'] : [], usual: ['ahead', ...own] };
  if (topic === 'concert' || topic === 'behind' || !song) return { recent: [], usual: own };
  return { recent: [], usual: [song.quality < WEAK ? 'weakSong' : 'song', ...own] };
}
