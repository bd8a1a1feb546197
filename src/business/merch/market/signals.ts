/*
 * Rates how strongly the artist, the linked music and a campaign speak for a product, and
 * multiplies the three into one demand figure. Audience and energy scores form the player's part;
 * linkedSongs finds the songs whose streams and hits momentum turns into the music's part. Scores
 * use logarithms, so ten times the streams adds a fixed step instead of ten times the demand. It
 * only reads state.
 */
import { bothForms, sameId } from '../../../core/ids';
import { count, sumOf, within } from '../../../core/numbers';
import type { MerchDemandSignals, MerchItem } from '../../../core/record/merch';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

type Wanted = Partial<Pick<MerchItem, 'linkedMusic' | 'linkedMusicId' | 'linkedMusicType' | 'campaignWeeks'>>;

/** The reasons for this week's demand: the artist, the linked music, and promotion. */
export function getMerchDemandSignals(item: Wanted): MerchDemandSignals {
  const audienceScore = score((Math.log10(reach() + 1) / 8) * 100);
  // Buzz alone brings 62 points at about 17,800. Performance and charisma bring up to 38, which
  // two skills of 100 reach exactly.
  const energyScore = score((Math.log10(count(state.buzz) + 1) / 4.25) * 62 + Math.min(38, stagecraft()));
  const player = within(0.62, 0.58 + audienceScore / 150 + energyScore / 315, 1.55);

  // The title decides whether there is a link at all; an id without a title counts as unlinked.
  const link = item.linkedMusic?.trim() ?? '';
  const songs = link ? linkedSongs(link, item) : [];
  const weeklyStreams = sumOf(songs, ({ weeklyStreams }) => count(weeklyStreams));
  const totalStreams = sumOf(songs, ({ streams }) => count(streams));
  const musicScore = link ? momentum(weeklyStreams, totalStreams, songs) : 50;
  // A link can also hurt: with no songs found the score is 0 and the factor 0.48, while an
  // unlinked product keeps 1. The break-even score is about 30.
  const music = link ? within(0.48, 0.48 + musicScore / 57, 2.25) : 1;

  const campaign = count(item.campaignWeeks) > 0 ? 1.22 : 1;
  // The tone is chosen from this unrounded value, so 1.346 is shown as 1.35 but still reads
  // "Steady".
  const demand = within(0.35, player * music * campaign, 2.9);
  return {
    audienceScore,
    energyScore,
    musicScore,
    playerMultiplier: hundredths(player),
    musicMultiplier: hundredths(music),
    campaignMultiplier: campaign,
    campaignActive: campaign > 1,
    demandMultiplier: hundredths(demand),
    weeklyStreams,
    totalStreams,
    sourceLabel: !link ? 'Artist demand' : songs.length > 0 ? link : 'Unreleased link',
    tone: toneOf(demand),
  };
}

const score = (value: number): number => Math.round(within(0, value, 100));
const hundredths = (value: number): number => Math.round(value * 100) / 100;

function reach(): number {
  const { chirpFollowers, instapicFollowers, cliptokFollowers, ytSubscribers } = state;
  const social = [chirpFollowers, instapicFollowers, cliptokFollowers, ytSubscribers];
  const followers = sumOf(social, count);
  return count(state.fans) + count(state.listeners) * 0.55 + followers * 0.14;
}

const stagecraft = (): number => (count(state.skills.performance) + count(state.skills.charisma)) * 0.19;

/** A song that is successful now counts more than an old hit. */
function momentum(weekly: number, total: number, songs: readonly Song[]): number {
  const hits = songs.map(({ releaseEvent }) =>
    releaseEvent === 'mega_hit' ? 22 : releaseEvent === 'hit' ? 12 : 0,
  );
  // Only the best hit counts, and the 0 covers an empty list, for which Math.max would give
  // -Infinity.
  return score(
    (Math.log10(weekly + 1) / 7.3) * 72 + (Math.log10(total + 1) / 10) * 14 + Math.max(0, ...hits),
  );
}

/** Older products only store a title, or an id as text. */
function linkedSongs(link: string, { linkedMusicId, linkedMusicType }: Wanted): Song[] {
  const { songs, projects } = state;
  const id = linkedMusicId ?? '';
  if (id !== '' && linkedMusicType === 'song') return songs.filter((song) => sameId(song.id, id));
  // With an album id, only the id decides, so a renamed album is still found. Otherwise the link
  // text is tried as a title and as an id.
  const album =
    id !== '' && linkedMusicType === 'album'
      ? projects.find((project) => sameId(project.id, id))
      : linkedMusicType !== 'song' &&
        projects.find((project) => project.title === link || sameId(project.id, link));
  if (!album) return songs.filter(({ title }) => title === link);
  // Older songs name their album by its title.
  const names = new Set<unknown>([...bothForms(album.id), album.title]);
  // A Set compares strictly, so it needs the id in both forms.
  return songs.filter(({ project }) => names.has(project));
}

const toneOf = (demand: number): string =>
  demand >= 1.8 ? 'Exceptional' : demand >= 1.35 ? 'Hot' : demand >= 0.9 ? 'Steady' : 'Soft';
