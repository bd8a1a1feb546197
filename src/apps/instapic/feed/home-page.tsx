/*
 * Draws the home feed below a row of stories. The player's own posts come first, and random ones
 * by other artists fill the feed up while there are few. Both kinds go through one list, where the
 * `artist` field tells which card draws a post.
 */
import { useState } from 'preact/hooks';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { chartCover } from '../../../data/pictures';
import { inSense } from '../../../i18n/in-language';
import { Growing, Unrolling } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import css from '../instapic.module.css';
import { Face } from '../pieces/face';
import { shownPosts } from '../post-facts';
import { way } from '../way';
import feed from './feed.module.css';
import { someOthers } from './others';
import { OthersCard, OwnCard } from './post-card';

/**
 * The feed takes at most this many of the player's posts, from the front of shownPosts.
 */
const MOST = 60;
/**
 * Own and other posts together reach at least this number. With 1 own post, slice(1) leaves 3 of
 * the 4 others; from 4 own posts on, none are left.
 */
const LEAST = 4;
const WITH_STORIES = 8;

/** The home feed: the player's posts. If there are only a few, posts by other artists follow. */
export function HomePage() {
  // The function form of useState runs once when the page is mounted. Calling someOthers directly
  // in the body would swap the posts at every redraw.
  const [others] = useState(() => someOthers(LEAST));
  const posts = shownPosts().slice(0, MOST);
  return (
    <>
      <ScreenHeader
        title={<span class={css.wordmark}>Instapic</span>}
        trailing={
          <span aria-hidden="true" class={feed.marks}>
            <span>
              <Icon name="far fa-heart" />
            </span>
            <Icon name="far fa-paper-plane" />
          </span>
        }
      />
      <Stories />
      <Unrolling items={[...posts, ...others.slice(posts.length)]} onePhone={2}>
        {(post) =>
          'artist' in post ? <OthersCard key={post.id} post={post} /> : <OwnCard key={post.id} post={post} />
        }
      </Unrolling>
    </>
  );
}

/**
 * The first bubble is the player's: it opens their story if there is one, and otherwise the
 * camera, with a plus as the hint. The others belong to the first artists of the pool, whose
 * covers count from 1 while `place` counts from 0.
 */
function Stories() {
  const hasOne = state.instapicStories.length > 0;
  return (
    <div class={`side-scroll mx-0 ${feed.stories}`}>
      <button
        type="button"
        class={feed.bubble}
        onClick={() =>
          hasOne ? way.visit('story', { artist: '' }) : open('openInstapicCreation', { type: 'story' })
        }
      >
        <span>
          <Face size={58} ring={hasOne ? 'story' : 'none'} />
          {!hasOne && (
            <span class={css.plus}>
              <Icon name="plus" />
            </span>
          )}
        </span>
        <span>{inSense('Your story', 'on Instapic')}</span>
      </button>
      <Growing onePhone={4}>
        {FAKE_ARTISTS.slice(0, WITH_STORIES).map((artist, place) => (
          <button
            key={artist}
            type="button"
            class={feed.bubble}
            onClick={() => way.visit('story', { artist })}
          >
            <span>
              <Face name={artist} picture={chartCover(place + 1)} size={58} ring="story" />
            </span>
            <span dir="auto">{artist.split(' ')[0]!.toLowerCase()}</span>
          </button>
        ))}
      </Growing>
    </div>
  );
}
