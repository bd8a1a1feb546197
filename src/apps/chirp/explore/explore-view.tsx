import { useMemo, useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { chartCover, TOTAL_CHART_IMAGES } from '../../../data/pictures';
import { PostList } from '../feed/post-list';
import css from './explore.module.css';
import { FIRST_TOPICS, generateTrendingTopics, showTonight, type TrendTopic } from './trends';
import { viralPosts } from './viral';

/** The topics that the world talks about this week. */
export function ExploreView() {
  const topics = useMemo(generateTrendingTopics, []);
  const [isOpen, open] = useState(false);
  return (
    <>
      <Breaking />
      <section aria-labelledby="chirp-trends">
        <h2 id="chirp-trends" class={css.title}>
          Trends for you
        </h2>
        <ul>
          {topics.slice(0, isOpen ? undefined : FIRST_TOPICS).map((topic, place) => (
            <Trend key={place} {...topic} />
          ))}
        </ul>
        {!isOpen && topics.length > FIRST_TOPICS && (
          <button type="button" class={css.more} onClick={() => open(true)}>
            Show more
          </button>
        )}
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
    <p class={css.label}>
      {label}
      {hot && <b>HOT</b>}
    </p>
    <p dir="auto" class={css.tag}>
      {tag}
    </p>
    <p class={css.posts}>{posts}</p>
  </li>
);

function Breaking() {
  const { badge, text, trophy } = breakingNews();
  return (
    <section aria-label={badge} class={`${css.breaking} ${trophy ? css.ceremony : ''}`}>
      <img src={trophy ?? chartCover((state.week % TOTAL_CHART_IMAGES) + 1)} alt="" />
      <b>{badge}</b>
      <p>{text}</p>
    </section>
  );
}

function breakingNews(): { badge: string; text: string; trophy?: string } {
  const show = showTonight();
  if (show) {
    const text = `🏆 LIVE: ${show.name} — Who's taking home the big award tonight?`;
    return { badge: 'LIVE · Award Night', text, trophy: show.img };
  }
  const { active, name = '' } = state.tour;
  const text = active
    ? `🎤 LIVE: ${state.name}'s ${name} Tour is currently on the road`
    : 'Global Charts Updated: Who took the #1 spot this week?';
  return { badge: 'LIVE · Music News', text };
}
