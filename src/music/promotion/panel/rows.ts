/*
 * Builds the lists of ways to promote a song, one for unreleased and one for released songs. Each
 * row is data with a function to run: most open another screen, usually with the song's id, while
 * the press and live rows promote at once through executeUnreleasedPromo. Where a row has a Price
 * object, its text is usually made from that same object, so what the player reads and what is
 * needed stay together. Building the rows charges nothing.
 */
import { effort, inOneLine, inShort, type Price } from '../../../common/price';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { whyNot } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { isFilmed } from '../../catalog/song-videos';
import { DANCE_ENERGY, dancePrice } from '../campaigns/dance';
import { SNIPPET } from '../campaigns/snippet';
import { checkInterviews, INTERVIEW_PRICE } from '../interview/interview';
import { executeUnreleasedPromo, PAID_PROMOS } from '../paid-promo';
import { TEASER, TEASER_PRICE } from '../teaser/teaser';

/** A way of promoting a song, with its price and likely effect. */
export interface PromoRow {
  icon: string;
  /** Promotion in an app has the app's colour. */
  colour?: string;
  title: string;
  price: string;
  /** The price. If the player can't pay it, the reason is shown instead. */
  needs?: Price;
  /** Why the player can't do it, apart from the price. */
  obstacle?: string | null;
  gain: string;
  more?: string;
  /** That it is done, or where it leads. */
  badge?: string;
  isDone?: boolean;
  /**
   * Where it needs a song, it holds the id and not the song itself, so the tap acts on whatever
   * has that id by then. executeUnreleasedPromo does nothing if it finds no song.
   */
  run: () => void;
}

const APP = {
  chirp: 'var(--color-app-chirp)',
  clipTok: 'var(--color-app-cliptok)',
  instapic: 'var(--color-app-instapic)',
  vidTube: 'var(--color-app-vidtube)',
};

/** Promotion for unreleased songs. */
export function preReleaseRows({ id }: Song): PromoRow[] {
  // Built anew on each call, so the interview obstacle is the one that holds at that moment.
  return [
    {
      icon: 'scissors',
      title: 'Create Song Snippet',
      price: inOneLine(effort(SNIPPET.energy), 'Post to ClipTok, Instapic & Chirp'),
      needs: SNIPPET,
      gain: 'Build pre-saves',
      run: () => open('openSnippetStudio', { id }),
    },
    {
      icon: 'clapperboard',
      colour: APP.clipTok,
      title: 'Create ClipTok Video',
      price: inOneLine(effort(10), 'Create your own short-form visual'),
      gain: 'Build organic hype',
      run: () => open('openTikTokCreationForSong', { id }),
    },
    {
      icon: 'dove',
      colour: APP.chirp,
      title: 'Chirp Teaser',
      price: sentence`${inShort(TEASER_PRICE)} · Post a cover teaser`,
      needs: TEASER_PRICE,
      gain: `+${TEASER.hype} Hype`,
      // Price and gain both come from the teaser's own constants, so these texts follow when the
      // constants change. The tests see $500 and 15 energy spent for 600 hype.
      run: () => open('openSocialRolloutModal', { id }),
    },
    {
      icon: 'clapperboard',
      colour: APP.vidTube,
      title: 'Create VidTube Teaser',
      price: 'Choose 15–60 sec runtime · Thumbnail, concept & director',
      gain: 'Pre-release reach',
      run: () => open('openVidTubeTeaserForSong', { id }),
    },
    {
      icon: 'microphone',
      title: 'Press Interview',
      price: inShort(INTERVIEW_PRICE.ahead),
      needs: INTERVIEW_PRICE.ahead,
      obstacle: whyNot(checkInterviews),
      gain: '+800 Hype',
      more: '— Talk about the upcoming track',
      // Costs more than after the release: the tests ask for 40 energy here and 35 for a song that
      // is out.
      run: () => open('startSongPromoInterview', { id }),
    },
    {
      icon: 'person-running',
      title: 'Launch Dance Challenge',
      price: inOneLine(effort(DANCE_ENERGY), 'Choreograph a challenge'),
      needs: dancePrice('Organic'),
      gain: '4-week viral campaign',
      run: () => open('openDanceChallengeStudio', { id }),
    },
    {
      icon: 'newspaper',
      title: 'Blog & Media Leaks',
      price: inShort(PAID_PROMOS.blog.price),
      needs: PAID_PROMOS.blog.price,
      gain: '+500 Hype',
      more: '— Exclusive early listens',
      // The gain is written out by hand and has to be kept in step with the hype of 500 in
      // PAID_PROMOS. The money is taken when this runs, by pay, and not when needs is looked at.
      run: () => executeUnreleasedPromo(id, 'blog'),
    },
    {
      icon: 'music',
      title: 'Perform Snippet Live',
      price: inShort(PAID_PROMOS.concert.price),
      needs: PAID_PROMOS.concert.price,
      gain: '+1.2K Hype',
      more: '— Live crowd reaction',
      run: () => executeUnreleasedPromo(id, 'concert'),
    },
  ];
}

/** Promotion for released songs. */
export function postReleaseRows(song: Song): PromoRow[] {
  const { id } = song;
  // The comparison with null makes this the plain boolean that isDone needs.
  const hasVideo = isFilmed(song, 'music_video') !== null;
  return [
    {
      icon: 'video',
      colour: APP.vidTube,
      title: 'Drop Music Video',
      price: '$5K+ · Opens VidTube Studio',
      gain: 'More streams for three weeks',
      badge: hasVideo ? '1/1' : undefined,
      isDone: hasVideo,
      // Set even when the video is done: being done changes the badge and the mark, but the row
      // keeps its function.
      run: () => open('openVidTubeForSong', { id }),
    },
    {
      icon: 'clapperboard',
      colour: APP.clipTok,
      title: 'Create ClipTok Video',
      price: inOneLine(effort(10), 'Create your own short-form visual'),
      gain: 'More streams for three weeks',
      run: () => open('openTikTokCreationForSong', { id }),
    },
    {
      icon: 'satellite-dish',
      title: 'Media Interview',
      price: inShort(INTERVIEW_PRICE.out),
      needs: INTERVIEW_PRICE.out,
      obstacle: whyNot(checkInterviews),
      gain: 'Builds future reach',
      run: () => open('startSongPromoInterview', { id }),
    },
    {
      icon: 'music',
      colour: APP.clipTok,
      title: 'ClipTok Dance Challenge',
      price: inOneLine(effort(DANCE_ENERGY), 'Seed creators'),
      needs: dancePrice('Organic'),
      gain: 'Revive weekly streams',
      run: () => open('openDanceChallengeStudio', { id }),
    },
    {
      icon: 'camera',
      colour: APP.instapic,
      title: 'Post a Photo',
      price: 'On Instapic, with a link to the song',
      gain: 'More followers',
      more: '· some will listen to the song',
      // This screen gets the song under songId, unlike the studios above, which are given id.
      run: () => open('openInstapicCreation', { songId: id }),
    },
    {
      icon: 'star',
      title: 'Press Reviews',
      price: inShort(PAID_PROMOS.blog.price),
      needs: PAID_PROMOS.blog.price,
      gain: 'Builds future coverage',
      // The same call as before the release, with another effect: executeUnreleasedPromo sees that
      // the song is out and queues a push instead of raising hype.
      run: () => executeUnreleasedPromo(id, 'blog'),
    },
    {
      icon: 'tower-broadcast',
      title: 'Submit to Radio',
      price: '',
      gain: 'Passive streams',
      more: 'from airplay & rotation',
      badge: '→ Radio',
      run: () => open('openRadioHub'),
    },
    {
      icon: 'ticket',
      title: 'Perform Live',
      price: inShort(PAID_PROMOS.concert.price),
      needs: PAID_PROMOS.concert.price,
      gain: 'Builds future reach',
      run: () => executeUnreleasedPromo(id, 'concert'),
    },
  ];
}
