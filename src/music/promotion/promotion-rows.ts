/*
 * Lists the ways to promote a song as rows for the promotion panel, with one set before the
 * release and another after it. A row holds texts, an icon, perhaps a colour, and a function to
 * run. Most functions open another screen; press and live shows promote at once through
 * executeUnreleasedPromo, which also takes the payment. Nothing is refused here, so a row can be
 * tapped even when the player can't afford it.
 */
import { count } from '../../core/numbers';
import { open } from '../../core/page';
import type { Song } from '../../core/record/song';
import { isFilmed } from '../catalog/song-videos';
import { executeUnreleasedPromo } from './paid-promo';

/** A way of promoting a song. The texts only describe it: what it takes is decided where it leads. */
export interface PromoRow {
  icon: string;
  /** Promotion in an app has the app's colour. */
  colour?: string;
  title: string;
  /**
   * Left out for radio, where the panel then drops the separating dot as well.
   */
  price?: string;
  gain: string;
  more?: string;
  /** That it is done, or where it leads. Without one, it can be repeated for ever. */
  badge?: string;
  isDone?: boolean;
  run: () => void;
}

const APP = {
  chirp: 'var(--color-app-chirp)',
  clipTok: 'var(--color-app-cliptok)',
  instapic: 'var(--color-app-instapic)',
  vidTube: 'var(--color-app-vidtube)',
};

/**
 * Shared by both lists, which differ only in the gain they promise, so the caller gives that text.
 */
const clip = ({ id }: Song, gain: string): PromoRow => ({
  icon: 'clapperboard',
  colour: APP.clipTok,
  title: 'Create ClipTok Video',
  price: '10 NRG · Create your own short-form visual',
  gain,
  run: () => open('openTikTokCreationForSong', { id }),
});

/** Promotion for unreleased songs. */
export function preReleaseRows(song: Song): PromoRow[] {
  const { id } = song;
  return [
    {
      icon: 'scissors',
      title: 'Create Song Snippet',
      price: '20 NRG · Post to ClipTok, Instapic & Chirp',
      gain: 'Build pre-saves',
      run: () => open('openSnippetStudio', { id }),
    },
    clip(song, 'Build organic hype'),
    {
      icon: 'dove',
      colour: APP.chirp,
      title: 'Chirp Teaser',
      price: '$500 · 15 NRG · Post a cover teaser',
      gain: '+600 Hype',
      // These figures are written out by hand and have to follow the teaser's own: the tests see
      // $500, 15 energy and 600 hype.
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
      price: 'Free · 40 NRG',
      gain: '+800 Hype',
      more: '— Talk about the upcoming track',
      run: () => open('startSongPromoInterview', { id }),
    },
    {
      icon: 'person-running',
      title: 'Launch Dance Challenge',
      price: '25 NRG · Choreograph a challenge',
      gain: '4-week viral campaign',
      run: () => open('openDanceChallengeStudio', { id }),
    },
    {
      icon: 'newspaper',
      title: 'Blog & Media Leaks',
      price: '$1K · 15 NRG',
      gain: '+500 Hype',
      more: '— Exclusive early listens',
      // Promotes at once, with no screen in between. The 500 is the hype of the blog entry in
      // PAID_PROMOS; it also adds 700 to the demand, before the part that comes from the song's
      // quality.
      run: () => executeUnreleasedPromo(id, 'blog'),
    },
    {
      icon: 'music',
      title: 'Perform Snippet Live',
      price: 'Free · 50 NRG',
      gain: '+1.2K Hype',
      more: '— Live crowd reaction',
      run: () => executeUnreleasedPromo(id, 'concert'),
    },
  ];
}

/** Promotion for released songs. */
export function postReleaseRows(song: Song): PromoRow[] {
  const { id } = song;
  // Either sign is enough: a count of music videos above 0, or a video found by isFilmed. The row
  // then shows 1/1 and is marked as done.
  const hasVideo = count(song.musicVideoCount) > 0 || isFilmed(song, 'music_video');
  return [
    {
      icon: 'video',
      colour: APP.vidTube,
      title: 'Drop Music Video',
      price: '$5K+ · Opens VidTube Studio',
      gain: 'Massive stream boost',
      badge: hasVideo ? '1/1' : undefined,
      isDone: hasVideo,
      run: () => open('openVidTubeForSong', { id }),
    },
    {
      icon: 'satellite-dish',
      title: 'Media Interview',
      price: 'Free · 35 NRG',
      gain: 'Builds future reach',
      run: () => open('startSongPromoInterview', { id }),
    },
    {
      icon: 'music',
      colour: APP.clipTok,
      title: 'ClipTok Dance Challenge',
      price: '25 NRG · Seed creators',
      gain: 'Revive weekly streams',
      run: () => open('openDanceChallengeStudio', { id }),
    },
    {
      icon: 'star',
      title: 'Press Reviews',
      price: '$1K · 15 NRG',
      gain: 'Builds future coverage',
      // For a song that is out, this queues a push with 500 as the effort. With quality 70 and
      // 10,000 fans its strength is 7,000 + 4,200 + 6,000 = 17,200.
      run: () => executeUnreleasedPromo(id, 'blog'),
    },
    {
      icon: 'tower-broadcast',
      title: 'Submit to Radio',
      gain: 'Passive streams',
      more: 'from airplay & rotation',
      badge: '→ Radio',
      run: () => open('openRadioHub'),
    },
    {
      icon: 'ticket',
      title: 'Perform Live',
      price: 'Free · 50 NRG',
      gain: 'Builds future reach',
      // A second show in the same week joins the first push instead of adding another, and so adds
      // less than the first did.
      run: () => executeUnreleasedPromo(id, 'concert'),
    },
    clip(song, 'More followers, and some streams'),
    {
      icon: 'camera',
      colour: APP.instapic,
      title: 'Post a Photo',
      price: '15 NRG · Opens Instapic',
      gain: 'More followers',
      more: '· attach the song for some streams',
      // Opened without the song, so the player has to attach it, as the text says.
      run: () => open('openInstapicCreation'),
    },
  ];
}
