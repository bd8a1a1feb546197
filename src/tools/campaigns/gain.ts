/*
 * Works out what a week of paid promotion brings, and adds it to the music. The two steps are
 * separate: `gainOf` only reads, so it can serve for a forecast, while `giveTo` writes its result
 * to songs, albums and buzz. Released music gets streams and income, unreleased music gets demand,
 * pre-saves and hype. `giveTo` goes by the gain's `isOut` and doesn't check the work again, so a
 * gain belongs with the work it was worked out for.
 */
import { count } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { noStreams, type PlatformStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import { raiseHype } from '../../music/promotion/hype';
import { addPlatforms } from '../../sim/model/platform-split';
import { type BlueprintCampaign, INTENSITIES, PLATFORMS } from './record';
import { isAlbum, isOut, type Tracks, tracksOf, type Work } from './target';

export type Push = Pick<BlueprintCampaign, 'intensity' | 'platform' | 'weeklyBudget'>;

/** What one week of a campaign brings: streams for released music, or people who wait for unreleased music. */
export type Gain =
  | { isOut: true; streams: number; income: number }
  | { isOut: false; demand: number; preSaves: number; hype: number };

/**
 * Both the income and the earnings of a song use this rate, so cash and catalog stay in step.
 */
const DOLLARS_A_STREAM = 0.004;

/** Works out one week of a campaign. Changes nothing. */
export function gainOf(work: Work, push: Push): Gain {
  const tracks = tracksOf(work);
  // Without tracks the divisor is 1, which gives a quality of 0 instead of NaN.
  const quality = tracks.reduce((sum, track) => sum + track.quality, 0) / Math.max(1, tracks.length);
  // Older careers may hold other words.
  const intensity = INTENSITIES[push.intensity] ?? 1;
  // An unknown platform counts as 1, so it neither helps nor hurts.
  const platform = PLATFORMS[push.platform] ?? 1;
  const { weeklyBudget: budget } = push;
  const { fans, cliptokFollowers, instapicFollowers, chirpFollowers } = state;
  if (isOut(work, tracks)) {
    const audience = fans + cliptokFollowers + instapicFollowers + chirpFollowers;
    // For $1,000, an audience of 100,000, quality 80, Major and Radio: (14,000 + 1,200 + 88,000) ×
    // 1.18 × 1.12 gives 136,389 streams. Even a free campaign brings at least 500.
    const streams = Math.floor(
      Math.max(500, (14 * budget + 0.012 * audience + 1_100 * quality) * intensity * platform),
    );
    // The income isn't rounded: 136,389 streams bring $545.556.
    return { isOut: true, streams, income: DOLLARS_A_STREAM * streams };
  }
  // Only fans count here, not followers. For $1,000, quality 80, 10,000 fans, Major and Radio,
  // demand is 85,322, with 12,076 pre-saves and 1,973 hype. Hype leaves out the platform and has a
  // minimum of 300.
  const demand = Math.floor((2.1 * budget + 780 * quality + 0.006 * fans) * intensity * platform);
  return {
    isOut: false,
    demand,
    preSaves: Math.floor(demand * (0.08 + quality / 1_300)),
    hype: Math.floor(Math.max(300, (20 * Math.sqrt(budget + 1) + 13 * quality) * intensity)),
  };
}

/** Equal parts; the last track gets what is left over. */
function shareOut(streams: number, tracks: Tracks): number[] {
  // 100 streams over 3 tracks become 33, 33 and 34, so the parts add up to the whole.
  const each = Math.floor(streams / Math.max(1, tracks.length));
  return tracks.map((_, place) => (place < tracks.length - 1 ? each : streams - each * place));
}

/** Gives the song or album what a week of the campaign has brought. The caller pays the income. */
export function giveTo(work: Work, gain: Gain): void {
  const tracks = tracksOf(work);
  if (gain.isOut) {
    // There is one part for each track, in the same order, so `place` fits both lists.
    for (const [place, part] of shareOut(gain.streams, tracks).entries()) play(part, tracks[place]!.song);
    if (isAlbum(work)) work.mogulCampaignStreams = count(work.mogulCampaignStreams) + gain.streams;
    return;
  }
  // Here the remainder is dropped: a demand of 100 over 3 tracks gives 33 to each. The album
  // itself gets the whole figures below.
  const part = (whole: number) => Math.floor(whole / Math.max(1, tracks.length));
  for (const { song } of tracks)
    if (song) awaitSong(song, part(gain.demand), part(gain.preSaves), part(gain.hype));
  if (isAlbum(work)) awaitAlbum(work, gain);
  // Buzz rises once per campaign week, however many tracks there are: 1,973 hype adds 56.
  state.buzz += Math.floor(gain.hype / 35);
}

/**
 * A track without a song is skipped, and its part isn't passed on to the others.
 */
function play(streams: number, song: Song | null | undefined): void {
  if (!song) return;
  song.weeklyStreams += streams;
  song.streams += streams;
  addPlatforms(song.platStreams, splitOfCampaign(streams));
  song.earnings += DOLLARS_A_STREAM * streams;
  song._mogulCampaignStreams = count(song._mogulCampaignStreams) + streams;
}

/** Campaigns reach VidTube, too, which ordinary streams leave out. */
function splitOfCampaign(streams: number): PlatformStreams {
  // The five shares make up 95 percent and are rounded down. `pulse` gets the rest, so no stream
  // is lost: of 99 streams the five get 39, 24, 14, 7 and 6, and `pulse` gets 9.
  const share = (percent: number) => Math.floor((streams * percent) / 100);
  const split = {
    ...noStreams(),
    spotify: share(40),
    apple: share(25),
    youtube: share(15),
    soundcloud: share(8),
    tidal: share(7),
  };
  const given = Object.values(split).reduce((sum, part) => sum + part, 0);
  return { ...split, pulse: streams - given };
}

function awaitSong(song: Song, demand: number, preSaves: number, hype: number): void {
  song.preReleaseDemand = count(song.preReleaseDemand) + demand;
  song.preReleasePreSaves = count(song.preReleasePreSaves) + preSaves;
  raiseHype(song, hype);
}

/**
 * The type admits only the gain of unreleased music, the one that has these three figures.
 */
function awaitAlbum(album: Project, { demand, preSaves, hype }: Extract<Gain, { isOut: false }>): void {
  album.albumSocialDemand = count(album.albumSocialDemand) + demand;
  album.presaveCount = count(album.presaveCount) + preSaves;
  album.promoHype = count(album.promoHype) + hype;
  raiseHype(album, hype);
}
