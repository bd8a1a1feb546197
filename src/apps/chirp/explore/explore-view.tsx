/*
 * Draws the Explore page: a banner with one piece of news, the trending topics and the posts that
 * did best. The topics are made once and kept while the page is open, whereas the banner and the
 * posts are read from the shared state again at every drawing. The banner takes the first thing
 * that applies out of an award night, a running tour and the charts, and its text and its target
 * come from the same choice.
 */
import { useMemo } from 'preact/hooks';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { chartCover, TOTAL_CHART_IMAGES } from '../../../data/pictures';
import { PostList } from '../feed/post-list';
import { ChirpIcon } from '../pieces/chirp-icon';
import css from './explore.module.css';
import { generateTrendingTopics, plainTourName, showTonight, type TrendTopic } from './trends';
import { viralPosts } from './viral';

/** The topics that the world talks about this week, and the posts that did best. */
export function ExploreView() {
  // The empty list of dependencies keeps the topics as they are. Made anew at each drawing, their
  // random numbers of posts would jump while the player reads.
  const topics = useMemo(generateTrendingTopics, []);
  return (
    <>
      <Breaking />
      <section aria-labelledby="chirp-trends">
        <h2 id="chirp-trends" class={css.title}>
          Trends for you
        </h2>
        <ul>
          {topics.map((topic, place) => (
            <Trend key={place} {...topic} />
          ))}
        </ul>
        <p class={css.more}>Show more</p>
      </section>
      <section aria-labelledby="chirp-viral">
        <h2 id="chirp-viral" class={css.title}>
          Going viral 🔥
        </h2>
        <PostList posts={viralPosts()} />
      </section>
    </>
  );
}

const Trend = ({ tag, posts, label, hot }: TrendTopic) => (
  <li class={css.trend}>
    <span class={css.label}>
      {label}
      {hot && <b>HOT</b>}
    </span>
    <span dir="auto" class={css.tag}>
      {tag}
    </span>
    <span class={css.posts}>{posts}</span>
    <span class={css.dots}>
      <ChirpIcon name="more" size={18} />
    </span>
  </li>
);

/**
 * The picture changes with the week. The remainder plus one stays between 1 and
 * TOTAL_CHART_IMAGES, so a week that is a multiple of that total shows picture 1.
 */
function Breaking() {
  const { badge, text, isAwardNight, go } = breakingNews();
  return (
    <button type="button" class={`${css.breaking} ${isAwardNight ? css.ceremony : ''}`} onClick={go}>
      <img src={chartCover((state.week % TOTAL_CHART_IMAGES) + 1)} alt="" />
      <b>{badge}</b>
      <span>{text}</span>
    </button>
  );
}

interface News {
  badge: string;
  text: string;
  /**
   * Left out for other news, which then gets no ceremony style.
   */
  isAwardNight?: boolean;
  /** Opens what the news is about. */
  go: () => unknown;
}

function breakingNews(): News {
  const show = showTonight();
  if (show) {
    const text = `🏆 LIVE: ${show.name} — Who's taking home the big award tonight?`;
    const go = () => open('openAwardDetail', { showId: show.id });
    return { badge: 'LIVE · Award Night', text, isAwardNight: true, go };
  }
  const badge = 'LIVE · Music News';
  const { active, phase, name = '' } = state.tour;
  // A tour that is still selling tickets is active, but not on the road yet, so it falls through
  // to the charts.
  if (active && phase !== 'selling') {
    // The word "Tour" is taken off the name first, because the sentence adds it: "Out Late Tour"
    // would otherwise read "Out Late Tour Tour".
    const text = `🎤 LIVE: ${state.name}'s ${plainTourName(name)} Tour is currently on the road`;
    return { badge, text, go: () => open('touring') };
  }
  const text = 'Global Charts Updated: Who took the #1 spot this week?';
  return { badge, text, go: () => open('billboard') };
}
