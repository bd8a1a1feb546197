/*
 * Chooses the one step to suggest to the player, from the current chapter of the career. The
 * chapter narrows the choice first. Then the helpers are tried in a fixed order, and each returns
 * undefined when its step isn't possible, so the next one gets its turn. The result carries an
 * icon, a name, a reason and a `go` action. Some of these actions come from the caller through
 * `WaysOn`, while a new song opens its screen directly.
 */
import { canPay, inShort } from '../../../common/price';
import { WEEKS_A_YEAR } from '../../../core/calendar';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { releaseSteps, releaseText, type StepText } from '../../../music/album-creator/next-release';
import { streamsOf } from '../../../music/catalog/song-totals';
import { weeksOfSilence } from '../../../music/release/waiting';
import { ownSongsByAlbum } from '../../../sim/model/album-songs';
import { campaignChance, campaignPays, campaignPrice, isCatalogTeamFree } from '../catalog/campaign';
import { bestReturn } from '../catalog/chart-return';
import { awaitedLead, bringOutLead } from '../comeback/awaited';
import { AGAIN } from '../editions/again';
import { isEdition, offerOf } from '../editions/offers';
import { ceProjectAge } from '../project-age';
import { inPercent, weeksLong } from '../words';
import { type ChapterId, LONG_SILENCE } from './chapter';

/** Actions that the hub can do itself. */
export interface WaysOn {
  planComeback: () => void;
  /**
   * Gets the id of the song that `oldSong` found.
   */
  planCampaign: (songId: number) => void;
  celebrate: (albumId: number) => void;
  meetFans: () => void;
}

/** The most useful next step for this chapter. Undefined during a break. */
export function nextChapter(is: ChapterId, ways: WaysOn): StepText | undefined {
  switch (is) {
    case 'away':
      return;
    case 'awaited':
      return {
        icon: 'bolt',
        name: 'Plan your comeback',
        why: "Choose how big it'll be and which song comes first.",
        go: ways.planComeback,
      };
    // Only the reason differs from the next case, and it is shown only if there is nothing at all
    // to release.
    case 'unheard':
      return newMusic('No one has heard you yet.');
    case 'back':
    case 'fading':
      return newMusic();
    default:
      // A long silence goes before the other ideas, so a campaign or an edition is suggested only
      // while the player's music is recent enough.
      if (weeksOfSilence() >= LONG_SILENCE) return newMusic();
      return oldSong(ways) ?? anniversary(ways) ?? evening(ways);
  }
}

function newMusic(why = 'New music is what people come back for.'): StepText {
  // A lead that people already wait for goes first, then the first open release step. Recording is
  // the last resort, and only there is `why` used.
  const lead = awaitedLead();
  if (lead) return bringOutLead(lead);
  const [step] = releaseSteps();
  if (step) return releaseText(step);
  return {
    icon: 'microphone-lines',
    name: 'Record a new song',
    why,
    // The button passes its event on, and that isn't a guest.
    go: () => open('openSongCreator', {}),
  };
}

function oldSong({ planCampaign }: WaysOn): StepText | undefined {
  // Without a free team or enough money the campaign couldn't start, so the turn passes to
  // `anniversary`.
  if (!isCatalogTeamFree() || !canPay(campaignPrice('anniversary'))) return;
  const found = bestReturn();
  if (!found || !campaignPays(found.song, 'anniversary')) return;
  const { song, place } = found;
  // The chance comes in percent, but `inPercent` expects a share: 35 becomes 0.35 and is shown as
  // 35%.
  const chance = inPercent(campaignChance(song, 'anniversary') / 100);
  return {
    icon: 'bullhorn',
    name: sentence`Bring back “${song.title}”`,
    why: sentence`A campaign could take it to about #${place} on the Hot 100. Chance: ${chance}.`,
    // Passes on only the id; the caller decides how the campaign is planned.
    go: () => planCampaign(song.id),
  };
}

/** What an anniversary edition earns in its first months, in dollars for each stream that the album has in a week now. */
const EARNED = 0.007;

function anniversary({ celebrate }: WaysOn): StepText | undefined {
  const { price } = AGAIN.anniversary;
  if (!canPay(price)) return;
  const songs = ownSongsByAlbum();
  // The map has text keys, so the album's id is converted first. An album without own songs gets
  // an empty list and so earns 0.
  const ownOf = ({ id }: Project) => songs.get(String(id)) ?? [];
  // With 1,000,000 streams a week, an edition counts as earning $7,000. It must earn more than its
  // cash price, so an equal amount isn't enough. Even at a price of 0, an album without streams
  // fails, because 0 isn't more than 0.
  const pays = (album: Project) =>
    EARNED * ownOf(album).reduce((sum, song) => sum + song.weeklyStreams, 0) > (price.cash ?? 0);
  // Sorted by total streams, so `find` takes the biggest album whose offer is open. Editions and
  // remasters are out, which keeps an edition from getting an edition of its own.
  const album = state.projects
    .filter((each) => isReleased(each) && !isEdition(each) && !each.isRemaster && pays(each))
    .map((each) => ({ each, streams: streamsOf(ownOf(each)) }))
    .sort((one, other) => other.streams - one.streams)
    .find(({ each }) => offerOf('anniversary', each).is === 'open')?.each;
  return (
    album && {
      icon: 'compact-disc',
      name: `Celebrate “${album.title}”`,
      why: sentence`You released it ${ago(album)}. An anniversary edition for ${inShort(price)} will bring people back to it.`,
      go: () => celebrate(album.id),
    }
  );
}

function ago(album: Project): string {
  const weeks = ceProjectAge(album);
  // Only full years count: an album one week short of two years still reads “a year ago”.
  const years = Math.floor(weeks / WEEKS_A_YEAR);
  if (years < 1) return `${weeksLong(weeks)} ago`;
  return years === 1 ? 'a year ago' : sentence`${years} years ago`;
}

/**
 * Has no condition, so the chain in `nextChapter` ends here at the latest and those chapters get a
 * step every time.
 */
const evening = ({ meetFans }: WaysOn): StepText => ({
  icon: 'users',
  name: 'Spend an evening with your fans',
  why: "Fans who've met you are more loyal and bring their friends.",
  go: meetFans,
});
